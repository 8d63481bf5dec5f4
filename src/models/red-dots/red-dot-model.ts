/*
 * Keeps the client's red dots in step with the server by polling. Entering the game starts the
 * timers, each run of `poll` sends a request, and the reply comes back through `replies` into
 * `update`. There the table turns the server's keys into names for `RedDotManager`. The model
 * stores no dots itself, so each reply has to settle the whole table: what it names and what it
 * leaves out.
 */
import { BaseModel } from '@/framework/base-model';
import { NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';

const SECONDS_UNTIL_FIRST = 0.5;
const SECONDS_BETWEEN = 30;

/** Asks the server again and again which red dots show, among those that it decides. */
export class RedDotModel extends BaseModel {
  /** By the server's key. */
  static readonly MAIN_RED_DOTS: Readonly<Record<number, RedDotNames>> = {
    3: RedDotNames.ILLSUT,
    4: RedDotNames.STUDY_MIX_GAME,
    5: RedDotNames.STUDY_CHESSBOARD,
    7: RedDotNames.TRAVEL_ILLSUT,
    9: RedDotNames.MENU_MAIL,
    10: RedDotNames.LETTER,
    11: RedDotNames.LETTER_FIRST,
    13: RedDotNames.BUFF_ADCOUNT,
    14: RedDotNames.BUFF_FREE,
    17: RedDotNames.REWARDS_FOR_RECHARGE,
    18: RedDotNames.TASK_DAILY,
    19: RedDotNames.TASK_ACHIEVEMENT,
    1000: RedDotNames.MENU,
    1100: RedDotNames.MENU_NOTICE,
    1101: RedDotNames.MENU_NOTICE_OFFICIAL,
    1102: RedDotNames.MENU_NOTICE_UPDATE,
    1103: RedDotNames.MENU_NOTICE_ACTIVITY,
    1200: RedDotNames.BUFF,
    10000: RedDotNames.NEW_YEAR,
    10001: RedDotNames.NEW_YEAR_TASK,
    10002: RedDotNames.NEW_YEAR_SHOP,
    10003: RedDotNames.NEW_YEAR_SIGN,
    10004: RedDotNames.NEW_YEAR_GACHA,
    10005: RedDotNames.NEW_YEAR_JIGSAW,
    10006: RedDotNames.NEW_SAKURA_PASS,
    10007: RedDotNames.NEW_SAKURA_TASK,
    10008: RedDotNames.NEW_SAKURA_SHOP,
    10009: RedDotNames.WECHAT_GAME_CLUB_ROOKIE,
    10010: RedDotNames.WECHAT_GAME_CLUB_SIGN,
    10011: RedDotNames.WECHAT_GAME_CLUB_TASK,
    10012: RedDotNames.WECHAT_GAME_CLUB_LOGIN,
    20100: RedDotNames.NEW_ACTIVITY,
    20101: RedDotNames.NEW_ACTIVITY_MINGAME,
    20102: RedDotNames.NEW_ACTIVITY_PASS,
    20103: RedDotNames.NEW_ACTIVITY_SHOP,
    20104: RedDotNames.NEW_ACTIVITY_TASK,
    21000: RedDotNames.GEM_PASS,
    90001: RedDotNames.DISH_SELECTION,
    100002: RedDotNames.NEW_SAKURA,
  };

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      Zorv.timerManager.scheduleOnce(this.poll, SECONDS_UNTIL_FIRST, this);
      if (!Zorv.timerManager.checkExists(this.poll, this)) Zorv.timerManager.schedule(this.poll, SECONDS_BETWEEN, this);
    },
    // A reply without `redPoints` counts as an empty list, which turns off every dot of the table.
    [NetHttpApi.GET_RED_POINT]: ({ redPoints }) => this.update(redPoints ?? []),
  };

  override onDestroy() {
    super.onDestroy();
    // `poll` is a method of the prototype, so this is the same function and target that were
    // scheduled. An arrow function written in place would be a different one at each call.
    Zorv.timerManager.unschedule(this.poll, this);
  }

  private poll() {
    void NetRequest.getInstance().reqGetRedDots();
  }

  /** In the server's order: every dot changes those above it. What the server leaves out goes off. */
  private update(points: { key: number | string; value: number }[]) {
    // The server's keys may be numbers or strings, and `Object.keys` gives strings. `Number` on
    // both sides makes 9 and '9' the same key.
    const told = new Set(points.map(({ key }) => Number(key)));
    const missing = Object.keys(RedDotModel.MAIN_RED_DOTS).filter((key) => !told.has(Number(key)));
    // With `[{ key: 9, value: 2 }]`, `MENU_MAIL` goes on first; then the other keys of the table
    // follow with 0, in ascending order from 3.
    for (const { key, value } of [...points, ...missing.map((key) => ({ key, value: 0 }))]) {
      const name = RedDotModel.MAIN_RED_DOTS[Number(key)];
      // A key that the table lacks gives undefined and is skipped.
      if (name) RedDotManager.getInstance().setStatus(name, value > 0);
    }
  }
}
