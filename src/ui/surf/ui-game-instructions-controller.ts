/*
 * An empty view model that adds nothing to its base class.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';

export class UIGameInstructionsController extends UIViewModel {}
