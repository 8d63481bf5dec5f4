import { Configs } from '@/game/common/configs';
import { kept } from '@/models/kept';

export enum IllustrationStatus {
  Collected = 0,
  Missing = 1,
}

/** A souvenir or postcard of the book. */
export class IllustrationInfo {
  constructor(
    /** Id of its item. */
    readonly id: number,
    public status = IllustrationStatus.Missing,
    /** When it was collected. */
    public getTime = 0,
  ) {}

  @kept get conf() {
    return Configs.get('Item', this.id);
  }
}
