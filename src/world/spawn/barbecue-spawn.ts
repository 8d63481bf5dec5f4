import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { FurnitureId, RoomType } from '@/game/common/vocabulary';
import type { DinerData } from '@/models/diners/diner-data';
import { StatType } from '@/models/skills/stat-type';
import type { Actor } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { AITeamComponentBase } from '@/world/diners/ai-team-component-base';
import { DinerTeam } from '@/world/diners/diner-team';
import { PoductionManager } from '@/world/orders/poduction-manager';
import { Spawn } from './spawn';

const LEADER = 'customers_bundle://Diner/DinerLeader';
const MEMBER = 'customers_bundle://Diner/DinerMember';

/** Diners come in teams here, one team after another as the table lists them. */
export class BarbecueSpawn extends Spawn {
  protected readonly table = FurnitureId.BBQ_MAIN_TABLE;
  protected readonly roomSpeed = StatType.BBQSpawnSpeed;
  /** Teams still to come in this round. */
  private teams: DinerData[][] = [];

  protected onSpawnDinersPeriodically() {
    if (this.teams.length === 0) this.teams = this.expectedTeams();
    const team = this.teams.shift();
    if (team) void this.createTeam(team);
  }

  protected onSpawnNpcsPeriodically() {
    void this.getSystem(ActorManager).createNpc(RoomType.BBQ, 'customers_bundle://Npc/Npc');
  }

  /** Those in which the player knows everybody, and that have room at some table. Nobody has before a table has its cook. */
  private expectedTeams(): DinerData[][] {
    const tables = this.getSystem(PoductionManager).getTablesWithCook();
    const largest = Math.max(0, ...tables.map(({ seats }) => seats.length));
    const teams = (Configs.get('CustomerPools') ?? []).map(({ CustomerId }) => ({
      size: CustomerId.length,
      diners: CustomerId.flatMap((id) => this.dinerModel.getDinerById(id) ?? []),
    }));
    return teams.filter(({ size, diners }) => diners.length === size && size <= largest).map(({ diners }) => diners);
  }

  /** The leader comes last: by then there is somebody to lead. If one cannot come, nobody does. */
  private async createTeam(diners: readonly DinerData[]) {
    const team = new DinerTeam(diners.length);
    const born = GameConfigUtil.cutomerBBQBornPoints[0]!;
    const actors: Actor[] = [];
    for (const [index, diner] of [...diners.entries()].reverse()) {
      const prefab = index === 0 ? LEADER : MEMBER;
      const actor = await this.getSystem(ActorManager).createDiner(RoomType.BBQ, diner, prefab, born);
      if (!actor) {
        for (const { node } of actors) node.destroy();
        return;
      }
      actor.node.get(AITeamComponentBase)!.setDinerTeam(index, team);
      actors.push(actor);
    }
  }
}
