// What `npm run look` fills windows with: texts and rows of the game's own tables.
import {
  createObject,
  itemAddress,
  type UIList,
  type UILoader,
  type UIPanel,
  type UIProgressBar,
  type UIText,
} from '@uikit';
import DailyTasks from '../assets/configs_bundle/DailyTasks.json';
import DiamondPass from '../assets/configs_bundle/DiamondPass.json';
import Item from '../assets/configs_bundle/Item.json';
import NewEventGoods from '../assets/configs_bundle/NewEventGoods.json';
import NewEventPass from '../assets/configs_bundle/NewEventPass.json';
import NewEventTasks from '../assets/configs_bundle/NewEventTasks.json';
import ShopGift from '../assets/configs_bundle/ShopGift.json';
import ShopItem from '../assets/configs_bundle/ShopItem.json';
import Sign from '../assets/configs_bundle/Sign.json';
import mails from '../server/texts/mails.json';
import { allTexts } from './all-texts';

type Fill = (view: UIPanel) => void;

/**
 * Languages without an entry, the empty one included, fall back to the Chinese column in `say`.
 */
const columns: Record<string, 'ZH_CN' | 'EN' | 'KR' | 'JP' | 'ZH_TW'> = {
  en: 'EN',
  ko: 'KR',
  ja: 'JP',
  'zh-tw': 'ZH_TW',
};
/**
 * Shared by all samples: `fillSample` sets it before it fills, and `say` and the mails read it
 * while they draw.
 */
let language = '';
const texts = new Map(allTexts.map((row) => [row.Name, row]));
/**
 * A key without a row comes back as it is, so a missing text shows up in the window as its key.
 * Placeholders have one digit and count from 0: for `say('KEY_UI_008', 0, 1)`, {0} becomes 0 and
 * {1} becomes 1. A placeholder without a value would read "undefined".
 */
const say = (key: string, ...values: unknown[]) =>
  (texts.get(key)?.[columns[language] ?? 'ZH_CN'] ?? key).replace(/\{(\d)\}/g, (_, i) => `${values[Number(i)]}`);
/**
 * Despite its type this is undefined for an id without a row. The event pass relies on that to
 * tell skins from items.
 */
const item = (id: number) => Item.find((row) => row.ID === id)!;
const icon = (name: string) => itemAddress('Icons', name);
const itemIcon = (id: number) => icon(item(id).Icon);

/**
 * Fails loudly with the path, as do the helpers for pictures, pages and lists, so a sample that no
 * longer fits its component is noticed instead of leaving a gap.
 */
const write = (view: UIPanel, path: string, text: unknown) => {
  const found = view.child<UIText>(path);
  if (!found) throw new Error(`${view.name} has no text "${path}"`);
  found.text = `${text}`;
};
const picture = (view: UIPanel, path: string, url: string) => {
  const found = view.child<UILoader>(path);
  if (!found) throw new Error(`${view.name} has no picture "${path}"`);
  found.url = url;
};
const page = (view: UIPanel, path: string, value: number) => {
  const found = view.controller(path);
  if (!found) throw new Error(`${view.name} has no controller "${path}"`);
  found.page = value;
};
const bar = (view: UIPanel, path: string, value: number, max: number) => {
  const found = view.child<UIProgressBar>(path)!;
  found.max = max;
  found.value = value;
};
/**
 * `draw` takes the cell first, as the helpers above take their view, while the list's own renderer
 * gets the row first.
 */
function list<T>(
  view: UIPanel,
  path: string,
  rows: readonly T[],
  draw: (cell: UIPanel, row: T, index: number) => void,
) {
  const found = view.child<UIList<T>>(path);
  if (!found) throw new Error(`${view.name} has no list "${path}"`);
  found.renderer = (row, cell, index) => draw(cell, row, index);
  found.items = rows;
}
const counters = (view: UIPanel, values: Record<string, string>) => {
  for (const [name, value] of Object.entries(values)) write(view, `${name}.title`, value);
};
const dot = (view: UIPanel, path: string) => {
  view.child(`${path}.redDot`)!.visible = true;
};

const tasks = (type: number) => DailyTasks.filter((row) => row.TaskType === type);

