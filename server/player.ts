import type {
  DinerRecord,
  Dish,
  Drop,
  Employee,
  Piece,
  Program,
  Reward,
  RewardChangeInfo,
  Task,
} from '@/game/common/records';
import type { Counts } from './rules/tally';

/** Something that refills with time: how much there is, and when the running period began. */
export type Stamina = { stamina: number; since: number };

/** Where something waited that the player did not take in time. */
export type LeftFrom = 'event' | 'card';

export type Resume = { isHired: boolean; isEverHired: boolean; baseInfo: Employee };

export type OwnPet = {
  petId: number;
  name: string;
  level: number;
  exp: number;
  skin: number;
  freeRenames: number;
  paidRenames: number;
  feedAt: number;
  strokeAt: number;
  findAt: number;
};

export type Plot = { flowerId: number; bloomAt: number };
export type OwnLand = { level: number; isOpen: boolean; plots: Plot[] };
export type OwnVase = { isUnlock: boolean; cfgId: number; orderUniqueId: number; customerId: number; status: 0 | 2 };
export type PhoneOrder = { orderUniqueId: number; cfgId: number; customerId: number; endsAt: number };

export type OwnGarden = {
  landIndex: number;
  lands: OwnLand[];
  vases: OwnVase[];
  flowers: number[];
  cultivable: number[];
  houseLevel: number;
  level: number;
  growing: { flowerId: number; readyAt: number; videoAt: number };
  phoneOrders: PhoneOrder[];
  court: {
    favour: number;
    level: number;
    drawn: number[];
    date: number;
    orders: { orderId: number; orderUniqueId: number; status: 0 | 1 }[];
  };
  nextOrder: number;
};

export type Prop = { id: number; index: number; time: number };

/** What something bought has changed, and who of the staff has come with it, by unique id. */
export type Delivery = { brought: RewardChangeInfo; newcomers?: number[] };

/** An order for real money. `brought` is there once it has been delivered. */
export type ShopOrder = Partial<Delivery> & {
  orderId: string;
  type: number;
  goods: number;
  rechargeId: number;
  /** When it was made. */
  time: number;
  isPaid: boolean;
  /** The platform has said that nobody will pay. */
  isCalledOff?: boolean;
};

export type OwnEvent = {
  season: number;
  counts: Counts;
  /** What the player had done in all when the season began. */
  before: Counts;
  run: { start: number; wave: number; shell: number } | null;
  /** The season before, as it was left. */
  aside?: OwnEvent;
  /** What the bag held of a season that was put aside. */
  items?: Counts;
};

/**
 * Everything that is known of one player: one document on disk. Times are whole seconds since 1970. Name a new time for which
 * players wait in `upkeep.ts`, too, which sets it right after the clock was wrong.
 */
export interface Player {
  roleId: number;
  /** Login platform and user, for example "visitor:2Anna". */
  account: string;
  session: string;
  /** The session that the latest enter ended. */
  formerSession: string;
  registerTime: number;
  /** The last enter, heartbeat or sale. */
  seen: number;
  /** For how long guests may have had seats, in seconds of all seats together, whose dishes have not been reported yet. */
  seatTime: number;

  /** The days that `today` (from 03:00) and `sinceMidnight` belong to. */
  day: number;
  date: number;
  today: Counts;
  sinceMidnight: Counts;
  ever: Counts;

  level: number;
  scores: { environmentScore: number; serviceScore: number; tasteScore: number };
  bag: Record<number, number>;
  furniture: Piece[];
  mainTask: Task;
  offline: { revenue: number; time: number };
  guideStep: number;
  guideRecords: { key: string; value: number }[];

  employees: Employee[];
  nextEmployee: number;
  /** Skins of staff that the player does not have yet. */
  skinsWaiting: number[];
  headHunter: { level: number; exp: number };
  resumes: Resume[];

  dishes: Dish[];
  studyScore: number;
  /** Dish set → index of the last reward drawn. */
  dishSets: Record<number, number>;
  inspiration: { level: number; exp: number; fillingSince: number };

  diners: DinerRecord[];
  clientCustomData: string;
  favourOffer: number;
  solicit: { level: number; exp: number; readyAt: number };
  buffs: { id: number; startTime: number; duration: number }[];
  drops: Drop[];
  nextDrop: number;
  richGuestAt: number;
  /** Special visitor → when he last gave something. */
  visits: Record<number, number>;

  travel: { arrival: number; destination: number; rewards: Reward[] } | null;
  collectibles: { collectionId: number; level: number; quality: number }[];
  /** Postcards and souvenirs, with the time at which they were found. */
  cards: { id: number; getTime: number }[];
  /** Kind of ladder → id of the last `AccumulatedRewards` step drawn. */
  ladders: Record<number, number>;

  sign: { week: number; days: number; lastDay: number; states: (0 | 1 | 2)[] };
  /** `affix`: of a mail to this player alone. `from`: where it was left, in an event if not told. */
  mails: { id: number; read: boolean; taken: boolean; sent: number; affix?: Reward[]; from?: LeftFrom }[];
  letters: { id: number; readStatus: 0 | 1 | 2; getTime: number }[];
  letterDay: number;
  letterIsNew: boolean;
  stories: { storyId: number; storyStatus: 0 | 1; boxStatus: 0 | 1 }[];
  noticesSeen: number[];
  redeemed: string[];
  sharesTaken: number[];

  research: Stamina & { board: { id: number; status: number }[]; collected: Counts };
  merge: Stamina & {
    props: (Prop | null)[];
    /** Props that found no free cell. */
    waiting: number[];
    tasks: number[];
    collected: Counts;
    chest: number;
    /** How many gems may still drop, in points of stamina. */
    luck: number;
  };
  blindBox: { pool: { id: number; status: 0 | 1 }[]; draws: number };

  pets: OwnPet[];
  petSkins: number[];
  garden: OwnGarden;
  stage: {
    programs: Program[];
    /** The day whose theme the player has seen, and to which the shows belong. */
    themeDay: number;
    start: number;
    shows: { id: number; actorUniqueId: number; programId: number; showTime: number; extra: boolean }[];
  };

  shop: {
    /** `dueSince`: number of the first day whose reward has not been given. */
    cards: Record<number, { expireTime: number; dueSince: number }>;
    /** What the goods page and the travel shop offer now → how often it was bought since. */
    goods: Record<number, number>;
    travelGoods: Record<number, number>;
    wardrobe: number[];
    /** Level at which each token shop was last looked at, for its list of new goods. */
    seenLevel: Record<number, number>;
    timedGifts: { id: number; buyNum: number; endTime: number; lastOpenGiftTime: number; triggerTime: number }[];
    loginGifts: Record<number, { days: (0 | 1 | 2)[]; FirstBuyTime: number }>;
    orders: ShopOrder[];
    /** What was bought last without real money. */
    lastPurchase?: Delivery & { time: number };
    gemPasses: number[];
    /** Yuan, while the rebate lasted. */
    paid: number;
  };
  /** Event → what happened in its running season. */
  events: Record<number, OwnEvent>;
}
