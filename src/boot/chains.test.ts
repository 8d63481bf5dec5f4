/*
 * Plays the start of the game, from the launch scene to the point where the game scene would open,
 * on simulated platforms and against a `GameServer` in the same process. `launch` puts the scene
 * up, spies write what happens into `steps`, and `at` and `tap` look at the screen and press on
 * it. The tests judge by that list, by the nodes on show or by what is stored. `lies` replaces the
 * server's reply for a path and has to be filled before the request goes out.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { answerRequests, tapOn } from '@engine/testing';
import { Label, TextInput } from '@engine/text';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { HotfixManager } from '@/framework/hotfix-manager';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { ProcedureType } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import '@/game/widgets/msg-box-utility';
import '@/game/widgets/msg-prompt';
import { GameServer } from '@server/game-server';
import { loadTables } from '@server/tables';
import { TapTapChannel } from '@/platform/native/tap-tap-channel';
import { WechatQuickChannel } from '@/platform/native/wechat-quick-channel';
import { GameBootstrap } from './game-bootstrap';
import { LaunchScene } from './launch-scene';
import { LaunchSceneUtility } from './launch-scene-utility';
import { simulatePlatform } from './simulated-platform';

/**
 * Read from disk once for the whole run; the server that uses them is new for each test.
 */
const tables = loadTables();
/**
 * Kept before any launch can put a simulated platform in its place, so that `launch` can go back
 * to it.
 */
const browser = host.platform;
let server: GameServer;
/** Procedures, state lines, requests and calls to the channel, as they come. */
let steps: string[];
/** What the server says instead of the truth. */
let lies: Record<string, object>;

beforeEach(() => {
  // Has to come first: `original` below must be the real method, not the wrapper that the test
  // before has left.
  vi.restoreAllMocks();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:5173' });
  for (const call of ['checkForUpdate', 'login', 'checkLoginStatus', 'getUserInfo'] as const) {
    const original = ChannelManager.prototype[call] as (...args: unknown[]) => unknown;
    // A plain `function`, because the original needs the channel that it was called on. Only the
    // call is noted; the channel still does its work.
    vi.spyOn(ChannelManager.prototype, call).mockImplementation(function (this: ChannelManager, ...args: unknown[]) {
      steps.push(call);
      return original.apply(this, args);
    } as never);
  }
  server = new GameServer({ tables });
  steps = [];
  lies = {};
  host.createRequest = answerRequests(async ({ address, headers, body }) => {
    const path = new URL(address).pathname;
    if (path.startsWith('/game/')) steps.push(path);
    // A lie is still noted as a step, but the server never hears of the request, so no player
    // changes through it.
    if (lies[path]) return { status: 200, text: JSON.stringify(lies[path]) };
    return server.answer({ path, headers, body });
  });
});

/** Starts the game on that platform. It comes to a halt where the game scene would open. */
async function launch(platform: string, refused: string[] = []) {
  freshGame();
  // A test may launch several times, so each launch begins from the real platform and not from the
  // one before.
  host.platform = browser;
  const desk = await simulatePlatform(platform);
  for (const question of refused) desk!.set(question, 'refuse');
  const { procedureManager } = Zorv;
  // Bound before the spy takes its place. Looked up inside the spy, the name would lead back to
  // the spy itself.
  const changeProcedure = procedureManager.changeProcedure.bind(procedureManager);
  vi.spyOn(procedureManager, 'changeProcedure').mockImplementation((type) => {
    steps.push(ProcedureType[type]!);
    // The last procedure is noted but not carried out, which is why successful starts end with
    // LOAD_GAME.
    if (type !== ProcedureType.LOAD_GAME) changeProcedure(type);
  });
  vi.spyOn(LaunchSceneUtility, 'setStateTips').mockImplementation((key) => {
    // Lines that begin with this text about downloads are left out, so the expected lists need not
    // name them.
    if (!key.startsWith('正在下载资源')) steps.push(key);
  });
  const canvas = new Node('Canvas');
  game.scene.add(canvas);
  canvas.attach(LaunchScene);
  await game.run(1);
  return desk;
}

/**
 * Panels hang under the canvas, other things such as the message box may hang on the stage, so
 * both are searched, the canvas first.
 */
const at = (path: string) => game.scene.find(`Canvas/${path}`) ?? game.stage.find(path);

/**
 * The half second afterwards lets the tap's consequences run before the test looks at them.
 */
async function tap(path: string) {
  tapOn(at(path)!);
  await game.run(0.5);
}

const enter = ['getUserInfo', '/game/enter'];
const miniGame = ['checkForUpdate', 'LOGIN', '游戏初始化中...'];

