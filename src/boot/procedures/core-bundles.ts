import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import type { ProcedureManager } from '@/framework/procedure-manager';
import { ProcedureType } from '@/game/common/vocabulary';

const DOWNLOADED = ['configs_bundle', 'sounds_bundle', 'ui_bundle', 'common_bundle', 'default_map_bundle'];
const LOADED = ['fonts_bundle', 'common_bundle'];

/** Goes on to the login when what every player needs is on the device. What is missing then fails where it is used. */
export function preloadCoreBundles(context: ProcedureManager) {
  const showCounts = (finished: number, total: number) =>
    LaunchSceneUtility.setStateTips('正在下载资源({0}/{1})', finished, total);
  return Zorv.resourceManager.downloader(DOWNLOADED, showCounts, async () => {
    for (const name of LOADED) await Zorv.resourceManager.loadBundleSync(name);
    context.changeProcedure(ProcedureType.LOGIN);
  });
}