function taskRow(cell: UIPanel, row: (typeof DailyTasks)[number], index: number) {
  const [kind, id, count] = row.Rewards[0] as [number, number, number];
  // The place in the list decides the state, not the task: the first two rows get 1, the next five
  // 0, and all from the eighth on 2.
  const status = index < 2 ? 1 : index > 6 ? 2 : 0;
  write(cell, 'name', say(row.Name, row.Progress));
  page(cell, 'StateCtrl', status);
  // Only state 0 shows a bar that is partly filled: a goal of 10 stands at 6. A goal of 1 is
  // rounded down to 0.
  bar(cell, 'progress', status ? row.Progress : Math.floor(row.Progress * 0.6), row.Progress);
  page(cell, 'TaskCtrl', row.TaskType === 2 ? 1 : 0);
  write(cell, 'gemPassExp', `x${row.DiamondPassRewards[0]![2]}`);
  picture(cell, 'icon', itemIcon(id));
  // For kind 3 the count in the table is a factor, so 10 is shown as x1320. Other kinds show their
  // count unchanged.
  write(cell, 'lbNums', `x${kind === 3 ? count * 132 : count}`);
}

function eventTasks(view: UIPanel, path: string, first: number) {
  // The underscore keeps the helper `page` within reach, which the rows below call.
  const page_ = view.child<UIPanel>(path)!;
  write(page_, 'lbDate', say('KEY_UI_016', '2027.07.01', '2027.07.31'));
  // Each event has its own hundred of ids, with both ends left out: 100 picks 101 to 199.
  const rows = NewEventTasks.filter((row) => row.ID > first && row.ID < first + 100);
  list(page_, 'list', rows, (cell, row, index) => {
    write(cell, 'name', say(row.Name, row.Progress));
    page(cell, 'StateCtrl', index === 0 ? 1 : index > 4 ? 2 : 0);
    // Rows two to five are half done, so a goal of 5 stands at 2. The first row and those from the
    // sixth on are full, to agree with their states.
    bar(cell, 'progressBar', index === 0 || index > 4 ? row.Progress : Math.floor(row.Progress / 2), row.Progress);
    // Slots in the cell count from 1, so reward 0 goes to `rewards1`. A task may not have more
    // rewards than the cell has slots, or `picture` throws.
    row.Rewards.forEach(([, id, count], i) => {
      picture(cell, `rewards${i + 1}.Icon`, itemIcon(id!));
      write(cell, `rewards${i + 1}.Nums`, count);
    });
  });
}
const event =
  (path: string, first: number): Fill =>
  (view) => {
    counters(view, { compCoin: '860', compGem: '2,350' });
    page(view, 'TabCtrl', 2);
    dot(view, 'btnTask');
    eventTasks(view, path, first);
  };

/** False: there is none for this component. `name`: Package/Component, and after a colon which of several. */
export function fillSample(view: UIPanel, name: string, speaks: string): boolean {
  // Has to come before the fill, which looks up its texts at once.
  language = speaks;
  // A variant after the colon is a key of its own. The plain sample doesn't run before it unless
  // the variant calls it.
  const fill = samples[name];
  fill?.(view);
  return !!fill;
}

/**
 * Filled further by the assignments below, which run as the module loads and so before anybody can
 * call `fillSample`.
 */
const samples: Record<string, Fill> = {
  'UIActivity/MainSummer': event('UISummerTaskPage', 100),
  'UIActivity/MainSakura': event('UISakuraTaskPage', 300),
  'UITask/Main'(view) {
    // The order of ids hands out the states of `taskRow`: tasks 2 and 5 come first and get state
    // 1, task 1 comes eighth and gets state 2.
    list(
      view,
      'DailyList',
      [2, 5, 3, 4, 6, 7, 8, 1].map((id) => tasks(2).find((row) => row.ID === id)!),
      taskRow,
    );
    bar(view, 'expBar', 30, 80);
    write(view, 'lbRefreshTime', '07:42:18');
    dot(view, 'tabDaily');
  },
  'UITask/Main:achievements'(view) {
    // Fills the daily page too, so both tabs have content. The tab is switched afterwards.
    samples['UITask/Main']!(view);
    page(view, 'TabCtrl', 1);
    // Takes every fourth achievement, starting with the second: positions 1, 5, 9 and so on.
    list(
      view,
      'MainList',
      tasks(1).filter((_, i) => i % 4 === 1),
      taskRow,
    );
  },
};

// Mail

const welcome: Record<string, { title: string; text: string }> = mails[0]!.content;
/**
 * The first mail takes its title from the server's own texts, the others from the game's. There is
 * no fallback here for a language that the server's mail lacks, unlike in `say`.
 */
const mailTitle = (index: number) => (index ? say(`KEY_LETTER_TITLE_${index}`) : welcome[language || 'zh']!.title);

