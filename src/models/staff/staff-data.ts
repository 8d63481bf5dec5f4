import type { Point } from '@engine/geometry';
import { Configs } from '@/game/common/configs';
import type { Employee } from '@/game/common/records';
import type { StaffLevelRow } from '@/game/common/rows';
import { StaffType } from '@/game/common/vocabulary';
import { checkItemEnough } from '@/game/items/bag-checks';
import { forget, kept } from '@/models/kept';
import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { faceOf } from './faces';
import { SPECIAL, staffLevels, staffQuality, topLevel } from './staff-rows';
import { StaffSkinData, StaffSkinState, skinsWithSkill } from './staff-skin-data';

/** An employee, a candidate, or the preview of somebody whom the player does not have. */
export class StaffData {
  level = 0;
  quality = 0;
  usedSkinId = 0;
  nameId = 0;
  /** 0: idle. */
  slotId = 0;
  /** Whether the actor is on stage now. */
  isShowtime = false;
  serviceScore = 0;
  baseServiceScore = 0;
  initialScore = 0;
  /** Ids of the activated skins. */
  skinList: number[] = [];
  readonly baseStats = new Map<StatType, StatData>();
  private _isUnlock = false;
  private _isNew = false;

  constructor(
    /** Id of the kind of employee. */
    readonly id: number,
    /** Unique id of this employee; 0 for a preview. */
    readonly objectId = 0,
    entry?: Employee | null,
  ) {
    this.update(entry, true);
  }

  update(entry?: Employee | null, isCreated = false) {
    if (!entry) return;
    forget(this, 'levelCfg', 'qualityCfg', 'slotCfg', 'skillCfg', 'levels');
    this._isUnlock = true;
    this._isNew = isCreated;
    this.level = entry.level;
    this.quality = entry.quality;
    this.usedSkinId = entry.skinId;
    this.nameId = entry.nameId;
    this.slotId = entry.SlotId;
    this.isShowtime = entry.isAtWork;
    this.serviceScore = entry.employeeScore;
    this.baseServiceScore = entry.baseEmployeeScore;
    this.initialScore = entry.initialEmployeeScore;
    this.skinList = entry.skins;
    for (const skin of this.skins) skin.state = skinState(skin, entry);
    this.setBaseStatValue(StatType.Service, entry.employeeScore);
    for (const [stat, value] of this.baseCfg.BaseStats) this.setBaseStatValue(stat, value);
    for (const { id, value } of entry.attributes) this.setBaseStatValue(id, value);
  }

  /** Whether the player has it; previews never are. */
  get isUnlock() {
    return this._isUnlock;
  }

  /** Whether the last reply about it created it. */
  get isNew() {
    return this._isNew;
  }

  get isWorking() {
    return this.slotId > 0;
  }

  /** The employee's own name, or else the name of the kind, which is a text key. */
  get name() {
    return this.nameId > 0 ? (Configs.get('StaffName', this.nameId)?.StaffName ?? '') : this.baseCfg.Name;
  }

  // Rows

  @kept get baseCfg() {
    return Configs.get('Staff', this.id)!;
  }

  @kept get levelCfg() {
    return this.levels.find(({ Level }) => Level === this.level) ?? null;
  }

  @kept get qualityCfg() {
    return staffQuality(this.id, this.quality);
  }

  /** Null while idle. */
  @kept get slotCfg() {
    return Configs.get('StaffSlots', this.slotId);
  }

  @kept get skillCfg() {
    const [skillLevel] = this.levelCfg?.Skills ?? [];
    const row = skillLevel ? Configs.get('SkillLevel', skillLevel) : null;
    return row && Configs.get('Skill', row.SkillId);
  }

  /** All levels at its quality. */
  @kept get levels() {
    return staffLevels(this.id, this.quality);
  }

  get maxLevel() {
    return topLevel(this.levels)?.Level ?? 0;
  }

  /** What a performer can show. */
  @kept get performStyleCfgs() {
    if (!this.isActor) return [];
    const ids = this.baseCfg.ShowTitle[0] ?? [];
    return ids.map((id) => Configs.get('ShowTitle', id)).filter((row) => row !== null);
  }

  get performProgramId() {
    return this.isActor ? (this.baseCfg.ShowListId[0] ?? 0) : 0;
  }

  private get isActor() {
    return this.baseCfg.Class === StaffType.ACTOR;
  }

  hasSkill() {
    return this.skillCfg !== null;
  }

  hasStory() {
    return this.baseCfg.Plot.length > 0;
  }

  isChef() {
    return this.baseCfg.BaseAssets.includes('Chef');
  }

  isSpecialStaff() {
    return this.baseCfg.QualityType === SPECIAL;
  }

  // Skins

  @kept get skins() {
    return (this.qualityCfg?.Skin ?? []).map((id) => new StaffSkinData(id));
  }

  get defaultSkin() {
    return this.skins[0];
  }

  get usedSkin() {
    return this.skins.find(({ state }) => state === StaffSkinState.Equipped);
  }

  /** Name of its picture on screens: who works in the yard has the same face there. */
  get picture() {
    const { Skinpicture } = this.shownSkin ?? {};
    if (!Skinpicture) return this.baseCfg.Icon;
    return this.face ? `${Skinpicture}_${this.face}` : Skinpicture;
  }

  /** What it wears in the world: a drawing, and which skin of it. */
  get figure() {
    const { SkinMode = '', NormalSkinQuality } = this.shownSkin ?? {};
    const skin = NormalSkinQuality || 'default';
    return { url: SkinMode, skin: this.face ? `${skin}/${this.face}` : skin };
  }

