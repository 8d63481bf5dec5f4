import { Configs } from '@/game/common/configs';
import type { ShareId } from '@/game/common/vocabulary';
import { kept } from '@/models/kept';

const WAITING = 0;

/** Something to share, and the reward for it. */
export class ShareInfo {
  constructor(
    readonly id: ShareId,
    /** 0: the reward waits. */
    public status: number,
  ) {}

  @kept get config() {
    return Configs.get('Share', this.id);
  }

  @kept get rewards() {
    const [id = 0, nums = 0] = this.config?.ShareRewards ?? [];
    return { id, nums };
  }

  get hasRewards() {
    return this.status === WAITING;
  }
}
