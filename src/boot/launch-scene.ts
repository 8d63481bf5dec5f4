/*
 * Takes the game from the launch scene to its first procedure. `start` settles the language, loads
 * the message prefabs and then the panel. Once the panel is in the scene, `startup` looks up the
 * runtime and hands `begin` a table of procedure classes. The tables share the loading step and
 * differ in how they initialise and log in.
 */
import { Component } from '@engine/component';
import { type Host, host } from '@engine/host';
import type { Node } from '@engine/node';
import { prepareSprites } from '@engine/sprite';
import type { ProcedureBase } from '@/framework/procedure-base';
import type { ProcedureManager } from '@/framework/procedure-manager';
import { I18n } from '@/game/common/i18n';
import { ProcedureType } from '@/game/common/vocabulary';
import { LaunchSceneUtility } from './launch-scene-utility';
import { ProcedureDevelopmentInit } from './procedures/procedure-development-init';
import { ProcedureDevelopmentLogin } from './procedures/procedure-development-login';
import { ProcedureDouyinInit } from './procedures/procedure-douyin-init';
import { ProcedureDouyinLogin } from './procedures/procedure-douyin-login';
import { ProcedureDouyinStartGame } from './procedures/procedure-douyin-start-game';
import { ProcedureLoadGame } from './procedures/procedure-load-game';
import { ProcedureStartGame } from './procedures/procedure-start-game';
import { ProcedureTapTapHotfix } from './procedures/procedure-taptap-hotfix';
import { ProcedureTapTapInit } from './procedures/procedure-taptap-init';
import { ProcedureTapTapLogin } from './procedures/procedure-taptap-login';
import { ProcedureWechatInit } from './procedures/procedure-wechat-init';
import { ProcedureWechatLogin } from './procedures/procedure-wechat-login';
import { ProcedureWechatQuickInit } from './procedures/procedure-wechat-quick-init';
import { ProcedureWechatQuickLogin } from './procedures/procedure-wechat-quick-login';
import { startAnew } from './start-anew';

const { INIT, HOTFIX, LOGIN, LOAD_GAME, START_GAME } = ProcedureType;

/** What tells of a slow or lost connection, like the game's texts, cannot wait for it. */
const MESSAGES = [
  'resources://Prompt/MessageBox',
  'common_bundle://Prompt/MsgPrompt',
  'resources://Prefabs/Misc/WaitingForNext',
];

/**
 * Partial, because a platform may lack a step: only some chains have `HOTFIX`. The values are
 * classes, not instances.
 */
type Chain = Partial<Record<ProcedureType, new (context: ProcedureManager) => ProcedureBase>>;

/**
 * Spread first into each chain, so a later entry with the same key wins, as with `START_GAME` for
 * Douyin.
 */
const shared: Chain = { [LOAD_GAME]: ProcedureLoadGame, [START_GAME]: ProcedureStartGame };

/** Shows the launch panel and starts the chain of procedures that suits the platform. */
export class LaunchScene extends Component {
  override async start() {
    if (!I18n.canChoose()) I18n.setLanguage('zh');
    // Not awaited: `LaunchSceneUtility.setStateTips` waits by itself for texts that are still
    // loading.
    void I18n.initialize();
    // Each load catches its own error, so one missing prefab neither stops the others nor keeps
    // the panel from loading.
    await Promise.all(MESSAGES.map((url) => Zorv.resourceManager.loadPrefabSync(url).catch(console.error)));
    await this.loadLaunchPanel((panel) => {
      // Must come before `startup`, as `LaunchSceneUtility` needs the panel before procedures can
      // show progress or tips through it.
      LaunchSceneUtility.init(panel);
      this.startup();
    });
  }

  startup() {
    // The record covers each runtime of the host type, so a runtime added there does not compile
    // until it has an entry here.
    const startups: Record<Host['platform']['runtime'], () => void> = {
      bytedance: this.startupDouyin,
      wechat: this.startupWechat,
      ios: this.startupTapTap,
      android: this.startupTapTap,
      browser: this.startupDevelopment,
    };
    // The table holds bare functions, so `this` has to be passed along.
    startups[host.platform.runtime].call(this);
  }

  startupDevelopment() {
    begin({ ...shared, [INIT]: ProcedureDevelopmentInit, [LOGIN]: ProcedureDevelopmentLogin });
  }

  startupDouyin() {
    begin({
      ...shared,
      [INIT]: ProcedureDouyinInit,
      [LOGIN]: ProcedureDouyinLogin,
      [START_GAME]: ProcedureDouyinStartGame,
    });
  }

  startupWechat() {
    begin({ ...shared, [INIT]: ProcedureWechatInit, [LOGIN]: ProcedureWechatLogin });
  }

  startupTapTap() {
    begin({
      ...shared,
      [INIT]: ProcedureTapTapInit,
      [HOTFIX]: ProcedureTapTapHotfix,
      [LOGIN]: ProcedureTapTapLogin,
    });
  }

  /** No platform has it yet. */
  startupWechatQuick() {
    begin({
      ...shared,
      [INIT]: ProcedureWechatQuickInit,
      [HOTFIX]: ProcedureTapTapHotfix,
      [LOGIN]: ProcedureWechatQuickLogin,
    });
  }

  /** Without the panel nothing starts. */
  async loadLaunchPanel(callback: (panel: Node) => void) {
    try {
      const panel = await Zorv.resourceManager.instantiateSync('resources://Prefabs/Launch/Launch');
      // Awaited before the panel is added, so its sprites are prepared when it enters the scene.
      await prepareSprites(panel!);
      this.node.add(panel!);
      // The callback runs inside the `try`, so an error thrown directly while starting the chain
      // also ends in `startAnew`.
      callback(panel!);
    } catch (error) {
      console.error(error);
      void startAnew();
    }
  }
}

/**
 * Replaces whatever procedures were registered with this chain and enters it at `INIT`.
 */
function begin(chain: Chain) {
  const procedures = Zorv.procedureManager;
  procedures.clear();
  // Object keys come back as strings, so `Number` restores the numeric type under which the
  // procedure is looked up.
  for (const [type, procedure] of Object.entries(chain)) procedures.add(Number(type), procedure);
  // Comes last, so that the other steps are registered by the time the first one wants to move on.
  procedures.changeProcedure(INIT);
}
