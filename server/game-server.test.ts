import { it } from 'vitest';
import { GameServer } from './game-server';

it('enters', async () => {
  const server = new GameServer();
  const ask = async (path: string, body: object, headers = {}) =>
    JSON.parse((await server.answer({ path, headers, body: JSON.stringify(body) })).text);
  const { token } = await ask('/game/login', { third_plat: 'visitor', third_token: '2a' });
  const enter = await ask('/game/enter', { token });
  console.log(JSON.stringify(enter).slice(0, 3000));
  const h = { 'Game-RoleId': String(enter.roleId), 'Game-Session': enter.session };
  for (const [p, b] of [
    ['/user/getGuideRec', {}],
    ['/shop/sync', { shopType: 0, isOpenPage: false }],
    ['/travel/getInfo', {}],
    ['/adTask/getToday', {}],
    ['/sign/info', {}],
    ['/new_customer/getUpgradeMultiRewardSeqData', {}],
    ['/share/getInfo', { type: 2 }],
    ['/chefs_selection/getPageData', {}],
    ['/plot/getInfo', { id: 0, type: 0 }],
    ['/new_customer/getSolicitCustomersPage', {}],
    ['/user/getNotice', { language: 'en' }],
    ['/buff/list', {}],
    ['/game/heartbeat', {}],
    ['/furniture/OfPurchase', { furnitureList: [{ id: 13, level: 1, inUse: true, unlock: true }] }],
    ['/task/reward', { taskId: 1 }],
    [
      '/cookbook/sellV2',
      {
        cookbookList: [{ cookbookId: 56, customerId: 20, customerUniqueId: '5', chefUniqueId: 1, cashierUniqueId: -1 }],
      },
    ],
  ] as const)
    console.log(p, JSON.stringify(await ask(p, b, h)).slice(0, 600));
});
