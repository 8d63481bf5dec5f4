import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import type { Envelope, Program, StagePlan } from '@/game/common/records';
import type { ShowTitleRow } from '@/game/common/rows';
import { EventType, FuncId, NetHttpApi, StaffId } from '@/game/common/vocabulary';
import { getItemNums } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { ClockTimer } from '@/models/clock-timer';
import { FuncModel } from '@/models/functions/func-model';
import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformProgramData } from './perform-program-data';
import { PerformSlotData, PerformSlotState } from './perform-slot-data';
import { PerformThemeData } from './perform-theme-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.PERFORM_UPDATE]: [];
    /** These shows have begun; the first one plays now. */
    [EventType.START_PERFORM]: [shows: readonly PerformShow[]];
    /** Another one follows those that run. */
    [EventType.ADD_PERFORM_ACTORS]: [show: PerformShow];
    /** All shows are over. */
    [EventType.END_PERFORM]: [];
  }
}

const SECONDS_UNTIL_QUESTION = 1.1;

const incomeStats: readonly StatType[] = [StatType.ActorCoinRevenue, StatType.ActorLotteryTicketRevenue];

/** Where these actors find what they say after a show. */
const commentsOf: Partial<Record<number, 'ClosingComments01' | 'ClosingComments02'>> = {
  [StaffId.ACTOR_MENGXIAOLU]: 'ClosingComments01',
  [StaffId.ACTOR_XIAOCHOU]: 'ClosingComments02',
};

/** An actor on the stage, or waiting for it. */
export interface PerformShow {
  staffData: StaffData;
  programData: PerformProgramData;
  slotData: PerformSlotData;
}

/** The stage of the barbecue: its programs, and the shows of the actors, one after the other. */
@Injectable
export class PerformModel extends ModelBase {
  /** The day's theme is still to be presented. */
  isPopupThemePage = false;
  /** Null until it is known. */
  dailyTheme: PerformThemeData | null = null;
  /** What the finished shows have earned; null while there is nothing to collect. */
  settlementRewardsInfo: StagePlan['settlementRewardsInfo'] | null = null;
  /** Seconds from the last reply until the last show ends. */
  leftPerformTime = 0;
  private readonly programs = new Map<number, PerformProgramData>();
  private readonly slots = new Map<number, PerformSlotData>();
  private readonly question = new ClockTimer(() => this.askForPlan());

  get lotteryCfg() {
    return Configs.get('ShowGachaConst', 1);
  }

  // Programs

  getPrograms() {
    return [...this.programs.values()];
  }

  getProgramById(id: number) {
    return this.programs.get(id);
  }

  /** The player's programs but for those ids. */
  getUnlockPrograms(withoutIds: readonly number[]) {
    return this.getPrograms().filter(({ id, isUnlock }) => isUnlock && !withoutIds.includes(id));
  }

  /** Whether a program can be upgraded. */
  getRedDot() {
    return this.getPrograms().some((program) => program.canUpgrade(getItemNums(program.baseCfg.ItemId)));
  }

  // Shows

  getSlots() {
    return [...this.slots.values()].sort((a, b) => a.id - b.id);
  }

  /** Whose show is over may be on the stage again: then the new show counts. */
  getSlotByStaffObjectId(objectId: number) {
    const slots = this.getSlots().filter(({ actorUniqueId }) => actorUniqueId === objectId);
    return slots.find(({ isPerforming }) => isPerforming) ?? slots[0] ?? null;
  }

  /** The running show and those that follow, in the order of the stage. */
  getPerformingQueue() {
    return this.showsOf(this.performingSlots.sort((a, b) => a.endTime - b.endTime));
  }

  getPerformingProgramIds() {
    return [...new Set(this.performingSlots.map(({ programId }) => programId))].filter((id) => id > 0);
  }

  checkPerformingById(staffObjectId: number) {
    return this.getSlotByStaffObjectId(staffObjectId)?.isPerforming ?? false;
  }

  isPerforming() {
    return this.performingSlots.length > 0;
  }

  /** Whether there were shows and all are over. */
  isPerformEnd() {
    const taken = this.getSlots().filter(({ actorUniqueId }) => actorUniqueId > 0);
    return taken.length > 0 && taken.every(({ isPerformEnd }) => isPerformEnd);
  }

  getEndedShows() {
    return this.showsOf(this.getSlots().filter(({ isPerformEnd }) => isPerformEnd));
  }

  /** What some of the actors have to say after their shows, each something else. */
  getClosingComment() {
    const said = new Set<string>();
    return this.getEndedShows().flatMap(({ staffData: actor, programData }) => {
      const column = commentsOf[actor.id];
      const comments = column ? programData.baseCfg[column] : [];
      if (!comments.length) return [];
      const unsaid = comments.filter(([key]) => !said.has(key));
      const choice = unsaid.length ? unsaid : comments;
      const [comment] = choice[Zorv.Utility.weightedRandom(choice.map(([, weight]) => weight))]!;
      said.add(comment);
      return [{ comment, actor }];
    });
  }

  // Income

  isProgramConformTheme(programId: number) {
    return this.isInTheme(this.getProgramById(programId)?.styleCfgs);
  }

  isActorConformTheme(actor: StaffData) {
    return this.isInTheme(actor.performStyleCfgs);
  }