samples['UIMail/Main'] = (view) => {
  page(view, 'StateCtrl', 1);
  // The rows are mere numbers, from which everything in a cell is worked out.
  list(view, 'list', [0, 1, 2, 3, 4, 5], (cell, index) => {
    write(cell, 'lbName', mailTitle(index));
    // Newest first, from 2027.01.07 down to 2027.01.02. The digit pasted in allows for no more
    // than seven mails.
    write(cell, 'lbTime', `2027.01.0${7 - index}`);
    cell.child<UIText>('lbLeftTime')!.fill({ time: index ? 7 : 30 });
    page(cell, 'StateCtrl', index > 3 ? 1 : 0);
    page(cell, 'RewardCtrl', index % 3 ? 1 : 0);
  });
};
samples['UIMail/Main:empty'] = (view) => page(view, 'StateCtrl', 0);
samples['UIMail/Details'] = (view) => {
  write(view, 'lbTitle', mailTitle(0));
  write(view, 'lbConent', welcome[language || 'zh']!.text);
  page(view, 'StateCtrl', 1);
  view.child<UIText>('lbLeftTime')!.fill({ time: 30 });
  // The rows are ids of items, and the amounts hang on them: 60 of item 2 and 40 of item 3.
  list(view, 'list', [2, 3], (cell, id) => {
    picture(cell, 'icon', itemIcon(id));
    write(cell, 'lbNums', `${say(item(id).Name)} x${id === 2 ? 60 : 40}`);
    page(cell, 'StateCtrl', 0);
  });
};

// Shop

samples['UIShop/PaiLian'] = (view) => {
  const gift = view.child<UIPanel>('gift')!;
  const row = ShopGift.find(({ ID }) => ID === 422)!;
  // Goes with the id of the row above. Whoever picks another gift has to change both.
  write(gift, 'lbName', say('KEY_GIFT_NAME_422'));
  picture(gift, 'GiftIcon', icon('icon_item_67001'));
  write(gift, 'lbLimit', say('KEY_UI_008', 0, 1));
  write(gift, 'BtnPayment.title', '¥12');
  page(gift, 'PurchaseCtrl', 1);
  list(gift, 'list', row.Rewards as number[][], (cell, [, id, count]) => {
    picture(cell, 'icon', itemIcon(id!));
    write(cell, 'lbNums', `x${count}`);
    // Qualities count from 1, pages of the controller from 0.
    page(cell, 'QualityCtrl', item(id!).Quality - 1);
  });
};

samples['UIShop/NewMain'] = (view) => {
  counters(view, { coins: '128,640', gems: '2,350' });
  page(view, 'TabCtrl', 2);
  list(view, 'typeList', ['02', '05', '04', '_004', '01'], (cell, key, index) => {
    // The underscore marks the one title that isn't among the KEY_SHOPUI_ texts. Its digits are
    // not read.
    write(cell, 'title', say(key[0] === '_' ? 'KEY_UI_004' : `KEY_SHOPUI_${key}`));
    page(cell, 'SelectCtrl', index ? 0 : 1);
    page(cell, 'LockedCtrl', index === 2 ? 1 : 0);
    cell.child('redDot')!.visible = index === 0;
  });
  const place = view.child<UIPanel>('PageGoods')!;
  // The page is a component of its own, made here and fitted to its place. Everything below is
  // therefore written into `goods` and not into `view`.
  const goods = createObject('ui://UIShop/PageGoods')!;
  goods.width = place.width;
  goods.height = place.height;
  place.add(goods);
  write(goods, 'lbLeftTime', '12:46');
  goods.child<UIText>('lbLeftNums')!.fill({ count: 2 });
  goods.child<UIText>('lbFreeTimesToday')!.fill({ num: 1, allnum: 5 });
  page(goods, 'btnRefresh.StateCtrl', 1);
  list(goods, 'list', ShopItem.slice(0, 12), (cell, row, index) => {
    const [id, count] = row.Rewards[0] as [number, number];
    write(cell, 'lbName', say(item(id).Name));
    write(cell, 'lbNums', `x${id === 1 ? 6600 : count}`);
    picture(cell, 'icon', itemIcon(id));
    // The sixth good plays the one that is sold out, whatever its row says. For the others the
    // page follows from `BuyType`: 0 gives 2, 1 and 2 give 0, and 3 gives 1.
    page(cell, 'BuyCtrl', index === 5 ? 4 : [2, 0, 0, 1][row.BuyType]!);
    write(
      cell,
      'btnBuy.title',
      index === 5 ? say('KEY_UI_013') : row.BuyType === 3 ? `(1/${row.DayNumMax})` : row.Price,
    );
    // Type 1 is paid with item 2, and the rest show item 1. Type 3 has a counter instead of a
    // price, so its icon is left alone.
    if (row.BuyType !== 3) picture(cell, 'btnBuy.icon', itemIcon(row.BuyType === 1 ? 2 : 1));
    cell.child('discount')!.visible = !!row.Tag;
    // Tags of type 2 name a text, all others carry a number: 30 becomes -30%.
    if (row.Tag) write(cell, 'discount.title', row.TagType === 2 ? say(row.TagKey) : `-${row.TagDiscount}%`);
    cell.child('redDot')!.visible = !row.BuyType;
  });
};

