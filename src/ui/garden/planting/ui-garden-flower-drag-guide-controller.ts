/*
 * Adds no state or behaviour to the base view model.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';

export class UIGardenFlowerDragGuideController extends UIViewModel {}
