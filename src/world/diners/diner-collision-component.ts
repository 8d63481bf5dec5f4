/*
 * Makes a diner flee when a skunk touches it, unless the skunk is in a harmless state, the diner
 * is already leaving or the player is busy. The flight itself is up to the diner's AI component.
 */
import type { Collider } from '@engine/collider';
import { NpcId } from '@/game/common/vocabulary';
import { TutorialManager } from '@/services/tutorial-manager';
import { CollisionComponent, CollisionTag } from '@/world/actors/collision-component';
import { isPlayerListening } from '@/world/bubbles/conversation';
import { NpcComponentBase } from '@/world/visitors/npc-component-base';
import { NpcStateType } from '@/world/visitors/npc-states';
import { AIComponent } from './ai-component';
import { DinerStateType } from './diner-states';

const HARMLESS: readonly number[] = [NpcStateType.COLLISION, NpcStateType.LEAVE];

/** Whether a story or a lesson keeps the player from chasing the skunk away. */
const isPlayerBusy = () => isPlayerListening() || TutorialManager.getInstance().isShowingTutorial();

/** Lets a diner run away from the skunk. */
export class DinerCollisionComponent extends CollisionComponent {
  override onBeginContact(_own: Collider, other: Collider) {
    if (other.tag !== CollisionTag.Npc || this.node.state === DinerStateType.Leave) return;
    const visitor = other.node.get(NpcComponentBase);
    // A node without the NPC component ends here too, as undefined differs from the id.
    if (visitor?.owner.npcData.id !== NpcId.SKUNK || HARMLESS.includes(visitor.fsm.currentState)) return;
    // Only the beginning of a contact counts: one that begins while the player is busy is dropped.
    if (!isPlayerBusy()) this.node.get(AIComponent)?.flee(visitor.owner.npcData.getRandomNpcText());
  }
}
