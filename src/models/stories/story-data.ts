import { Configs } from '@/game/common/configs';
import type { StoryShelf } from '@/game/common/records';
import { kept } from '@/models/kept';

/** Kind of person whom a story is about. */
export enum StoryType {
  Diner = 1,
  Staff = 2,
}

const READ = 1;
const TAKEN = 1;

type StoryEntry = StoryShelf['storyList'][number];

export class StoryData {
  /** 1: read. */
  storyStatus = 0;
  /** 1: taken. */
  boxStatus = 0;

  constructor(
    readonly id: number,
    readonly type: StoryType,
    /** The kind of diner or of staff. */
    readonly ownerId: number,
  ) {}

  @kept get config() {
    return Configs.get('Plot', this.id);
  }

  /** The reward that reading leaves in the world, if there is one. */
  @kept get boxCfg() {
    return this.config && Configs.get('PlotBox', this.config.BoxId);
  }

  get isRead() {
    return this.storyStatus === READ;
  }

  get canCreateBox() {
    return this.boxCfg !== null && this.isRead && this.boxStatus !== TAKEN;
  }

  get isDeleteBox() {
    return this.boxCfg !== null && this.boxStatus === TAKEN;
  }

  update({ storyStatus, boxStatus }: StoryEntry) {
    this.storyStatus = storyStatus;
    this.boxStatus = boxStatus;
  }
}