// Pass and sign-in

samples['UIRestaurant/ZuanshiJiangli'] = (view) => {
  counters(view, { coins: '128,640', gems: '2,350' });
  write(view, 'lbLevel', say('KEY_UI_014', 4));
  bar(view, 'expBar', 35, 65);
  write(view, 'btnBuy.title', '¥12');
  page(view, 'compGemPass.staff.Quality', 2);
  page(view, 'compGemPass.employeeSkin.Quality', 1);
  view.child<UIText>('compGemPass.staff.lbName')!.fill({ name: say('KEY_STAFF_NAME_2') });
  view.child<UIText>('compGemPass.employeeSkin.lbName')!.fill({ name: say('KEY_SKIN_NAME_204') });
  const rows = DiamondPass.filter((row) => row.PassID === 1);
  list(view, 'list', rows, (cell, row, index) => {
    write(cell, 'lbLevel', row.Level);
    // The line leads on to the next level, so the last row has none.
    cell.child('line')!.visible = index < rows.length - 1;
    page(cell, 'RewardCtrl', row.Pass1Rewards.length - 1);
    // The third is undefined at levels with a single paid prize, and the loop passes over it.
    const slots = [row.FreeRewards[0], row.Pass1Rewards[0], row.Pass1Rewards[1]] as (number[] | undefined)[];
    slots.forEach((prize, slot) => {
      if (!prize) return;
      const name = ['freePass', 'moneyPass1', 'moneyPass2'][slot]!;
      const [kind, id, count] = prize as [number, number, number];
      // The kind decides which table the id belongs to: 7 is staff, 2 a skin, and the rest are
      // items. Only kind 1 shows its count below, everything else x1.
      picture(cell, `${name}.icon`, kind === 7 ? icon(`staff_${id}`) : kind === 2 ? icon(`skin_${id}`) : itemIcon(id));
      cell.child<UIText>(`${name}.lbNum`)!.fill({ num: `x${kind === 1 ? count : 1}` });
      // Paid slots stay at 0 throughout. The free one has 2 in the first two rows, 1 in the next
      // two, and 0 after them.
      page(cell, `${name}.StateCtrl`, slot ? 0 : index < 2 ? 2 : index < 4 ? 1 : 0);
    });
  });
};

samples['UIRestaurant/SignIn7Days'] = (view) => {
  list(view, 'list', Sign.slice(0, 7), (cell, row, index) => {
    page(cell, 'StateCtrl', [2, 4, 2, 0, 3, 3, 3][index]!);
    cell.child<UIText>('day')!.fill({ day: index + 1 });
    // One state for the reward and one for the ad's. Days 1 and 3 have 2 for both, day 2 has 1 for
    // both, day 4 has 1 and 0, and later days have 0.
    const states = index < 3 ? (index === 1 ? [1, 1] : [2, 2]) : index === 3 ? [1, 0] : [0, 0];
    // `entries` supplies the index that picks the state for each of the two rewards.
    for (const [i, [name, [id, count]]] of [
      ['reward', row.Rewards],
      ['adsReward', row.AdRewards],
    ].entries() as Iterable<[number, [string, [number, number]]]>) {
      picture(cell, `${name}.icon`, itemIcon(id));
      cell.child<UIText>(`${name}.nums`)!.fill({ nums: id === 1 ? 6600 : count });
      page(cell, `${name}.rewardState`, states[i]!);
    }
    write(cell, 'btnGemGet.nums', 20);
  });
};

// Ranks

samples['UIActivity/RankSummer'] = (view) => {
  const draw = (cell: UIPanel, rank: number) => {
    // Ranks 1 to 3 have pages 0 to 2 of their own, and from 4 on all share page 3. A negative rank
    // would give page 4.
    page(cell, 'RankCtrl', rank < 0 ? 4 : Math.min(3, rank - 1));
    write(cell, 'lbRank', rank);
    // Ranks 1 to 9 become diners 20 to 28, so no face appears twice in the list.
    const id = 19 + rank;
    write(cell, 'lbName', say(`KEY_DINER_NAME_${id}`));
    // Falls steadily with the rank, from 4589 for the first to 662 for rank 18.
    write(cell, 'lbDistance', 4820 - rank * 231);
    picture(cell, 'avatar.head', icon(`diner_${id}`));
  };
  list(view, 'rankList', [1, 2, 3, 4, 5, 6, 7, 8, 9], draw);
  draw(view.child<UIPanel>('compMe')!, 18);
  // Must follow `draw`, which has just put diner 37 there for rank 18.
  write(view, 'compMe.lbName', say('KEY_DINER_NAME_32'));
  picture(view, 'compMe.avatar.head', icon('diner_32'));
};

