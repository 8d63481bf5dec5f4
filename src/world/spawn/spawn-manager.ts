/*
 * Builds the node that lets guests into a room and keeps it by room until the manager is
 * destroyed. The node carries the room's spawn component together with its own stats and buffs, so
 * a buff can change how fast that room fills.
 */
import type { Component } from '@engine/component';
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { SystemBase } from '@/framework/system-base';
import { RoomType } from '@/game/common/vocabulary';
import { BuffComponent } from '@/world/skills/buff-component';
import { StatsComponent } from '@/world/stats/stats-component';
import { BarbecueSpawn } from './barbecue-spawn';
import { DiningCarSpawn } from './dining-car-spawn';

/** The component that brings diners and visitors into each room. */
const SPAWNERS: Partial<Record<RoomType, new () => Component>> = {
  [RoomType.KITCHEN]: DiningCarSpawn,
  [RoomType.BBQ]: BarbecueSpawn,
};

export class SpawnManager extends SystemBase {
  private readonly spawners = new Map<RoomType, Node>();

  /** A room has one spawner or none. */
  addSpawn(room: RoomType) {
    const type = SPAWNERS[room];
    // A repeated call must not add a second node, or the room would get its guests twice.
    if (!type || this.spawners.has(room)) return;
    const node = new Node(type.name);
    node.attach(type);
    // The spawn component reads its stats when it starts, so they are attached before the node
    // joins the scene.
    node.attach(StatsComponent);
    node.attach(BuffComponent);
    game.scene.find('Canvas')?.add(node);
    this.spawners.set(room, node);
  }

  override onDestroy() {
    for (const node of this.spawners.values()) node.destroy();
    this.spawners.clear();
  }
}