  /** What the actor earns with any program; records of their own. */
  getActorIncome(objectId: number) {
    const stats = this.getSystem(StaffModel).getStaffByObjectId(objectId)?.baseStats.values() ?? [];
    return [...stats].filter(({ id }) => incomeStats.includes(id)).map(({ id, value }) => new StatData(id, value));
  }

  /** Bonus of program and actor for tonight's theme, in ten-thousandths. */
  getConformThemeAddition(program: PerformProgramData, actor: StaffData) {
    return (
      (this.isProgramConformTheme(program.id) ? GameConfigUtil.performProgramMatchAdditional : 0) +
      (this.isActorConformTheme(actor) ? GameConfigUtil.performActorMatchAdditional : 0)
    );
  }

  /** What the program would bring today with this actor. */
  predictIncome(program: PerformProgramData, actor: StaffData) {
    program.calcPreDictIncome(this.getActorIncome(actor.objectId), this.getConformThemeAddition(program, actor));
  }

  private isInTheme(styles: readonly ShowTitleRow[] = []) {
    return styles.some((style) => this.dailyTheme?.styleCfgs.includes(style));
  }

  // Replies

  update(plan?: StagePlan | null) {
    if (!plan) return;
    this.isPopupThemePage = plan.isPopupThemePage;
    this.settlementRewardsInfo = plan.settlementRewardsInfo ?? null;
    if (!plan.isPopupThemePage) this.dailyTheme = themeOf(plan.themeId);
    this.updatePrograms(plan.programList);
    const end = this.updateSlots(plan);
    this.predictIncomes();
    this.leftPerformTime = Math.max(0, end - Zorv.timeSync.getServerTime());
    this.planNextQuestion();
    if (this.isPerformEnd()) this.emit(EventType.END_PERFORM);
    this.emit(EventType.PERFORM_UPDATE);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      this.clear();
      for (const row of Configs.get('ShowList') ?? []) this.programs.set(row.ID, new PerformProgramData(row));
      Zorv.timerManager.scheduleOnce(this.init, SECONDS_UNTIL_QUESTION, this);
    },
    [NetHttpApi.ENTER_BBQ_V3]: this.take,
    [NetHttpApi.PERFORM_V3_PLAY_BASE_INFO]: this.take,
    [NetHttpApi.PERFORM_V3_START_PERFORMANCE]: this.take,
    [NetHttpApi.PERFORM_V3_ADD_WAITING_ACTORS_MIDWAY]: this.take,
    [NetHttpApi.PERFORM_V3_COLLECT]: this.take,
    [NetHttpApi.PERFORM_V3_PROGRAM_UPGRADE]: ({ programItem }) => this.updatePrograms([programItem]),
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    this.updatePrograms(reply.rewardChangeInfo?.otherRewardChangeInfo?.showProgramList);
  }

  override onDestroy() {
    super.onDestroy();
    this.clear();
  }

  private clear() {
    this.question.stop();
    this.isPopupThemePage = false;
    this.dailyTheme = null;
    this.settlementRewardsInfo = null;
    this.leftPerformTime = 0;
    this.programs.clear();
    this.slots.clear();
  }

  private init() {
    if (this.getSystem(FuncModel).isUnlockFunc(FuncId.PERFORM)) this.askForPlan();
  }

  private take({ performPlayBaseInfo }: { performPlayBaseInfo: StagePlan }) {
    this.update(performPlayBaseInfo);
  }

  private updatePrograms(programs: readonly Program[] = []) {
    for (const program of programs) this.getProgramById(program.programId)?.update(program);
  }

  /** The shows run one after the other; returns when the last one ends. */
  private updateSlots({ slotList, startPerformTime }: StagePlan) {
    let end = startPerformTime;
    for (const entry of slotList) {
      const slot = this.slots.get(entry.id) ?? newSlot(entry.id);
      if (!slot) continue;
      this.slots.set(slot.id, slot);
      if (entry.actorUniqueId > 0) {
        end += entry.showTime;
        slot.update(entry, stateOf(end, entry.showTime), end);
      } else slot.update(entry, slot.isUnlock ? PerformSlotState.Empty : PerformSlotState.Locked, 0);
    }
    return end;
  }

  private predictIncomes() {
    for (const { staffData, programData } of this.showsOf(this.getSlots())) this.predictIncome(programData, staffData);
  }

  /** Asks the server again when the last show ends, until an answer comes. */
  private planNextQuestion() {
    this.question.stop();
    if (this.leftPerformTime > 0) this.question.start(this.leftPerformTime);
  }

  private askForPlan() {
    void NetRequest.getInstance().reqPerformListV3();
  }

  private get performingSlots() {
    return this.getSlots().filter(({ isPerforming }) => isPerforming);
  }

  private showsOf(slots: readonly PerformSlotData[]): PerformShow[] {
    return slots.flatMap((slotData) => {
      const staffData = this.getSystem(StaffModel).getStaffByObjectId(slotData.actorUniqueId);
      const programData = this.getProgramById(slotData.programId);
      return staffData && programData ? [{ staffData, programData, slotData }] : [];
    });
  }
}

function themeOf(id: number) {
  const row = Configs.get('ShowTheme', id);
  return row && new PerformThemeData(row);
}

function newSlot(id: number) {
  const row = Configs.get('Perform', id);
  return row && new PerformSlotData(row);
}

function stateOf(end: number, showTime: number) {
  const left = end - Zorv.timeSync.getServerTime();
  if (left > showTime) return PerformSlotState.Waiting;
  return left > 0 ? PerformSlotState.Showing : PerformSlotState.EndOfShow;
}
