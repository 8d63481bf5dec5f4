import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { NetRequest } from '@/game/net/net-request';
import { GuideData } from './guide-data';

interface GuideRecord {
  key: string;
  value: number;
}

/** The guides that stand in the tables. There are none until `initGuide` is called. */
@Injectable
export class NewGuideModel extends ModelBase {
  /** By the guide's id as text. */
  readonly guideMap = new Map<string, GuideData>();

  initGuide() {
    for (const { ID } of Configs.get('Guide') ?? []) this.guideMap.set(String(ID), new GuideData(ID));
  }

  /** The lowest priority first. */
  getGuides() {
    return [...this.guideMap.values()].sort((a, b) => a.config.Priority - b.config.Priority);
  }

  async reqGetGuideRecord() {
    const reply = await NetRequest.getInstance().reqGetGuideRecord();
    if (reply) this.update(reply.records);
  }

  async saveGuideRecord(key: string, stepId: number) {
    const reply = await NetRequest.getInstance().reqSetGuideRecord(key, stepId);
    if (reply) this.update([{ key, value: stepId }]);
  }

  /** Drops the guides that are complete. */
  update(records: readonly GuideRecord[]) {
    for (const { key, value } of records) {
      const guide = this.guideMap.get(key);
      if (!guide) continue;
      guide.stepId = value;
      if (guide.isComplete()) this.guideMap.delete(key);
    }
  }
}
