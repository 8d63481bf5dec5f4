import { BaseModel } from '@/framework/base-model';
import { GuideStepId, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';

interface GuideRecord {
  key: string;
  value: number;
}

const NO_RECORD = -1;
const STORED_AS = 'guideRecord';
const SECONDS_UNTIL_RECORDS = 0.01;

/** How far the player has come in the tutorials. The server keeps it; the device remembers it until the server answers. */
export class GuideModel extends BaseModel {
  /** Last completed step of the opening tutorial. */
  newbieGuideStep = 0;
  private _guideRecordMap = new Map<string, GuideRecord>();

  isNewbieGuideDone() {
    return this.newbieGuideStep >= GuideStepId.START_GAME_2;
  }

  async setNewbieGuideStep(step: GuideStepId) {
    this.newbieGuideStep = step;
    const reply = await NetRequest.getInstance().reqGuide(step);
    // The player may have come further by then.
    if (reply) this.newbieGuideStep = Math.max(this.newbieGuideStep, reply.step);
  }

  /** Whether some tutorial has come to that very step. */
  isGuideDone(step: GuideStepId) {
    return [...this.records.values()].some(({ value }) => value === step);
  }

  /** The step that the tutorial has come to; −1 if it has saved none. */
  getGuideRecord(key: string) {
    return this.records.get(key)?.value ?? NO_RECORD;
  }

  /** Does not wait for the server. */
  setGuideRecord(key: string, step: GuideStepId) {
    this.records.set(key, { key, value: step });
    this.store();
    void NetRequest.getInstance().reqSetGuideRecord(key, step);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.newbieGuideStep = data.user.guideStep;
      Zorv.timerManager.scheduleOnce(this.askForRecords, SECONDS_UNTIL_RECORDS, this);
    },
    [NetHttpApi.GET_GUIDE_RECORD]: ({ records }) => {
      this._guideRecordMap = byKey(records ?? []);
      this.store();
    },
  };

  private askForRecords() {
    void NetRequest.getInstance().reqGetGuideRecord();
  }

  private get records() {
    if (!this._guideRecordMap.size) this._guideRecordMap = byKey(Object.values(Zorv.storage.get(STORED_AS) ?? {}));
    return this._guideRecordMap;
  }

  private store() {
    Zorv.storage.set(STORED_AS, JSON.stringify(Object.fromEntries(this._guideRecordMap)));
  }
}

function byKey(records: GuideRecord[]) {
  return new Map(records.map(({ key, value }) => [key, { key, value }]));
}
