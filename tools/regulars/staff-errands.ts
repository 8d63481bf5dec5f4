import { CostType } from '@/game/common/cost-type';
import type { Employee } from '@/game/common/records';
import { ItemId, type StaffType } from '@/game/common/vocabulary';
import { ORDINARY } from '@/models/staff/staff-rows';
import { Errands, least } from './errands';

/** An applicant has to be better by this factor to replace somebody. */
const BETTER = 1.15;
/** Times its price that a player wants to keep after paying for a whim, and for what a task asks for. */
const RICH = 60;
const EAGER = 4;

/** Hiring, training and posts. */
export class StaffErrands extends Errands {
  /** What the red dots of the staff ask for: a better agency, and everybody in the post that suits. */
  async lookAfterPosts() {
    await this.growAgency();
    const idle = this.player.employees.filter(({ SlotId }) => SlotId === 0);
    for (const employee of idle.sort((a, b) => b.initialEmployeeScore - a.initialEmployeeScore)) {
      const posts = this.slotsFor(employee.staffId).map(({ ID }) => ID);
      const weaker = this.player.employees.filter(({ SlotId, isAtWork, initialEmployeeScore }) => {
        return posts.includes(SlotId) && !isAtWork && initialEmployeeScore < employee.initialEmployeeScore;
      });
      const former = least(weaker, ({ initialEmployeeScore }) => initialEmployeeScore);
      if (former) await this.replace(former, employee.uniqueId);
    }
  }

  private async growAgency() {
    const { exp, level } = this.player.headHunter;
    const { UpgradeResume, UpgradeCost } = this.tables.get('StaffPoolLevel', level)!;
    const [, , price = Number.POSITIVE_INFINITY] = UpgradeCost;
    if (exp >= UpgradeResume && this.held(ItemId.COIN) >= price) await this.ask('/new_employee/headHunterUpgrade');
  }

  /** Whoever is replaced and ordinary leaves. */
  private async replace(former: Employee, uniqueId: number) {
    await this.ask('/new_employee/onDuty', { uniqueId, uniqueIdOfReplaced: former.uniqueId, slotId: former.SlotId });
    if (this.isOrdinary(former)) await this.ask('/new_employee/dismiss', { uniqueId: former.uniqueId });
  }

  /**
   * Takes on who waits and is better than what the team has, else asks for new résumés. Whoever does the `wanted` work is taken
   * in any case, and waited for until there are coins enough.
   */
  async hire(...wanted: StaffType[]) {
    for (const { isHired, baseInfo } of this.player.resumes) {
      const place = this.placeFor(baseInfo);
      const isWanted = wanted.includes(this.tables.get('Staff', baseInfo.staffId)!.Class);
      if (isHired || !(place || isWanted)) continue;
      const price = this.tables.get('StaffQuality', baseInfo.staffId, baseInfo.quality)!.HireCost.at(-1)!;
      if (this.held(ItemId.COIN) >= price) return this.takeOn(baseInfo, place?.former);
      if (isWanted) return false;
    }
    return this.searchOn(wanted.length || this.hasFreePost() ? EAGER : RICH);
  }

  /** Where this one would do better than the `former` one, or than nobody. */
  private placeFor({ staffId, employeeScore }: Employee) {
    const isKnown = this.player.employees.some((own) => {
      return own.staffId === staffId && own.SlotId === 0 && own.initialEmployeeScore >= employeeScore;
    });
    if (isKnown) return undefined;
    const places = this.slotsFor(staffId).map(({ ID }) => ({
      former: this.player.employees.find(({ SlotId }) => SlotId === ID),
    }));
    const scoreOf = ({ former }: (typeof places)[number]) => former?.employeeScore ?? 0;
    const worst = least(places, scoreOf);
    return worst && employeeScore > scoreOf(worst) * BETTER ? worst : undefined;
  }

  private slotsFor(staffId: number) {
    return this.openSlots().filter(({ Staffs }) => Staffs.includes(staffId));
  }

  private openSlots() {
    const { level, furniture } = this.player;
    return this.tables
      .list('StaffSlots')
      .filter(({ UnlockLv, UnlockBuildingId: [piece, at], UnlockStaff, ChangeStaff }) => {
        const isBuilt = !piece || furniture.some((own) => own.id === piece && own.level === at);
        return level >= UnlockLv && isBuilt && !UnlockStaff.length && !ChangeStaff;
      });
  }

  private hasFreePost() {
    return this.openSlots().some(({ ID }) => !this.player.employees.some(({ SlotId }) => SlotId === ID));
  }

  private async takeOn({ uniqueId }: Employee, former?: Employee) {
    await this.makeRoom();
    if (!(await this.do('/new_employee/recruit', { uniqueId }))) return false;
    const hired = this.player.employees.find((employee) => employee.uniqueId === uniqueId)!;
    if (hired.SlotId === 0 && former && !former.isAtWork) await this.replace(former, uniqueId);
    return true;
  }

  /** Nobody else can be sent away. */
  private isOrdinary({ staffId }: Employee) {
    return this.tables.get('Staff', staffId)!.QualityType === ORDINARY;
  }

  /** A full team lets go of who has no work. */
  private async makeRoom() {
    const { employees, headHunter } = this.player;
    if (employees.length < this.tables.get('StaffPoolLevel', headHunter.level)!.HeadCountMax) return;
    const idle = employees.filter((employee) => employee.SlotId === 0 && this.isOrdinary(employee));
    const worst = least(idle, ({ employeeScore }) => employeeScore);
    if (worst) await this.ask('/new_employee/dismiss', { uniqueId: worst.uniqueId });
  }

  /** Asks for new résumés. Those are no achievement yet. */
  private async searchOn(times: number) {
    const { headHunter, sinceMidnight } = this.player;
    const pool = this.tables.get('StaffPoolLevel', headHunter.level)!;
    const [, request, nums] = pool.RefreshItemCost;
    const isFree = (sinceMidnight.resumeFree ?? 0) < pool.DailyRefreshFree || this.held(request!) >= nums!;
    const isCheap = pool.DailyRefreshCost[2]! * times < this.held(ItemId.COIN);
    if (isFree || isCheap) {
      const costType = isFree ? CostType.FREE : CostType.COINS;
      await this.ask('/new_employee/getOrRefreshResumeList', { isRefresh: true, costType, costItemId: 0 });
    }
    return false;
  }

  /** Unpacks new clothes, which may promote who wears them. */
  async dress() {
    for (const { skinsPendingActivation } of this.player.employees) {
      for (const skinId of [...skinsPendingActivation]) await this.ask('/new_employee/activateSkin', { skinId });
    }
  }

  /** Trains whoever costs least. `purse` is what may be spent. */
  async train(purse: number) {
    const steps = this.player.employees.flatMap(({ uniqueId, staffId, quality, level, SlotId }) => {
      const { UpgradeCost } = this.tables.get('StaffLevel', staffId, quality, level)!;
      const lacksItems = UpgradeCost.slice(1).some(([, item, nums]) => this.held(item!) < nums!);
      return SlotId && UpgradeCost.length && !lacksItems ? [{ uniqueId, price: UpgradeCost[0]![2]! }] : [];
    });
    const next = least(steps, ({ price }) => price);
    const canPay = next !== undefined && next.price <= Math.min(purse, this.held(ItemId.COIN));
    return canPay && this.do('/new_employee/upgrade', { uniqueId: next.uniqueId });
  }
}
