import type { BaseModel } from '@/framework/base-model';

/** The models that the model manager holds, created before the player logs in. They hear the server in this order. */
export const heldModels: readonly (new () => BaseModel)[] = [];
