import type { Count } from '@/game/common/records';
import { DAY, dayNumber } from './calendar';
import { blankPlayer } from './new-player';
import type { Player, ShopOrder } from './player';
import { SERVICE_OWED, TASTE_OWED } from './rules/owed-scores';

type Card = Player['shop']['cards'][number];

/**
 * Raises of stored players, each by one version. Whoever changes what a member means adds one at the end; a new member needs none,
 * `blankPlayer` fills it in. Each leaves a player that has it already as it is.
 */
const STEPS: ((player: Player) => void)[] = [
  shortenMergeChains,
  nameAllThatOrdersBrought,
  giveLaterPrizes,
  dateOrders,
  rememberTaste,
  rememberService,
  dateCardRewards,
  renameStatsOfGardeners,
  teachThirdStar,
];

export function writeDocument(player: Player): string {
  return JSON.stringify({ version: STEPS.length, ...player });
}

/** A player stored by this version or any before it. */
export function readDocument(text: string): Player {
  const { version = 0, ...stored } = JSON.parse(text);
  const player = complete(stored, blankPlayer(stored.roleId, stored.account, stored.registerTime));
  for (const step of STEPS.slice(version)) step(player);
  return player;
}

/** Adds what a record lacks, at every level. Lists, and records keyed by id, are empty in a blank player and stay as they are. */
function complete<T extends object>(stored: Partial<T>, blank: T): T {
  for (const name in blank) {
    const value = stored[name];
    if (value === undefined) stored[name] = blank[name];
    else if (isRecord(value) && isRecord(blank[name])) complete(value, blank[name]);
  }
  return stored as T;
}

function isRecord(value: unknown): value is object {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** What grows in the merge game ends at the sixth size now. Larger things come apart; cards that asked for them are dealt anew. */
function shortenMergeChains({ merge }: Player): void {
  const [growing, largest, cards] = [500, 6, 37];
  const parts = (id: number) => {
    const size = id % 100;
    return id < growing && size > largest ? Array<number>(2 ** (size - largest)).fill(id - size + largest) : [id];
  };
  const rest: number[] = [];
  for (const prop of merge.props) {
    if (!prop) continue;
    const [first, ...others] = parts(prop.id);
    prop.id = first!;
    rest.push(...others);
  }
  merge.waiting = [...merge.waiting.flatMap(parts), ...rest];
  merge.tasks = merge.tasks.filter((id) => id <= cards);
}

/** Delivered orders knew only the items that they had brought. */
function nameAllThatOrdersBrought({ shop }: Player): void {
  for (const order of shop.orders as (ShopOrder & { rewards?: Count[] })[]) {
    if (order.rewards) order.brought = { rewards: order.rewards };
    delete order.rewards;
  }
}

/** Orders had no time. A day is enough for none of them to keep the player from buying. */
function dateOrders({ shop, seen }: Player): void {
  for (const order of shop.orders) order.time ??= seen - DAY;
}

/** Gem passes have gained outfits, and the highest rebate a collectible: also for those who had taken these steps before. */
function giveLaterPrizes({ ever, employees, skinsWaiting, bag }: Player): void {
  const outfits = {
    '2101 1 10': 202,
    '2101 1 20': 203,
    '2103 2 10': 10602,
    '2103 2 20': 10603,
    '2104 3 10': 20202,
    '2104 3 20': 20203,
  };
  const owned = employees.flatMap(({ skins, skinsPendingActivation }) => [...skins, ...skinsPendingActivation]);
  for (const [step, outfit] of Object.entries(outfits)) {
    if (!ever[`passDrawn ${step}`] || [...owned, ...skinsWaiting].includes(outfit)) continue;
    const wearer = employees.find(({ staffId }) => staffId === Math.floor(outfit / 100));
    (wearer?.skinsPendingActivation ?? skinsWaiting).push(outfit);
  }
  if (ever['rebate 6']) bag[75021] ||= 1;
}

/** Levels from the sixth on ask for more taste than they did. Whoever had enough for the next one shall still have it. */
function rememberTaste({ level, scores, ever }: Player): void {
  const former = [
    77, 110, 140, 160, 190, 230, 270, 300, 350, 390, 440, 490, 550, 600, 660, 720, 780, 850, 910, 980, 1100, 1100, 1200,
    1300, 1400,
  ];
  if (scores.tasteScore >= former[level - 6]!) ever[TASTE_OWED] = 1;
}

/** The same for service, from the eleventh level on. */
function rememberService({ level, scores, ever }: Player): void {
  const former = [
    920, 1100, 1200, 1400, 1600, 1700, 1900, 2000, 2200, 2300, 2400, 2600, 2700, 2900, 3000, 3100, 3300, 3400, 3600,
    3800,
  ];
  if (scores.serviceScore >= former[level - 11]!) ever[SERVICE_OWED] = 1;
}

/** Cards told when their next reward came and how many days had been missed. A replaced one ran on beside its successor. */
function dateCardRewards({ shop: { cards }, day, seen }: Player): void {
  for (const card of Object.values(cards) as (Card & { nextDayRewardTime?: number; missed?: number })[]) {
    card.dueSince ??= Math.max(day, dayNumber(card.nextDayRewardTime ?? seen)) - (card.missed ?? 0);
    delete card.nextDayRewardTime;
    delete card.missed;
  }
  const replaced = cards[4015];
  if (cards[4016] && replaced && replaced.expireTime > seen)
    Object.assign(replaced, { expireTime: seen, dueSince: day + 1 });
}

/** People in the garden had the stats of waiters and cashiers, whose work they never do. The flower seller listened already. */
function renameStatsOfGardeners({ employees, resumes }: Player): void {
  const gardeners = [201, 202, 1008, 1009, 1010, 1011];
  const [ordering, cleaning, listening, courtesy] = [9, 10, 17, 18] as const;
  for (const { staffId, attributes } of [...employees, ...resumes.map(({ baseInfo }) => baseInfo)]) {
    if (!gardeners.includes(staffId)) continue;
    const isListening = attributes.some(({ id }) => id === listening);
    for (const stat of attributes) {
      if (stat.id === ordering) stat.id = isListening ? courtesy : listening;
      else if (stat.id === cleaning) stat.id = courtesy;
    }
  }
}

/** The third star of plain staff taught nothing. It teaches a point now that came with the fourth: whoever stands between them gets it. */
function teachThirdStar({ employees }: Player): void {
  const [plain, thirdStar, formerGain] = [1, 4, 6];
  for (const employee of employees) {
    const gain = employee.employeeScore - employee.baseEmployeeScore;
    const [stat] = employee.attributes;
    if (!stat || employee.quality !== plain || employee.level !== thirdStar || gain !== formerGain) continue;
    stat.value++;
    employee.employeeScore++;
  }
}