test('each platform has its own way into the game', async () => {
  await launch('browser');
  await tap('UIDevelopmentPanel/BtnLogin');
  expect(steps).toEqual(['INIT', 'LOGIN', '游戏初始化中...', '/game/login', ...enter, 'LOAD_GAME']);

  // `beforeEach` runs once for the whole test, so the list is emptied by hand. The server and its
  // players stay the same for all four launches.
  steps = [];
  await launch('bytedance');
  expect(steps).toEqual(['INIT', '检测更新...', ...miniGame, 'login', '/game/login2', ...enter, 'LOAD_GAME']);

  steps = [];
  await launch('wechat');
  expect(steps).toEqual([
    'INIT',
    '检测更新...',
    ...miniGame,
    '登录中...',
    'login',
    '/game/login2',
    ...enter,
    'LOAD_GAME',
  ]);

  steps = [];
  await launch('ios');
  expect(at('UITapTapPanel/BtnLoginApple')!.active).toBe(true);
  await tap('UITapTapPanel/BtnLogin');
  // The login button has to give way to the start button: here logging in and entering are two
  // separate taps.
  expect(at('UITapTapPanel/BtnLogin')!.active).toBe(false);
  await tap('UITapTapPanel/BtnStartGame');
  const login = ['INIT', '初始化SDK...', 'LOGIN', 'checkLoginStatus', 'login', '/game/login2'];
  expect(steps).toEqual([...login, ...enter, 'LOAD_GAME']);
});

test('an update that cannot be had is told, and the player says when to start again', async () => {
  const { VersionState, CheckUpdateState } = Zorv.hotfixManager;
  vi.spyOn(HotfixManager.prototype, 'checkVersions').mockReturnValue(VersionState.UPDATE_HOTFIX);
  vi.spyOn(HotfixManager.prototype, 'checkUpdateAsync').mockResolvedValue(CheckUpdateState.FAIL);
  const restart = vi.spyOn(game, 'restart').mockImplementation(() => {});
  await launch('android');
  await tap('UITapTapPanel/BtnLogin');
  // Three seconds with the question open show that nothing restarts by itself; only the confirm
  // button may do it.
  await game.run(3);
  expect(restart).not.toHaveBeenCalled();
  await tap('MessageBox/Panel/BtnConfirm');
  await game.run(1);
  expect(restart).toHaveBeenCalledOnce();
});

test('the language that the player types changes the panel at once', async () => {
  await launch('browser');
  const button = () => at('UIDevelopmentPanel/BtnLogin/Title')!.get(Label)!.text;
  at('UIDevelopmentPanel/Language/LangCode')!.get(TextInput)!.text = 'ko';
  await tap('UIDevelopmentPanel/Language/BtnChangeLanguage');
  expect(button()).toBe('게임 시작');

  // Watched only from here on, so the one toast expected below belongs to the refused code. The
  // field falls back to the language in use.
  const say = vi.spyOn(messages, 'toast');
  const input = at('UIDevelopmentPanel/Language/LangCode')!.get(TextInput)!;
  input.text = 'klingon';
  await tap('UIDevelopmentPanel/Language/BtnChangeLanguage');
  expect([input.text, button(), say.mock.calls.length]).toEqual(['ko', '게임 시작', 1]);
});

test.each(['wechat', 'android'])(
  'on %s the first word already is Chinese, whatever the device speaks',
  async (platform) => {
    vi.spyOn(browser, 'language', 'get').mockReturnValue('en-US');
    await launch(platform);
    expect(at('LaunchPanel/Top/BtnFixGame/Title')!.get(Label)!.text).toBe('修复游戏');
  },
);

test('the name that the player goes by is only forgotten when he agrees', async () => {
  await launch('browser');
  host.storage.setItem('username', 'Anna');
  await tap('LaunchPanel/Top/BtnFixGame');
  await tap('MessageBox/Panel/BtnCancel');
  expect(host.storage.getItem('username')).toBe('Anna');
  await tap('LaunchPanel/Top/BtnFixGame');
  await tap('MessageBox/Panel/BtnConfirm');
  expect(host.storage.getItem('username')).toBeNull();
});

test('a question outlives the change of scene, over the panel that stays', async () => {
  await launch('browser');
  host.storage.setItem('username', 'Anna');
  await tap('LaunchPanel/Top/BtnFixGame');
  LaunchSceneUtility.stay();
  // Another scene opens while the question is unanswered. Its confirm button must still be there
  // and still remove the name.
  game.open((await Zorv.resourceManager.loadPrefabSync('resources://Prefabs/Misc/Car'))!);
  await tap('MessageBox/Panel/BtnConfirm');
  expect(host.storage.getItem('username')).toBeNull();
});

test('one piece of work after the other moves the bar, and it never goes back', async () => {
  await launch('browser');
  const shares: number[] = [];
  for (const work of ['检测更新...', '游戏初始化中...', '登录中...', '正在加载游戏资源...']) {
    LaunchSceneUtility.fakeProgress(work);
    // Read at the start of each piece of work, before its two seconds run, so the test compares
    // where the pieces begin.
    shares.push(LaunchSceneUtility.progress.progress);
    await game.run(2);
  }
  // Each start must lie strictly beyond the one before; the first has nothing to compare with. The
  // shares are printed when this fails.
  expect(
    shares.every((share, index) => !index || share > shares[index - 1]!),
    String(shares),
  ).toBe(true);
});

