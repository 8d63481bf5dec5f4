/*
 * Builds the path and body pairs for the garden, its orders, its shop and the pets. The shapes
 * have their counterparts in GardenApi, and request joins path and body without sending them.
 * Calls with no input pass the path alone and get an empty body. Arguments are not checked for
 * range or emptiness, so a caller must do that first.
 */
import type { PlotAddress } from '@/game/common/records';
import { NetHttpApi } from '@/game/common/vocabulary';
import { request } from './request';

/** Garden and pets. */
export const gardenRequests = {
  // Called without an argument it gives { tag: 1 }. reqGardenV2GetCultivationRoomInfoReq has no
  // such default and needs its tag from the caller.
  reqGetGardenInfo: (tag = 1) => request(NetHttpApi.GET_GARDEN_INFO, { tag }),
  // With no operator given, 0 goes into the body, and request keeps it because it is not
  // undefined. Planting flower 7 thus gives flowerId 7, the plots and operatorUniqueId 0.
  reqGardenPlant: (flowerId: number, landPlotIdInfos: PlotAddress[], operatorUniqueId = 0) =>
    request(NetHttpApi.GARDEN_PLANT, { flowerId, landPlotIdInfos, operatorUniqueId }),
  // Takes no operator, unlike planting and harvesting; the amounts travel inside the list, one for
  // each plot.
  reqGardenWatering: (itemId: number, accelerateList: { landPlotIdInfo: PlotAddress; costItemNum: number }[]) =>
    request(NetHttpApi.GARDEN_WATERING, { itemId, accelerateList }),
  reqGardenHarvest: (landPlotIdInfos: PlotAddress[], operatorUniqueId = 0) =>
    request(NetHttpApi.GARDEN_HARVEST, { landPlotIdInfos, operatorUniqueId }),
  // Expects a list even for one land, so land 3 is passed as [3].
  reqGardenFarmland: (landIds: number[]) => request(NetHttpApi.GARDEN_GET_LAND, { landIds }),
  reqGardenUnlockFarmland: (buyLandIndex: number) => request(NetHttpApi.GARDEN_UNLOCK_LAND, { buyLandIndex }),
  reqGardenUnlock: (costType: number) => request(NetHttpApi.GARDEN_UNLOCK, { costType }),
  reqGetGardenUnlockInfoReq: () => request(NetHttpApi.GARDENGET_UNLOCK_INFO),
  reqGardenPhoneOrderList: () => request(NetHttpApi.GARDEN_V2_GET_PHONE_ORDER_LIST),
  reqSubmitPhoneOrder: (orderUniqueId: number) => request(NetHttpApi.GARDEN_V2_SUBMIT_PHONE_ORDER, { orderUniqueId }),
  reqFreshPhoneOrder: (costType: number) => request(NetHttpApi.GARDEN_V2_REFRESH_PHONE_ORDER, { costType }),
  reqGetGardenFlowerData: () => request(NetHttpApi.GARDEN_V2_GET_STICK_FLOWER_DATA),
  // Three numbers in a row, so a swapped order compiles; it must be order, furniture, level.
  reqGardenFlower: (ordorderUniqueId: number, furnitureId: number, furnitureLv: number) =>
    request(NetHttpApi.GARDEN_V2_STICK_FLOWER, { ordorderUniqueId, furnitureId, furnitureLv }),
  // The key ordorderUniqueId comes from the parameter's name by shorthand. Phone and court orders
  // use orderUniqueId instead, so the two names are not interchangeable.
  reqGardenFlowerReward: (ordorderUniqueId: number) =>
    request(NetHttpApi.GARDEN_V2_STICK_FLOWER_REWARD, { ordorderUniqueId }),
  reqRefreshGardenFlowerOrder: (ordorderUniqueId: number, costType: number) =>
    request(NetHttpApi.GARDEN_V2_REFRESH_STICK_FLOWER_ORDER, { ordorderUniqueId, costType }),
  reqGardenV2PreorderStickFlowerVase: (index: number) =>
    request(NetHttpApi.GARDEN_V2_PREORDER_STICK_FLOWER_VASE, { index }),
  reqGardenV2GetCourtOrderDataReq: () => request(NetHttpApi.GARDEN_V2_GET_COURT_ORDERDATA),
  reqGardenV2CommitCourtOrderReq: (orderUniqueId: number) =>
    request(NetHttpApi.GARDEN_V2_COMMIT_COURT_ORDER, { orderUniqueId }),
  reqGardenV2DrawFavorabilityRewardReq: () => request(NetHttpApi.GARDEN_V2_DRAW_FAVORABILITY_REWARD),
  reqGardenV2GetCultivationRoomInfoReq: (tag: number) =>
    request(NetHttpApi.GARDEN_V2_GET_CULTIVATION_ROOM_INFO, { tag }),
  reqGardenV2CultivateFlowerSeedReq: (flowerSeedId: number) =>
    request(NetHttpApi.GARDEN_V2_CULTIVATION_FLOWER_SEED, { flowerSeedId }),
  reqGardenV2SpeedUpCultivateFlowerReq: (costType: number) =>
    request(NetHttpApi.GARDEN_V2_SPEED_UP_CULTIVATION_FLOWER, { costType }),
  reqGardenV2CollectFlowerSeedReq: () => request(NetHttpApi.GARDEN_V2_COLLECT_FLOWER_SEED),
  // Raises the house and is answered with gardenHouseLevel. reqGardenPlantUpgrade is the separate
  // upgrade answered with horticultureLevel.
  reqUpgradeGardenHouse: () => request(NetHttpApi.GARDEN_V2_UPGRADE_GARDEN_HOUSE),
  // Several flowers can be sold in one request, each with its own number. An empty list is not
  // filtered out and would stay in the body as [].
  reqSellFlower: (sellFlowers: { flowerId: number; sellNum: number }[]) =>
    request(NetHttpApi.GARDEN_V2_SELL_FLOWER, { sellFlowers }),
  reqGardenPlantUpgrade: () => request(NetHttpApi.GARDEN_V2_UPGRADE_GARDEN),
  reqGardenShopInfo: () => request(NetHttpApi.GARDEN_SHOP_INFO),
  reqGardenShopBuy: (id: number) => request(NetHttpApi.GARDEN_SHOP_BUY, { id }),
  reqGardenShopGetGift: (costType: number) => request(NetHttpApi.GARDEN_SHOP_GET_GIFT, { costType }),
  reqGardenWishPool: () => request(NetHttpApi.GARDEN_WISH_POOL),
  reqGardenWishReward: (cfgId: number) => request(NetHttpApi.GARDEN_WISH_REWARD, { cfgId }),
  reqFindPet: (petId: number, costType: number) => request(NetHttpApi.FIND_PET, { petId, costType }),
  reqStrokePet: (petId: number, costType: number) => request(NetHttpApi.STROKE_PET, { petId, costType }),
  // The food stays nested under its own key and is the caller's object, not a copy.
  reqFeedingPet: (petId: number, food: { id: number; nums: number; type: number }) =>
    request(NetHttpApi.FEEDING_PET, { petId, food }),
  // isFree is in the body either way, as false is not dropped.
  reqAlertPetName: (petId: number, name: string, isFree: boolean) =>
    request(NetHttpApi.ALERT_PET_NAME, { petId, name, isFree }),
  reqUsePetSkin: (petId: number, skinId: number) => request(NetHttpApi.USE_PET_SKIN, { petId, skinId }),
  reqGetPets: () => request(NetHttpApi.GET_PETS),
  reqGetPetFurniture: () => request(NetHttpApi.GET_PET_FURNITURE),
};
