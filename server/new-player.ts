import { GuideKey, GuideStepId, ItemId } from '@/game/common/vocabulary';
import type { Player } from './player';
import { createEmployee, join } from './rules/employees';
import { flowersOfLevel } from './rules/flowers';
import { placePiece } from './rules/pieces';
import { meetDiner } from './rules/rewards';
import { config } from './rules/tuning';
import type { TableStore } from './tables';
import { Turn } from './turn';

/** The step at which the opening tutorial is over. */
export const TUTORIAL_DONE = GuideStepId.START_GAME_2;

/** Pieces that stand from the start: [piece, level]. Level 0 is the look of something not bought yet. */
const FIRST_PIECES: [number, number][] = [
  ...[10, 29, 30, 31, 34].map((id): [number, number] => [id, 0]),
  ...[11, 24, 26, 39, 45, 50, 56, 57, 58, 61, 64, 65, 66, 67, 68, 69, 85].map((id): [number, number] => [id, 1]),
];
const FIRST_ITEMS: [ItemId, number][] = [
  [ItemId.COIN, 1200],
  [ItemId.GEM, 100],
  [ItemId.INSPIRATION, 50],
  [ItemId.INSPIRATION_BOTTLE, 1],
  [ItemId.MEAT, 5],
  [ItemId.SEAFOOD, 5],
  [ItemId.GROWING_UP, 10],
  // Enough for the first flower that is bred.
  [ItemId.SOIL_FOR_CULTIVATION, 2],
  [ItemId.ROOTING_POWDER, 1],
];
const FIRST_CHEF = 1001;
const FIRST_WAITER = 1003;
const FIRST_DISH = 56;
/** Enough that the first evenings do not show the same face twice. */
const FIRST_DINERS = [20, 21, 22, 23, 24, 25];
/** A minute at the first table, so that the first guests count whatever the network does. */
const FIRST_SEAT_TIME = 240;
/** Cells of the merge game: five rows of seven. */
const MERGE_CELLS = 35;

type Birth = { tables: TableStore; now: number; random: () => number; hasOpening: boolean };

export function createPlayer(roleId: number, account: string, birth: Birth): Player {
  const player = blankPlayer(roleId, account, birth.now);
  const turn = new Turn(player, birth.tables, birth.now, birth.random);

  for (const [id, level] of FIRST_PIECES) placePiece(turn, id, level);
  for (const [item, nums] of FIRST_ITEMS) player.bag[item] = nums;
  join(turn, createEmployee(turn, FIRST_CHEF, 1));
  for (const diner of FIRST_DINERS) meetDiner(turn, diner);
  player.garden.flowers = flowersOfLevel(turn, 1);
  // Enough for the first rise of the wishing pool, which its lesson ends with.
  player.inspiration.exp = turn.row('InspirationLevel', player.inspiration.level).UpgradeCost2;
  player.resumes = [{ isHired: false, isEverHired: false, baseInfo: createEmployee(turn, FIRST_WAITER, 1) }];

  if (!birth.hasOpening) endOpening(turn);
  return player;
}

/** The truck is repaired, and the player knows how guests are served. The first table is still to be bought. */
export function endOpening(turn: Turn) {
  const { player } = turn;
  for (const [id, level] of config(turn, 'GiftFurnitureLv1').ParamNumArrs) {
    if (!player.furniture.some((piece) => piece.id === id && piece.level >= level!)) placePiece(turn, id!, level!);
  }
  player.guideStep = TUTORIAL_DONE;
  player.guideRecords = [{ key: GuideKey.ORDER, value: GuideStepId.ORDER }];
}

/** A player who owns nothing yet. Documents written by an older version take what they lack from here. */
export function blankPlayer(roleId: number, account: string, now: number): Player {
  return {
    roleId,
    account,
    session: '',
    formerSession: '',
    registerTime: now,
    seen: now,
    seatTime: FIRST_SEAT_TIME,
    day: 0,
    date: 0,
    today: {},
    sinceMidnight: {},
    ever: {},

    level: 1,
    scores: { environmentScore: 0, serviceScore: 0, tasteScore: 0 },
    bag: {},
    furniture: [],
    mainTask: { id: 1, progress: 0, status: 0 },
    offline: { revenue: 0, time: 0 },
    guideStep: 0,
    guideRecords: [],

    employees: [],
    nextEmployee: 1,
    skinsWaiting: [],
    headHunter: { level: 1, exp: 0 },
    resumes: [],

    dishes: [{ id: FIRST_DISH, level: 1, exp: 0, sales: 0, unlockReward: false }],
    studyScore: 0,
    dishSets: {},
    inspiration: { level: 1, exp: 0, fillingSince: now },

    diners: [],
    clientCustomData: '{"notGenerateCount":0}',
    favourOffer: 0,
    solicit: { level: 1, exp: 0, readyAt: 0 },
    buffs: [],
    drops: [],
    nextDrop: 1,
    richGuestAt: now,
    visits: {},

    travel: null,
    collectibles: [],
    cards: [],
    ladders: {},

    sign: { week: 0, days: 0, lastDay: 0, states: [0, 0, 0, 0, 0, 0, 0] },
    mails: [],
    letters: [],
    letterDay: 0,
    letterIsNew: false,
    stories: [],
    noticesSeen: [],
    redeemed: [],
    sharesTaken: [],

    research: { stamina: 0, since: 0, board: [], collected: {} },
    merge: {
      stamina: 0,
      since: 0,
      props: Array(MERGE_CELLS).fill(null),
      waiting: [],
      tasks: [],
      collected: {},
      chest: 0,
      luck: 80,
    },
    blindBox: { pool: [], draws: 0 },

    pets: [],
    petSkins: [],
    garden: {
      landIndex: 1,
      lands: Array.from({ length: 6 }, () => ({
        level: 0,
        isOpen: false,
        plots: Array.from({ length: 4 }, () => ({ flowerId: 0, bloomAt: 0 })),
      })),
      vases: Array.from({ length: 3 }, () => ({
        isUnlock: false,
        cfgId: 0,
        orderUniqueId: 0,
        customerId: 0,
        status: 0,
      })),
      flowers: [],
      cultivable: [],
      houseLevel: 1,
      level: 1,
      growing: { flowerId: 0, readyAt: 0, videoAt: 0 },
      phoneOrders: [],
      court: { favour: 0, level: 1, drawn: [], date: 0, orders: [] },
      nextOrder: 1,
    },
    stage: { programs: [], themeDay: 0, start: 0, shows: [] },
    shop: {
      cards: {},
      goods: {},
      travelGoods: {},
      wardrobe: [],
      seenLevel: {},
      timedGifts: [],
      loginGifts: {},
      orders: [],
      gemPasses: [],
      paid: 0,
    },
    events: {},
  };
}
