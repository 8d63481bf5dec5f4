/*
 * Fills player.introductions with one function per kind of thing a reply can bring, as a side
 * effect of being imported. Each takes the reply's change record, looks the entries up in the
 * models or tables, and returns the windows to queue, in the order they are to open. An empty list
 * means there is nothing to show, so missing parts of the record are read as empty. Ids that the
 * dish, program or diner model does not know are skipped.
 */
import { GameSystem } from '@/framework/game-system';
import { type QueuedWindow, queued } from '@/framework/ui/ui-manager';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import type { Employee } from '@/game/common/records';
import { RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import { getRewards } from '@/game/items/reward-record';
import { CollectibleModel } from '@/models/collectibles/collectible-model';
import { CollectibleUtility } from '@/models/collectibles/collectible-utility';
import { DinerModel } from '@/models/diners/diner-model';
import { DishModel } from '@/models/dishes/dish-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { SecretGardenUtility } from '@/models/garden/planting/secret-garden-utility';
import { PetModel } from '@/models/pets/pet-model';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from '@/models/stage/perform-model';
import { keepPromise, welcome } from './staff-posts';
import { PromptType, type UIPromptOptions } from './ui-prompt-options';

/*
 * The windows that open when a reply has brought something for the first time. The models know it by then.
 */

player.introductions.refunds = ({ refunds = [] }) => {
  // The amounts are added into a single notice: [3, 2] announces 5. No refunds, or a sum of 0,
  // open no window.
  const vouchers = refunds.reduce((sum, nums) => sum + nums, 0);
  const notice: UIPromptOptions = { content: I18n.t('KEY_REFUND', vouchers), promptType: PromptType.NOTICE };
  return vouchers ? [queued(UIName.PROMPT, notice)] : [];
};

/** What stands in the yard may be finer: then the player would look there for the new piece in vain. */
player.introductions.furniture = (info) => {
  const yard = Zorv.modelManager.getModel(FurnitureModel);
  const pieces = getRewards(info).filter(({ rewardType }) => rewardType === RewardsTypeItem.FURNITURE);
  const notice: UIPromptOptions = { content: I18n.t('KEY_FURNITURE_WAITS'), promptType: PromptType.NOTICE };
  // One notice is enough for any number of pieces, as soon as one of them is not in use. Without a
  // furniture model nothing counts as in use, so the notice appears.
  return pieces.some(({ id, nums }) => !yard?.inUse(id, nums)) ? [queued(UIName.PROMPT, notice)] : [];
};

// The promises come last, after every employee in the reply has been introduced, and are looked at
// even when the reply brings no employee.
player.introductions.staff = ({ employeeInfoList = [] }) => [
  ...employeeInfoList.flatMap(introduceEmployee),
  ...keepPromise(),
];

player.introductions.dishes = ({ cookbookInfos = [] }) =>
  cookbookInfos
    .map(({ id }) => GameSystem.get(DishModel).getDishById(id))
    .filter((dish) => dish !== undefined)
    .map((dish) => queued(UIName.RESEARCH_FINISH, dish));

// Flowers that can now be grown go before those that have finished growing, whatever their order
// in the reply.
player.introductions.flowers = ({ otherRewardChangeInfo }) => {
  const { gardenFlowerIdsOfCultivable = [], gardenFlowerIds = [] } = otherRewardChangeInfo ?? {};
  return [
    ...gardenFlowerIdsOfCultivable.map((id) => queued(UIName.GARDEN_NEW_FLOWER, flowerOf(id))),
    ...gardenFlowerIds.map((id) => queued(UIName.GARDEN_GROWFINISHED, flowerOf(id))),
  ];
};

player.introductions.programs = ({ otherRewardChangeInfo }) =>
  (otherRewardChangeInfo?.showProgramList ?? [])
    .map(({ programId }) => GameSystem.get(PerformModel).getProgramById(programId))
    .filter((program) => program !== undefined)
    .filter(({ isNew }) => isNew)
    .map((program) => queued(UIName.PERFORM_PROGRAM_UPGRADE_UP, program, true));

// Each diner's talk follows directly on its own window, so with two new diners the second waits
// until the first has spoken.
player.introductions.diners = ({ otherRewardChangeInfo }) =>
  (otherRewardChangeInfo?.customerList ?? [])
    .map(({ id }) => GameSystem.get(DinerModel).getDinerById(id))
    .filter((diner) => diner !== undefined)
    .filter(({ isNew }) => isNew)
    .flatMap((diner) => [queued(UIName.NEW_DINER, diner), ...firstTalk(diner.baseCfg.Meet_Talk)]);

// A pet can come in a reply for other reasons, such as a changed skin, so the model decides
// whether it is new; an unknown pet counts as not new. The window gets the id, not the pet.
player.introductions.pets = ({ otherRewardChangeInfo }) =>
  (otherRewardChangeInfo?.pets ?? [])
    .filter(({ petId }) => Zorv.modelManager.getModel(PetModel)?.getPetById(petId)?.isNew)
    .map(({ petId }) => queued(UIName.PET_SUCCESS, petId));

// Rewards of all sorts pass through here, and those without a row in the Collection table give
// null and are dropped. There is no check for newness: a collectible is shown each time it is
// received until it is active.
player.introductions.collectibles = ({ rewards = [] }) =>
  rewards
    .map(({ id }) => Configs.get('Collection', 'ItemId', id))
    .filter((row) => row !== null && !GameSystem.get(CollectibleModel).isCollectibleActive(row.ID))
    .map((row) => queued(UIName.COLLECTIBLE_NEW, CollectibleUtility.createCollectibleData(row!.ID)));

/**
 * Taken off its class and called as a plain function, so createFlowerData must not depend on
 * `this`.
 */
const flowerOf = SecretGardenUtility.createFlowerData;

/**
 * An id of 0 stands for nothing to say, and no dialog is queued.
 */
function firstTalk(id: number): QueuedWindow[] {
  return id ? [queued(UIName.DIALOG, id)] : [];
}

function introduceEmployee({ uniqueId }: Employee): QueuedWindow[] {
  // Looked up by uniqueId, which tells apart two employees who share the same staffId.
  const staff = GameSystem.get(StaffModel).getStaffByObjectId(uniqueId);
  return staff?.isNew ? [...welcome(staff), ...firstTalk(staff.baseCfg.Meet_Talk)] : [];
}
