import { CollisionComponent } from '@/world/actors/collision-component';

export class DinerCollisionComponent extends CollisionComponent {}
