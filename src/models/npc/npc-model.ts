import type { Point } from '@engine/geometry';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { RoomType } from '@/game/common/vocabulary';

@Injectable
export class NpcModel extends ModelBase {
  /** Counts towards the next visit. */
  onClickBubble() {}

  /** The special visitors who are due in the room; each is handed out once. */
  getCreateNpcList(_room: RoomType): { getBornPoint(): Point }[] {
    return [];
  }
}
