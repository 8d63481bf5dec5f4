import { SkeletonData } from '@engine/skeleton';
import { GameSystem } from '@/framework/game-system';
import type { Actor } from './actor';
import { ActorManager } from './actor-manager';

/** What each wears: a drawing, and in which of its colourings. */
const worn = new WeakMap<Actor, { url: string; colouring: string }>();

/** What each was last asked to wear. A drawing that takes longer to load must not replace it. */
const wanted = new WeakMap<Actor, string>();

/**
 * Gives an actor its clothes. Skins have colourings ("default", "default/2" …), because two actors in a room can be of
 * the same kind: an actor gets the first colouring that nobody else in the room wears, or else the rarest, and keeps it
 * when its clothes change.
 */
export async function dress(actor: Actor, url: string, skin = 'default') {
  if (!url) return;
  wanted.set(actor, url);
  const data = await Zorv.resourceManager.loadSync(url, SkeletonData);
  if (!data || !actor.alive || wanted.get(actor) !== url) return;
  const others = GameSystem.get(ActorManager)
    .getActorsByType(actor.type)
    .filter((other) => other !== actor && other.gameMapType === actor.gameMapType)
    .map((other) => worn.get(other));
  const wearers = (colouring: string) =>
    others.filter((other) => other?.url === url && other.colouring === colouring).length;
  const colourings = Object.keys(data.skins)
    .filter((name) => name === skin || name.startsWith(`${skin}/`))
    .map((name) => name.slice(skin.length));
  const former = worn.get(actor);
  const [rarest = ''] = colourings.toSorted((a, b) => wearers(a) - wearers(b));
  const colouring = former?.url === url && colourings.includes(former.colouring) ? former.colouring : rarest;
  worn.set(actor, { url, colouring });
  await actor.setSkin(url, skin + colouring);
}
