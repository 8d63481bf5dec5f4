/*
 * Importing this module is enough to set up the framework.
 */
import { initFramework } from '@/framework/init-framework';

initFramework();
