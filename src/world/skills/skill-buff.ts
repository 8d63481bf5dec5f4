/*
 * Turns the data of a buff into modifiers on the holder's stats and into effects on the holder and
 * the map. `apply` adds both and `remove` takes both back, with the buff itself as the source by
 * which its modifiers are found. `update` only counts time and raises `expired`; whoever holds the
 * buff has to look at the flag and call `remove`.
 */
import { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import { RoomType } from '@/game/common/vocabulary';
import type { SkillBuffData } from '@/models/skills/skill-buff-data';
import { GameMapManager } from '@/world/map/game-map-manager';
import { StatModifier, StatModType } from '@/world/stats/stat';
import { StatsComponent } from '@/world/stats/stats-component';
import { addEffectNode, loadSkeleton } from './effect-node';

const IN_FRONT_OF_ALL = -2;
const FLAT = 1;
const ADDS = 1;

/** A buff on one holder: it shows, and changes the holder's stats until its time is over. */
export class SkillBuff {
  expired = false;
  private elapsed = 0;
  private readonly effects: Node[] = [];

  constructor(
    readonly holder: Node,
    private data: SkillBuffData,
  ) {}

  get id(): number {
    return this.data.id;
  }

  apply() {
    const { baseCfg, stats } = this.data;
    this.expired = false;
    void this.showEffect(baseCfg.ShowEffects1, baseCfg.ShowEffectZOrder1);
    void this.showEffect(baseCfg.ShowEffects2, baseCfg.ShowEffectZOrder2);
    void this.showMapEffect(baseCfg.ShowEffects3, baseCfg.ShowEffectZOrder3);
    const component = this.holder.get(StatsComponent);
    for (const { id, value, baseCfg: attribute } of stats) {
      // With value 20, `Type` 1 and `ModType` 1 this adds a flat 20; another `ModType` makes it
      // −20, another `Type` a percentage.
      const type = attribute?.Type === FLAT ? StatModType.Flat : StatModType.Percent;
      component?.addModifier(id, new StatModifier(attribute?.ModType === ADDS ? value : -value, type, this));
    }
  }

  /** Its time starts anew; what it does stays as first applied. */
  setBuffData(data: SkillBuffData) {
    this.data = data;
    this.elapsed = 0;
    this.expired = false;
  }

  update(seconds: number) {
    // A buff that lasts forever ends only through `remove`.
    if (this.data.isForever) return;
    this.elapsed += seconds;
    if (this.elapsed < this.data.duration) return;
    this.elapsed = 0;
    this.expired = true;
  }

  remove() {
    // A holder without stats still has effects to clear away.
    this.holder.get(StatsComponent)?.removeModifiersFromSource(this);
    for (const effect of this.effects) effect.destroy();
  }

  private async showEffect(url: string, anchor: string) {
    const node = url ? addEffectNode(this.holder, anchor, 'BuffEffect', 'SkillBuff') : null;
    if (!node) return;
    // Noted before loading starts: if the buff ends meanwhile, `remove` destroys the node and
    // `loadSkeleton` then returns null.
    this.effects.push(node);
    (await loadSkeleton(node, url))?.play('idle', true);
  }

  /** Stands in the dining car, once for all holders. */
  private async showMapEffect(url: string, [x = 0, y = 0]: readonly number[] = []) {
    if (!url) return;
    const map = GameSystem.get(GameMapManager);
    // Named after the buff's id, so a second holder of the same buff finds the node and adds none.
    const name = `MapBuffEffect${this.id}`;
    if (map.getEffectNodeByName(name)) {
      console.log(`地图特效${name}已存在`);
      return;
    }
    const node = new Node(name);
    this.effects.push(node);
    node.sortingLayer = IN_FRONT_OF_ALL;
    map.addChild(RoomType.KITCHEN, node, { x, y });
    const skeleton = await loadSkeleton(node, url);
    if (!skeleton) return;
    skeleton.onComplete = () => {
      // Cleared first, so the change from `show` to `idle` happens once.
      skeleton.onComplete = null;
      if (skeleton.data?.motions.idle) skeleton.play('idle', true);
    };
    skeleton.play('show', false);
  }
}
