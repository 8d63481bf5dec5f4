/*
 * Ties each server path to the type of what is sent and of what comes back. `Api` joins the
 * entries of six interfaces from the `requests` folder to those for login, entering and the
 * heartbeat, and `NetRequest.post` looks both types up by path, so a body of the wrong shape does
 * not compile. All of it is gone at run time: a reply that lacks a declared member gets past these
 * types unnoticed.
 */
import type { EnterReply, Envelope, Nothing } from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';
import type { DishApi } from './requests/dish-api';
import type { EventApi } from './requests/event-api';
import type { GardenApi } from './requests/garden-api';
import type { PlayerApi } from './requests/player-api';
import type { ShopApi } from './requests/shop-api';
import type { TaskApi } from './requests/task-api';

/** What a path answers, beside what any reply may carry. */
export type Answer<Path extends NetHttpApi> = Api[Path]['reply'] & Envelope;

/** What a model does with the answers of some paths. */
export type ReplyHandlers = { readonly [Path in NetHttpApi]?: (answer: Answer<Path>) => void };

/** Every path of the game server: what it is sent, and the members of its reply beside those of `Envelope`. */
export interface Api extends PlayerApi, DishApi, GardenApi, ShopApi, TaskApi, EventApi {
  [NetHttpApi.LOGIN]: {
    request: {
      third_plat: 'visitor';
      third_token: string;
      sub_plat: string;
      client: Nothing;
      game: { channel: string };
      logicServerGroupId: number;
    };
    reply: { token: string };
  };
  /**
   * `reqLogin2` turns a reply without `token` into null and tells the player. The other three
   * members get no such check there.
   */
  [NetHttpApi.LOGIN2]: {
    request: {
      third_plat: 'douyin' | 'wechat' | 'taptap' | 'ios' | 'wxandroid';
      third_uid?: string | null;
      third_code?: string | null;
      extend?: string;
      app_version: string;
      logicServerGroupId: number;
      third_plat_checkHotUpdate?: string;
    };
    reply: { token: string; verify_mark: number; openId: string; client_version: string };
  };
  [NetHttpApi.ENTER_GAME]: {
    request: {
      token: string;
      client: { session_id: string };
      game: {
        bundle_id: string;
        platform: string;
        channel: string;
        language: string;
        avatarUrl3rd: string;
        nick3rd: string;
      };
    };
    /** The days of signing in may come along. */
    reply: EnterReply & Partial<TaskApi[NetHttpApi.SIGN_INFO]['reply']>;
  };
  /**
   * `serverTime` goes straight to `Zorv.timeSync`. `specialCustomerList` may be absent, which is
   * not the same as an empty list.
   */
  [NetHttpApi.HEARTBEAT]: {
    request: Nothing;
    reply: { serverTime: number; specialCustomerList?: EnterReply['data']['specialCustomerList'] };
  };

  // Nothing sends these any more.
  [NetHttpApi.COOKBOOK_STUDY_INFO]: { request: Nothing; reply: object };
  /**
   * `Answer` and `post` index `Api` with any `NetHttpApi`, so an entry can go only together with
   * its member of the enum; without it, `Api[Path]` no longer compiles.
   */
  [NetHttpApi.COOKBOOK_LUCKY_STUDY]: { request: Nothing; reply: object };
  [NetHttpApi.ENTER_BBQ]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_LIST]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_SHOW_TIME]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_GET_REWARDS]: { request: Nothing; reply: object };
  [NetHttpApi.PERFORM_COLLECT]: { request: Nothing; reply: object };
  [NetHttpApi.CUSTOMER_LIKE_UPGRADE]: { request: Nothing; reply: object };
  [NetHttpApi.INSPIRATION_UPGRADE]: { request: Nothing; reply: object };
  [NetHttpApi.GARDEN_ENTER]: { request: Nothing; reply: object };
  [NetHttpApi.PLOT_GET_BOX_REWARD]: { request: Nothing; reply: object };
}