  private get shownSkin() {
    return (this.usedSkin ?? this.defaultSkin)?.baseCfg;
  }

  /** 0 for who has a face of their own, and for a preview. */
  private get face() {
    return this.isSpecialStaff() || !this.objectId ? 0 : faceOf(this.objectId);
  }

  getActiveSkinSkills() {
    return this.skins.filter(({ hasSkill, state }) => hasSkill && state >= StaffSkinState.Unequipped);
  }

  hasInactiveSkin() {
    return this.skins.some(({ state }) => state === StaffSkinState.Inactive);
  }

  hasSkin() {
    return this.skins.length > 1;
  }

  getMaxQualitySkin() {
    const [first, ...others] = this.skins;
    return others.reduce((best, skin) => (skin.baseCfg.Quality > best!.baseCfg.Quality ? skin : best), first);
  }

  /** Whether the best skin is still to be had. */
  hasPromotion() {
    return this.hasSkin() && !this.skinList.includes(this.getMaxQualitySkin()!.id);
  }

  /** Skins with a skill, the lowest quality first. */
  calculateStaffSkillsSkin() {
    return skinsWithSkill(this.skins);
  }

  /** The one that the next promotion is about: one that waits, or else the next in order. */
  getNextSkillSkin(): StaffSkinData | undefined {
    const skins = this.calculateStaffSkillsSkin();
    const isWaiting = ({ state, baseCfg }: StaffSkinData) =>
      state === StaffSkinState.Inactive && baseCfg.Quality > this.quality;
    const waiting = skins.find(isWaiting);
    if (waiting) return waiting;
    const current = skins.find(({ baseCfg }) => baseCfg.Quality === this.quality) ?? this.usedSkin;
    return skins[skins.indexOf(current!) + 1];
  }

  // Work

  canTraining() {
    const cost = this.levelCfg?.UpgradeCost ?? [];
    return checkItemEnough(cost.map(([, id, nums]) => ({ id, nums })));
  }

  /** Whether nobody may take over its slot now. */
  hasNotReplace() {
    return this.isWorking && ((this.slotCfg?.ChangeStaff ?? 0) > 0 || this.isShowtime);
  }

  /** Whether it gets things ready in one place and works in another. */
  isNeedPreparing() {
    return (this.slotCfg?.WorkPoints.length ?? 0) > 1;
  }

  getWorkPosition() {
    return toPoint(this.slotCfg?.WorkPoints[this.isNeedPreparing() ? 1 : 0]);
  }

  getPreparingPosition() {
    return toPoint(this.slotCfg?.WorkPoints[0]);
  }

  getIdlePosition() {
    return toPoint(this.slotCfg?.IdlePoints);
  }

  // Stats

  /** Seconds that the action takes which this stat speeds up. */
  getBaseStatValue(stat: StatType) {
    return this.baseCfg.BaseTime.find(([id]) => id === stat)?.[1] ?? 1;
  }

  setBaseStatValue(stat: StatType, value: number) {
    const known = this.baseStats.get(stat);
    if (known) known.value = value;
    else this.baseStats.set(stat, new StatData(stat, value));
  }

  /** What the stats make of the base values of the kind. */
  getRealStats() {
    const bases = new Map<StatType, number>(this.baseCfg.BaseStats);
    return this.copyStats().map((stat) => {
      const base = bases.get(stat.id);
      return base === undefined ? stat : new StatData(stat.id, stat.calcRealValue(base));
    });
  }

  /** Stats at the time of hiring. */
  getInitStats() {
    const gains = gainsOf(this.levelCfg);
    return this.copyStats().map(({ id, value }) => {
      return new StatData(id, id === StatType.Service ? this.initialScore : value - (gains.get(id) ?? 0));
    });
  }

  /** Stats after the next training. */
  getNextStats() {
    return this.statsAt(this.levels.find(({ Level }) => Level === this.level + 1) ?? null);
  }

  /** Stats at the top level. */
  getMaxStats() {
    return this.statsAt(topLevel(this.levels));
  }

  /** Gains are totals: what a level adds is the difference to the present one. It raises the service score too. */
  private statsAt(row: StaffLevelRow | null) {
    const stats = this.copyStats();
    const before = gainsOf(this.levelCfg);
    let worth = 0;
    for (const [id, gain] of row?.Addition ?? []) {
      const stat = stats.find((copy) => copy.id === id);
      if (!stat) continue;
      const step = gain - (before.get(id) ?? 0);
      stat.value += step;
      worth += step * (stat.baseCfg?.AttrWeight ?? 0);
    }
    const service = stats.find(({ id }) => id === StatType.Service);
    if (service) service.value += worth * (this.qualityCfg?.Quality2Service ?? 1);
    return stats;
  }

  private copyStats() {
    return [...this.baseStats.values()].map(({ id, value }) => new StatData(id, value));
  }
}

/** A skin that the entry does not name keeps its state. */
function skinState({ id, state }: StaffSkinData, { skinId, skins, skinsPendingActivation }: Employee) {
  if (id === skinId) return StaffSkinState.Equipped;
  if (skins.includes(id)) return StaffSkinState.Unequipped;
  return skinsPendingActivation.includes(id) ? StaffSkinState.Inactive : state;
}

function gainsOf(row: StaffLevelRow | null) {
  return new Map<StatType, number>(row?.Addition);
}

function toPoint([x = 0, y = 0]: readonly number[] = []): Point {
  return { x, y };
}