// Event passes and shops

const eventPass =
  (path: string, instance: number, coin: number): Fill =>
  (view) => {
    counters(view, { compCoin: '860', compGem: '2,350' });
    dot(view, 'btnPass');
    const pass = view.child<UIPanel>(path)!;
    write(pass, 'level', say('KEY_UI_014', 6));
    write(pass, 'lbDate', say('KEY_UI_016', '2027.07.01', '2027.07.31'));
    bar(pass, 'expBar', 400, 1000);
    picture(pass, 'compShow.icon', icon(coin === 2002 ? 'skin_803' : 'skin_103'));
    const rows = NewEventPass.filter((row) => row.EventInstanceID === instance);
    list(pass, 'list', rows, (cell, row, index) => {
      write(cell, 'level', row.Level);
      // Three rows with 2 and three with 1 make six, in keeping with the level 6 written above.
      page(cell, 'StateCtrl', index < 3 ? 2 : index < 6 ? 1 : 0);
      cell.child('line')!.visible = index < rows.length - 1;
      // The paid prize has one more value in front than the free one. Cutting it off lets both be
      // read in the same way.
      for (const [name, prize] of [
        ['freePass', row.FreeRewards[0]],
        ['moneyPass1', row.Pass1Rewards[0]!.slice(1)],
      ] as const) {
        const [, id, count] = prize as [number, number, number];
        // An id that is no item is taken for a skin, here and for the name.
        picture(cell, `${name}.icon`, item(id) ? itemIcon(id) : icon(`skin_${id}`));
        write(cell, `${name}.nums`, `x${count}`);
        write(cell, `${name}.name`, item(id) ? say(item(id).Name) : say(`KEY_SKIN_NAME_${id}`));
        page(cell, `${name}.StateCtrl`, name === 'moneyPass1' ? 0 : index < 3 ? 2 : index < 6 ? 1 : 0);
      }
    });
  };
samples['UIActivity/MainSummer:pass'] = eventPass('UISummerPassPage', 1, 2002);
samples['UIActivity/MainSakura:pass'] = eventPass('UISakuraPassPage', 2, 2018);
samples['UIActivity/MainSakura:shop'] = (view) => {
  counters(view, { compCoin: '860', compGem: '2,350' });
  page(view, 'TabCtrl', 3);
  const shop = view.child<UIPanel>('UISakuraShopPage')!;
  write(shop, 'lbDate', say('KEY_UI_015', '2027.04.10'));
  list(
    shop,
    'list',
    NewEventGoods.filter((row) => row.ID > 300 && row.ID < 400),
    (cell, row, index) => {
      // `Rewards` is a single triple in this table, not a list of them as in the tables of tasks
      // and passes.
      const [kind, id, count] = row.Rewards as [number, number, number];
      write(cell, 'lbName', kind === 2 ? say(`KEY_SKIN_NAME_${id}`) : say(item(id).Name));
      write(cell, 'lbNums', `x${count}`);
      picture(cell, 'icon', kind === 2 ? icon(`skin_${id}`) : itemIcon(id));
      page(cell, 'LimitCtrl', 1);
      write(cell, 'lbLimitNum', say('KEY_BUYUPTO_02', index === 3 ? row.NumMax : 0, row.NumMax));
      // The order of the cases matters: the fourth good counts as sold out whatever its type. Then
      // type 8 gives 5, type 0 gives 2, and any other 0.
      page(cell, 'BuyCtrl', index === 3 ? 4 : row.BuyType === 8 ? 5 : row.BuyType ? 0 : 2);
      write(cell, 'btnBuy.title', index === 3 ? say('KEY_UI_013') : row.Price);
      write(cell, 'btnBuy.paymentTitle', '¥6');
      if (row.BuyType === 7) picture(cell, 'btnBuy.icon', itemIcon(2018));
      cell.child('discount')!.visible = !!row.Tag;
      if (row.Tag) write(cell, 'discount.n1', row.TagType === 2 ? say(row.TagKey) : `-${row.TagDiscount}%`);
      cell.child('redDot')!.visible = !row.BuyType;
    },
  );
};