test('a full bar that stays for long says that the signal is slow', async () => {
  await launch('browser');
  LaunchSceneUtility.fullProgress('进入游戏...');
  LaunchSceneUtility.stay();
  // After five seconds the old line still stands, after eleven the hint has replaced it, so the
  // limit lies somewhere between.
  await game.run(5);
  expect(steps.at(-1)).toBe('进入游戏...');
  await game.run(6);
  expect(steps.at(-1)).toBe('KEY_WINDOW_LATE');
});

test('an account of the WeChat app leads into the game, though no platform starts that way yet', async () => {
  // Replaced on the prototype, because the scene object is only made inside `launch`.
  vi.spyOn(LaunchScene.prototype, 'startup').mockImplementation(LaunchScene.prototype.startupWechatQuick);
  ChannelManager.register('android', WechatQuickChannel);
  const desk = await launch('android');
  // `restoreAllMocks` does not undo a registration, and later tests launch android too, so the
  // usual channel is put back by hand.
  ChannelManager.register('android', TapTapChannel);
  host.storage.setItem('HotfixVersion', '1.0.0.2');
  await tap('UIWechatQuickPanel/BtnLogin');
  await tap('UIWechatQuickPanel/BtnStartGame');
  const login = ['INIT', '初始化SDK...', 'LOGIN', 'checkLoginStatus', 'login', '/game/login2'];
  expect(steps).toEqual([...login, ...enter, 'LOAD_GAME']);
  expect(server.players.find('wxandroid:simulated')).toBeDefined();
  // Exactly two uploads are expected, and only the first may speak of a new role.
  expect(desk!.argumentsOf('UploadRoleInfo')).toMatchObject([{ createRole: true }, { createRole: false }]);
});

test('without its tables the game asks for a restart instead of opening', async () => {
  // Every table now claims to have no rows, and the tap must end in a message box before any login
  // request leaves.
  vi.spyOn(Configs, 'getLength').mockReturnValue(0);
  await launch('browser');
  await tap('UIDevelopmentPanel/BtnLogin');
  await game.run(1);
  expect(at('MessageBox')?.running).toBe(true);
  expect(steps).not.toContain('/game/login');
});

test('a start whose first files the network has lost is tried again as soon as there is one', async () => {
  host.platform = browser;
  const restart = vi.spyOn(host, 'restart').mockReturnValue();
  const wait = vi.spyOn(host.clock, 'wait').mockResolvedValue();
  // The first check finds no way to restart, the second does. The expected outcome is two waits
  // and a single restart; the mocked clock lets the waits end at once.
  vi.spyOn(host, 'canRestart').mockResolvedValueOnce(false).mockResolvedValue(true);
  const bootstrap = new GameBootstrap();
  vi.spyOn(bootstrap, 'loadScriptSubpackage').mockResolvedValue(null);
  await bootstrap.start();
  await game.run(0.1);
  expect([wait.mock.calls.length, restart.mock.calls.length]).toEqual([2, 1]);
});

test('who refuses the privacy rules of WeChat can play, and nobody asks who he is', async () => {
  const personal = ['getUserInfo', 'getGameClubData'];
  const asked = async (refused: string[]) => {
    const desk = await launch('wechat', refused);
    expect(steps.at(-1)).toBe('LOAD_GAME');
    // The simulated platform records its questions in order, and only those about the person are
    // kept. The launch without a refusal shows that they are asked otherwise.
    return desk!.calls.map(([question]) => question).filter((question) => personal.includes(question));
  };
  expect(await asked(['requirePrivacyAuthorize'])).toEqual([]);
  expect(await asked([])).toEqual(personal);
});

// A version that differs in its third part, or has only three parts, stops the player at a message
// box; the first one lets him go on to the start button.
test.each([
  ['1.0.0.0', 'UITapTapPanel/BtnStartGame'],
  ['1.0.1.0', 'MessageBox'],
  ['1.0.0', 'MessageBox'],
])('an app that meets the version %s', async (client_version, shown) => {
  lies['/game/login2'] = { code: 0, token: 'token', client_version };
  await launch('android');
  await tap('UITapTapPanel/BtnLogin');
  expect(at(shown)?.running).toBe(true);
});

test('a platform that does not name the player has not logged him in', async () => {
  vi.spyOn(ChannelManager.prototype, 'login').mockImplementation((onOk) => onOk(''));
  await launch('bytedance');
  await game.run(1);
  expect(steps).not.toContain('/game/login2');
  expect(at('MessageBox')?.running).toBe(true);
});

test.each([
  ['browser', 'UIDevelopmentPanel/BtnLogin'],
  ['wechat', 'MessageBox/Panel/BtnConfirm'],
  ['android', 'UITapTapPanel/BtnLogin'],
])('a refused login leaves a way on: %s', async (platform, wayOn) => {
  // The browser logs in by one path and the other platforms by the second, so both are refused.
  lies['/game/login'] = lies['/game/login2'] = { code: 5 };
  await launch(platform);
  // WeChat logs in without a tap, so its way on is the message box. Elsewhere the login button
  // itself has to be back.
  if (platform !== 'wechat') await tap(wayOn);
  await game.run(1);
  expect(steps).toContain(platform === 'browser' ? '/game/login' : '/game/login2');
  expect(at(wayOn)?.running).toBe(true);
});
