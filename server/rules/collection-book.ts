/*
 * Keeps the reward ladders of the collection book and the collectibles that players activate and
 * upgrade. Each ladder stores just the ID of the last step claimed; progress is counted afresh
 * from the player's possessions whenever it is needed. A claim finds the next step, checks that it
 * is the one asked for and that the count reaches it, then moves the stored ID on. Collectibles
 * follow a table of levels row by row.
 */
import { AccumulativeRewardType, ItemType } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { oneOf, whole } from '../shapes';
import type { Turn } from '../turn';

/**
 * These two are compared with `Page` in the Illustrated table.
 */
const SOUVENIRS = 1;
const POSTCARDS = 2;

/** The six ladders of the collection book in the order of their wire codes, and what each counts. */
const LADDERS: { type: AccumulativeRewardType; count: (turn: Turn) => number }[] = [
  { type: AccumulativeRewardType.SOUVENIR, count: (turn) => cards(turn, SOUVENIRS).length },
  { type: AccumulativeRewardType.POSTCARD, count: (turn) => cards(turn, POSTCARDS).length },
  { type: AccumulativeRewardType.COOKBOOK, count: ({ player }) => player.dishes.length },
  { type: AccumulativeRewardType.TREASURE, count: treasures },
  { type: AccumulativeRewardType.FLOWER, count: ({ player }) => player.garden.flowers.length },
  {
    type: AccumulativeRewardType.PROGRAM,
    // A program at level 1 adds nothing, as only upgrades count: levels 3 and 2 make 2 + 1 = 3.
    count: ({ player }) => player.stage.programs.reduce((sum, { level }) => sum + level - 1, 0),
  },
];

export const collectionRoutes: Routes = {
  '/illustration/getInfo': ask({}, (turn) => {
    // The names are matched by position, so they must stay in the order of `LADDERS`.
    const [
      souvenirRewardIdx = 0,
      cardRewardIdx = 0,
      cookRewardIdx = 0,
      treasureRewardIdx = 0,
      flowerRewardIdx = 0,
      programRewardIdx = 0,
    ] = LADDERS.map(({ type }) => turn.player.ladders[type] ?? 0);
    return {
      souvenirRewardIdx,
      cardRewardIdx,
      cookRewardIdx,
      treasureRewardIdx,
      flowerRewardIdx,
      programRewardIdx,
      souvenirList: cards(turn, SOUVENIRS),
      cardList: cards(turn, POSTCARDS),
    };
  }),

  '/illustration/reward': act({ idx: whole, type: oneOf(0, 1, 2, 3, 4, 5) }, (turn, { idx, type }) => {
    // `type` from the request is a position in `LADDERS`, while `ladder.type` is the key under
    // which progress is stored.
    const ladder = LADDERS[type]!;
    const next = nextStep(turn, ladder.type) ?? refuse(Code.CLAIMED);
    // Steps are claimed one by one. Repeating a request fails here, because the next step has
    // moved past `idx`, or above with CLAIMED if that was the last.
    demand(next.ID === idx, Code.ORDER);
    demand(ladder.count(turn) >= next.Num, Code.GOAL);
    turn.player.ladders[ladder.type] = idx;
    turn.give(...(next.Reward[0] ?? refuse()));
    return { type, idx, rewardItems: turn.rewards };
  }),

  '/collection/getInfos': ask({}, ({ player }) => ({ collectionList: player.collectibles })),

  '/collection/activate': act({ collectionId: whole }, (turn, { collectionId }) => {
    const { ItemId } = turn.row('Collection', collectionId);
    const { collectibles } = turn.player;
    demand(!collectibles.some((owned) => owned.collectionId === collectionId), Code.CLAIMED);
    // The item has to be held but is not used up.
    demand(turn.held(ItemId) > 0, Code.ITEMS);
    const collectionItem = { collectionId, level: 1, quality: turn.row('Item', ItemId).Quality };
    collectibles.push(collectionItem);
    return { collectionItem };
  }),

  '/collection/upgrade': act({ collectionId: whole }, (turn, { collectionId }) => {
    const owned = turn.player.collectibles.find((entry) => entry.collectionId === collectionId) ?? refuse();
    const rows = turn.tables.list('CollectionLevel').filter(({ ID }) => ID === collectionId);
    const place = rows.findIndex(({ Quali, Level }) => Quali === owned.quality && Level === owned.level);
    // The following row may raise the quality instead of the level: after quality 1, level 2 can
    // come quality 2, level 1. The table must therefore list the rows of a collectible in order of
    // progress.
    const next = rows[place + 1] ?? refuse(Code.TOP_LEVEL);
    // The price of a step stands in the row being left, not in the one reached.
    for (const [item, nums] of rows[place]!.UpgradeCost) turn.take(item, nums);
    Object.assign(owned, { level: next.Level, quality: next.Quali });
    return { collectionItem: owned };
  }),

  '/illustration/open': unused,
};

/** Whether the next step of some ladder of these kinds can be claimed. */
export function isLadderDue(turn: Turn, ...types: AccumulativeRewardType[]): boolean {
  return LADDERS.filter(({ type }) => types.includes(type)).some(({ type, count }) => {
    const next = nextStep(turn, type);
    return next !== undefined && count(turn) >= next.Num;
  });
}

function nextStep({ player, tables }: Turn, type: AccumulativeRewardType) {
  // Takes the first match in table order, so the rows of a type must come with rising IDs, or
  // steps would be skipped.
  return tables.list('AccumulatedRewards').find(({ Type, ID }) => Type === type && ID > (player.ladders[type] ?? 0));
}

function cards({ player, tables }: Turn, page: number) {
  return player.cards
    .filter(({ id }) => tables.get('Illustrated', id)?.Page === page)
    .map(({ id, getTime }) => ({ id, status: 0, getTime }));
}

/**
 * Counts kinds, not pieces: five of one treasure make 1.
 */
function treasures({ player, tables }: Turn) {
  const held = Object.entries(player.bag).filter(([, nums]) => nums > 0);
  return held.filter(([id]) => tables.get('Item', Number(id))?.Type === ItemType.TREASURE).length;
}
