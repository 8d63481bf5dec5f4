/*
 * Describes, for garden and pet paths, the body that goes out and the reply that comes back. These
 * are types alone, with no code at run time; request reads the same kind of entry through
 * Api[Path]['request'] to check the bodies that gardenRequests builds. The field names are the
 * keys of the data itself, so spellings such as ordorderUniqueId and DayPayCnt have to stay letter
 * for letter.
 */
import type {
  Court,
  CourtOrderRecord,
  Garden,
  GrowingRoomRecord,
  Land,
  Nothing,
  PetRecord,
  PhoneOrders,
  PlotAddress,
  StaffSkillReward,
  VaseRecord,
} from '@/game/common/records';
import type { NetHttpApi } from '@/game/common/vocabulary';

/** Garden and pets. */
export interface GardenApi {
  /**
   * The reply has the same three fields as that of GARDEN_UNLOCK, so both can update the same
   * state.
   */
  [NetHttpApi.GARDENGET_UNLOCK_INFO]: {
    request: Nothing;
    reply: { status: number; watchAdCnt: number; leftTime: number };
  };
  [NetHttpApi.GARDEN_UNLOCK]: {
    request: { costType: number };
    reply: { status: number; watchAdCnt: number; leftTime: number };
  };
  /**
   * This reply holds the ad count and the shop list together. GARDEN_SHOP_BUY returns just the
   * list and GARDEN_SHOP_GET_GIFT just the count, so a handler for those two must update its half
   * and keep the other.
   */
  [NetHttpApi.GARDEN_SHOP_INFO]: {
    request: Nothing;
    reply: { dayWatchAdGetCnt: number; shopList: { id: number; DayPayCnt: number }[] };
  };
  [NetHttpApi.GARDEN_SHOP_BUY]: { request: { id: number }; reply: { shopList: { id: number; DayPayCnt: number }[] } };
  [NetHttpApi.GARDEN_SHOP_GET_GIFT]: { request: { costType: number }; reply: { dayWatchAdGetCnt: number } };
  /**
   * A reply typed as object promises no fields, so nothing can be read from it without narrowing
   * or a cast.
   */
  [NetHttpApi.GARDEN_WISH_POOL]: { request: Nothing; reply: object };
  [NetHttpApi.GARDEN_WISH_REWARD]: { request: { cfgId: number }; reply: object };
  [NetHttpApi.GET_PETS]: { request: Nothing; reply: { pets: PetRecord[] } };
  [NetHttpApi.USE_PET_SKIN]: { request: { petId: number; skinId: number }; reply: object };
  /**
   * Returns the pet without incExp, unlike feeding, finding and stroking.
   */
  [NetHttpApi.ALERT_PET_NAME]: {
    request: { petId: number; name: string; isFree: boolean };
    reply: { petInfo: PetRecord };
  };
  [NetHttpApi.FEEDING_PET]: {
    request: { petId: number; food: { id: number; nums: number; type: number } };
    reply: { petInfo: PetRecord; incExp: number };
  };
  /**
   * Has the same request and reply as STROKE_PET; the path is the only difference.
   */
  [NetHttpApi.FIND_PET]: {
    request: { petId: number; costType: number };
    reply: { petInfo: PetRecord; incExp: number };
  };
  [NetHttpApi.STROKE_PET]: {
    request: { petId: number; costType: number };
    reply: { petInfo: PetRecord; incExp: number };
  };
  [NetHttpApi.GET_PET_FURNITURE]: { request: Nothing; reply: object };
  [NetHttpApi.GET_GARDEN_INFO]: { request: { tag: number }; reply: { baseInfo: Garden } };
  /**
   * operatorUniqueId is required in the body, which is why gardenRequests fills in 0 when the
   * caller gives none.
   */
  [NetHttpApi.GARDEN_PLANT]: {
    request: { flowerId: number; landPlotIdInfos: PlotAddress[]; operatorUniqueId: number };
    reply: { landInfos: Land[] };
  };
  [NetHttpApi.GARDEN_HARVEST]: {
    request: { landPlotIdInfos: PlotAddress[]; operatorUniqueId: number };
    reply: { landInfos: Land[] };
  };
  /**
   * One itemId serves the whole list, while the amount is set per plot: two plots may cost 3 and 5
   * of the same item. staffSkillRewardList may be absent, so test for it before looping.
   */
  [NetHttpApi.GARDEN_WATERING]: {
    request: { itemId: number; accelerateList: { landPlotIdInfo: PlotAddress; costItemNum: number }[] };
    reply: { landInfos: Land[]; staffSkillRewardList?: StaffSkillReward[] };
  };
  /**
   * Lands are asked for by plain ids, not by the PlotAddress that planting, harvesting and
   * watering use.
   */
  [NetHttpApi.GARDEN_GET_LAND]: { request: { landIds: number[] }; reply: { landInfos: Land[] } };
  /**
   * Returns a single landInfo, where the other land calls return a landInfos list.
   */
  [NetHttpApi.GARDEN_UNLOCK_LAND]: {
    request: { buyLandIndex: number };
    reply: { buyLandIndex: number; landInfo: Land };
  };
  /**
   * Listing, submitting and refreshing phone orders all reply with PhoneOrders, so one handler can
   * serve the three.
   */
  [NetHttpApi.GARDEN_V2_GET_PHONE_ORDER_LIST]: { request: Nothing; reply: PhoneOrders };
  [NetHttpApi.GARDEN_V2_SUBMIT_PHONE_ORDER]: { request: { orderUniqueId: number }; reply: PhoneOrders };
  [NetHttpApi.GARDEN_V2_REFRESH_PHONE_ORDER]: { request: { costType: number }; reply: PhoneOrders };
  [NetHttpApi.GARDEN_V2_UPGRADE_GARDEN]: { request: Nothing; reply: { horticultureLevel: number } };
  [NetHttpApi.GARDEN_V2_UPGRADE_GARDEN_HOUSE]: { request: Nothing; reply: { gardenHouseLevel: number } };
  [NetHttpApi.GARDEN_V2_SELL_FLOWER]: {
    request: { sellFlowers: { flowerId: number; sellNum: number }[] };
    reply: object;
  };
  /**
   * The full list of vases comes from here. Later vase replies carry a single stickFlower, which
   * the receiver has to put into this list itself, and they do not repeat the bonus.
   */
  [NetHttpApi.GARDEN_V2_GET_STICK_FLOWER_DATA]: {
    request: Nothing;
    reply: { stickFlowers: VaseRecord[]; itemAttr47StickFlowerOrderBonus: number };
  };
  [NetHttpApi.GARDEN_V2_STICK_FLOWER]: {
    request: { ordorderUniqueId: number; furnitureId: number; furnitureLv: number };
    reply: { stickFlower: VaseRecord; staffSkillRewardList?: StaffSkillReward[] };
  };
  [NetHttpApi.GARDEN_V2_STICK_FLOWER_REWARD]: {
    request: { ordorderUniqueId: number };
    reply: { stickFlower: VaseRecord };
  };
  [NetHttpApi.GARDEN_V2_REFRESH_STICK_FLOWER_ORDER]: {
    request: { ordorderUniqueId: number; costType: number };
    reply: { stickFlower: VaseRecord };
  };
  /**
   * The tag is part of the reply as well as the request. The seed, speed-up and collect replies
   * return the room without it.
   */
  [NetHttpApi.GARDEN_V2_GET_CULTIVATION_ROOM_INFO]: {
    request: { tag: number };
    reply: { tag: number; cultivationRoomInfo: GrowingRoomRecord };
  };
  [NetHttpApi.GARDEN_V2_CULTIVATION_FLOWER_SEED]: {
    request: { flowerSeedId: number };
    reply: { cultivationRoomInfo: GrowingRoomRecord };
  };
  [NetHttpApi.GARDEN_V2_SPEED_UP_CULTIVATION_FLOWER]: {
    request: { costType: number };
    reply: { cultivationRoomInfo: GrowingRoomRecord };
  };
  [NetHttpApi.GARDEN_V2_COLLECT_FLOWER_SEED]: { request: Nothing; reply: { cultivationRoomInfo: GrowingRoomRecord } };
  /**
   * Picks the vase by index, whereas the other calls that change a vase go by ordorderUniqueId.
   */
  [NetHttpApi.GARDEN_V2_PREORDER_STICK_FLOWER_VASE]: { request: { index: number }; reply: { stickFlower: VaseRecord } };
  [NetHttpApi.GARDEN_V2_GET_COURT_ORDERDATA]: { request: Nothing; reply: { courtOrderBaseInfo: Court } };
  /**
   * Replies with the one order and the current favorability, not with a whole Court, so the rest
   * of the Court must be kept from the earlier reply.
   */
  [NetHttpApi.GARDEN_V2_COMMIT_COURT_ORDER]: {
    request: { orderUniqueId: number };
    reply: { curFavorability: number; order: CourtOrderRecord };
  };
  [NetHttpApi.GARDEN_V2_DRAW_FAVORABILITY_REWARD]: { request: Nothing; reply: { rewardStageListOfDrawn: number[] } };
}
