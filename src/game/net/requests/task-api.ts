/*
 * Describes, for the compiler alone, what is sent and what comes back under a name of
 * `NetHttpApi`. An entry pairs a `request` with a `reply`, the shape that is looked up by name and
 * then by `'request'` where a body type is needed. `Nothing` stands where no body is sent, and
 * `object` where the reply promises no field that could be read. The imports are types too, so
 * nothing of this exists at run time and no reply is checked against it. Field names mix snake and
 * camel case and must be kept exactly as they are.
 */
import type { CollectibleRecord, Count, Nothing, Reward, StoryShelf, Task } from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';

/** Tasks, mail, travel, collections and sharing. */
export interface TaskApi {
  [NetHttpApi.GET_NOTICE]: {
    request: { language: string };
    reply: { notices: { id: number; type: number; send_time: number; content: { title: string; text: string } }[] };
  };
  [NetHttpApi.LOOK_AT_NOTICE]: { request: { type: number }; reply: object };
  [NetHttpApi.SIGN_INFO]: { request: Nothing; reply: { day: number; signList: { id: number; reward: number }[] } };
  /**
   * The reply holds the one entry that was signed, in the shape of an element of `signList` from
   * `SIGN_INFO`, not the whole list.
   */
  [NetHttpApi.SIGN]: {
    request: { id: number; rewardType: number; isCompSign: boolean; costType: number };
    reply: { signInfo: { id: number; reward: number }; isClosedFunc: boolean };
  };
  [NetHttpApi.TASK_REWARD]: { request: { taskId: number }; reply: object };
  [NetHttpApi.MAIL]: {
    request: { language: string };
    reply: {
      mails: {
        id: number;
        read_flag: number;
        reward_flag: number;
        /**
         * May be missing, so code that lists the attachments must cope with a mail that has none.
         */
        affix?: Reward[];
        content: { title: string; text: string };
        send_time: number;
        expire_time: number;
      }[];
    };
  };
  /**
   * Takes a list of ids, although `reqReadMail` sends one at a time, with -1 as `expire_time`.
   */
  [NetHttpApi.READ_MAIL]: { request: { mails: number[]; expire_time: number }; reply: object };
  [NetHttpApi.READ_REWARD_MAIL]: { request: { mails: number[]; expire_time: number }; reply: object };
  [NetHttpApi.TRAVEL_GET_INFO]: {
    request: Nothing;
    reply: {
      status: number;
      leftTime: number;
      destination: number;
      rewardItems: Count[];
      rewardItemsWithType: Reward[];
    };
  };
  /**
   * `itemList` is left out rather than sent empty: `reqStartTravel` turns an empty list into
   * `undefined`. The reply has no `status`, unlike the other travel replies.
   */
  [NetHttpApi.TRAVEL_START]: { request: { itemList?: number[] }; reply: { leftTime: number; destination: number } };
  /**
   * The reply names no goods. Whoever wants to show them has to take them from the reply of
   * `TRAVEL_GET_INFO` or `TRAVEL_SPEED_UP`.
   */
  [NetHttpApi.TRAVEL_REWARD]: { request: Nothing; reply: { status: number } };
  [NetHttpApi.TRAVEL_SPEED_UP]: {
    request: { itemId: number };
    reply: { status: number; leftTime: number; rewardItems: Count[]; rewardItemsWithType: Reward[] };
  };
  /**
   * There are six reward indexes but only two lists, so four of the indexes come without entries
   * of their own in this reply.
   */
  [NetHttpApi.GET_ILLUSTRATION_INFO]: {
    request: Nothing;
    reply: {
      souvenirRewardIdx: number;
      cardRewardIdx: number;
      cookRewardIdx: number;
      treasureRewardIdx: number;
      flowerRewardIdx: number;
      programRewardIdx: number;
      souvenirList: { id: number; status: number; getTime: number }[];
      cardList: { id: number; status: number; getTime: number }[];
    };
  };
  [NetHttpApi.OPEN_ILLUSTRATION]: { request: { id: number }; reply: { info: { id: number; status: number } } };
  /**
   * The reply repeats `type` and `idx`, so it can be matched to its index without remembering the
   * request.
   */
  [NetHttpApi.ILLUSTRATION_REWARD]: {
    request: { idx: number; type: number };
    reply: { type: number; idx: number; rewardItems: Count[] };
  };
  [NetHttpApi.PLOT_GET_INFO]: { request: { id: number; type: number }; reply: { storyList: StoryShelf[] } };
  /**
   * The reply carries `storyList` in the same shape as `PLOT_GET_INFO`, so the shelves can be
   * drawn from it without asking again.
   */
  [NetHttpApi.PLOT_GET_REWARD]: {
    request: { id: number; type: number; storyId: number; boxReward: boolean; costType?: number };
    reply: { storyList: StoryShelf[]; rewardList: Count[] };
  };
  [NetHttpApi.SHARE_GET_INFO]: { request: { type: number }; reply: { list: { id: number; status: number }[] } };
  [NetHttpApi.SHARE_GET_REWARD]: {
    request: { id: number };
    reply: { rewardList: Count[]; share: { id: number; status: number } };
  };
  [NetHttpApi.SHARE_FINISHED]: { request: { tag: string }; reply: object };
  [NetHttpApi.LETTER_GET_INFO]: {
    request: Nothing;
    reply: { list: { id: number; readStatus: number; getTime: number }[] };
  };
  [NetHttpApi.LETTER_READ]: { request: { ids: number[] }; reply: object };
  [NetHttpApi.LETTER_GET_REWARD]: { request: { id: number; costType: number }; reply: object };
  [NetHttpApi.GET_OTHER_TASK_PAGE]: {
    request: { taskType: number };
    reply: {
      taskList: Task[];
      incDiamondRewardForDiamondDailyTask: number;
      incLoveCoinRewardForLoveCoinDailyTask: number;
    };
  };
  /**
   * `nextOtherTaskInfo` may be absent, so a caller that puts the next task in place of the
   * rewarded one needs a case for there being none.
   */
  [NetHttpApi.GET_OTHER_TASK_REWARDS]: {
    request: { taskId: number };
    reply: { otherTaskInfo: Task; nextOtherTaskInfo?: Task; isFullExpOfDiamondPassport: boolean };
  };
  [NetHttpApi.GET_OTHER_ENERGY_REWARDS]: { request: { taskType: number; rewardId: number }; reply: object };
  [NetHttpApi.GET_COLLECTION_INFOS]: { request: Nothing; reply: { collectionList: CollectibleRecord[] } };
  /**
   * Activating and upgrading both answer with the one record concerned, while
   * `GET_COLLECTION_INFOS` answers with the list. A caller that keeps the list has to replace that
   * record in it.
   */
  [NetHttpApi.COLLECTION_ACTIVATE]: { request: { collectionId: number }; reply: { collectionItem: CollectibleRecord } };
  [NetHttpApi.COLLECTION_UPGRADE]: { request: { collectionId: number }; reply: { collectionItem: CollectibleRecord } };
  [NetHttpApi.WECHAT_GAME_CLUB_GET_PAGE_DATA]: {
    request: { tag: number };
    reply: {
      rookieRewardInfo: { rewardStatus: number };
      signInfo: { accumulatedCheckInDays: number; rewardIdsOfDrawn: number[] };
      taskDatas: { gameClubTasks: { id: number; status: number; progress: number }[] };
    };
  };
  /**
   * The three draw calls each answer with one part of the page data, under the same key and in the
   * same shape as in `WECHAT_GAME_CLUB_GET_PAGE_DATA`. A changed shape has to be changed in both
   * places.
   */
  [NetHttpApi.WECHAT_GAME_CLUB_DRAW_ROOKIE_REWARD]: {
    request: Nothing;
    reply: { rookieRewardInfo: { rewardStatus: number } };
  };
  [NetHttpApi.WECHAT_GAME_CLUB_DRAW_SIGN_REWARD]: {
    request: Nothing;
    reply: { signInfo: { accumulatedCheckInDays: number; rewardIdsOfDrawn: number[] } };
  };
  [NetHttpApi.WECHAT_GAME_CLUB_DRAW_TASK_REWARD]: {
    request: Nothing;
    reply: { taskDatas: { gameClubTasks: { id: number; status: number; progress: number }[] } };
  };
  [NetHttpApi.WECHAT_GAME_CLUB_COMMIT_UPDATE_GAME_CLUB_DATA]: {
    request: { signature: string; encryptedData: string; iv: string };
    reply: object;
  };
}
