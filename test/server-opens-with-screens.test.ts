import { ROUTES } from '@server/all-routes';
import { ownersOf } from '@server/rules/functions';
import { expect, test } from 'vitest';
import { FuncId, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { gates } from '@/ui/main-screen/function-gates';

const sources = import.meta.glob<string>(['/src/{ui,world}/**/*.ts', '!/src/**/*.test.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const files = Object.entries(sources);
const acting = Object.entries(ROUTES).flatMap(([path, { reports }]) => (reports ? [path] : []));

/** Here the window behind has a gate of its own, or its requests are about something that the player has paid for. */
const OPEN_APART = [FuncId.THREE_DAY_GIFT, FuncId.BUSINESS_BOOST, FuncId.DISH_UPGRADE, FuncId.PET_BOX];

/** These are sent from elsewhere, too, or are about something that the player has. The garden's page has a gate of its own. */
const GUARDED_APART = [
  ...['/garden/unlockGarden', '/pets/usePetSkin', '/share/getReward'],
  ...['/shop/getLogin3DayReward', '/shop/getVipCombinationDayReward', '/shop/getVipDayReward', '/task/reward'],
];

type Door = [func: FuncId, window: UIName];

/** What the main screen, links and things in the yard open once a function is. */
function doors(): Door[] {
  const buttons = Object.values(gates).map(({ func, event = func, window }): Door => [event, window]);
  const links = sources['/src/ui/jump-util.ts']!.split('\n').flatMap((line) =>
    doorIn(line, /\[opened\(FuncId\.(\w+)\)/, /UIName\.(\w+)/),
  );
  const things = files.flatMap(([, source]) =>
    doorIn(source, /isUnlockFuncTips(?:Garden)?\(FuncId\.(\w+)/, /window = UIName\.(\w+)/),
  );
  return [...buttons, ...links, ...things];
}

function doorIn(source: string, func: RegExp, window: RegExp): Door[] {
  const [, opens] = source.match(func) ?? [];
  const [, shown] = source.match(window) ?? [];
  return opens && shown ? [[FuncId[opens as keyof typeof FuncId], UIName[shown as keyof typeof UIName]]] : [];
}

/** Acting requests of the folder that registers the window. */
function requestsOf(window: UIName) {
  const key = Object.entries(UIName).find(([, name]) => name === window)![0];
  const [home] = files.find(([file, source]) => file.endsWith('/windows.ts') && source.includes(`[UIName.${key}]: [`))!;
  const folder = home.slice(0, home.lastIndexOf('/') + 1);
  const calls = files.flatMap(([file, source]) =>
    file.startsWith(folder) ? [...source.matchAll(/\.(req\w+)\(/g)] : [],
  );
  return [...new Set(calls.map(([, name]) => pathOf(name!)))].filter((path) => acting.includes(path));
}

function pathOf(name: string): string {
  const send = NetRequest.prototype[name as keyof NetRequest] as unknown as (...args: object[]) => string;
  return send?.call({ post: (path: string) => path }, {}, {}, {}, {});
}

test('whoever adds a request that does something says from when on it is answered', () => {
  expect(acting.filter((path) => !ownersOf(path))).toEqual([]);
});

/** The functions that lead to the windows from which each request is sent. */
function waysToRequests() {
  const ways = new Map<string, FuncId[]>();
  for (const [func, window] of doors()) {
    for (const path of requestsOf(window)) ways.set(path, [...(ways.get(path) ?? []), func]);
  }
  return [...ways];
}

test('what only a function leads to is refused until it opens', () => {
  const unguarded = waysToRequests().filter(([path, ways]) => !ownersOf(path)!.some((func) => ways.includes(func)));
  expect(unguarded.map(([path]) => path).sort()).toEqual(GUARDED_APART);
});

test('the server opens a function together with its window', () => {
  const apart = doors().filter(([func, window]) => {
    const requests = requestsOf(window);
    return requests.length > 0 && !requests.some((path) => ownersOf(path)!.includes(func));
  });
  expect([...new Set(apart.map(([func]) => FuncId[func]))]).toEqual(OPEN_APART.map((func) => FuncId[func]));
  expect(doors().length).toBeGreaterThan(40);
});
