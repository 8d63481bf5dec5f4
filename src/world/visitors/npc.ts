import type { RoomType } from '@/game/common/vocabulary';
import type { NpcData } from '@/models/npc/npc-data';
import { Actor, ActorType } from '@/world/actors/actor';

/** A special visitor. */
export class Npc extends Actor {
  npcData!: NpcData;

  override oInitalize(room: RoomType, data: NpcData) {
    this.type = ActorType.Npc;
    this.gameMapType = room;
    this.npcData = data;
    this.initStats([...data.baseStats.values()]);
    void this.setSkin(data.baseCfg.Model);
  }
}
