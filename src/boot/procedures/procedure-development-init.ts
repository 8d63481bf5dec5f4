/*
 * Shows a panel over the launch scene where a user name is typed and the language can be changed.
 * A tap on the login button stores the name and changes to the LOGIN procedure, which reads it
 * from storage. The panel belongs to this procedure: it is created on entering and destroyed on
 * leaving, when the progress bar comes back.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { prepareSprites } from '@engine/sprite';
import { Label, TextInput } from '@engine/text';
import { LaunchSceneUtility } from '@/boot/launch-scene-utility';
import { ProcedureBase } from '@/framework/procedure-base';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { I18n } from '@/game/common/i18n';
import { ProcedureType } from '@/game/common/vocabulary';
import { I18nLabel } from '@/game/widgets/i18n-label';
import { messages } from '@/game/widgets/messages';

const PANEL = 'resources://Prefabs/Misc/UIDevelopmentPanel';

/** Asks for a user name; there is no password. */
export class ProcedureDevelopmentInit extends ProcedureBase {
  private panel: Node | null = null;

  /** The bar waits until there is something to load. */
  async onEnter() {
    LaunchSceneUtility.progress.node.active = false;
    ChannelManager.instance.initialize(AppConfig.channelParams);
    LaunchSceneUtility.setVersion(AppConfig.versions);
    this.panel = (await Zorv.resourceManager.instantiateSync(PANEL))!;
    // Awaited before the panel joins the canvas, so that it does not appear while its sprites are
    // still being prepared.
    await prepareSprites(this.panel);
    game.scene.find('Canvas')!.add(this.panel);
    this.fill(this.panel);
  }

  onLeave() {
    LaunchSceneUtility.progress.node.active = true;
    this.panel?.destroy();
    this.panel = null;
  }

  private fill(panel: Node) {
    // These paths and components must match the prefab: the exclamation marks check nothing at run
    // time.
    const userName = panel.find('BGUsername/UserName')!.get(TextInput)!;
    const language = panel.find('Language/LangCode')!.get(TextInput)!;
    // The name of the last login is offered again; without one the field starts empty.
    userName.text = host.storage.getItem('username') ?? '';
    language.text = I18n.getLanguage();
    panel.find('Language/BtnChangeLanguage')!.on('tap', () => chooseLanguage(language));
    panel.find('BtnLogin')!.on('tap', () => {
      host.storage.setItem('username', userName.text);
      this._context.changeProcedure(ProcedureType.LOGIN);
    });
  }
}

function chooseLanguage(input: TextInput) {
  // Spaces and capitals do not matter: " ZH " is looked up as "zh".
  const code = input.text.trim().toLowerCase();
  if (I18n.languages.includes(code)) {
    I18n.setLanguage(code);
    // Its letters are asked for before they are shown: otherwise whole fonts would come.
    Label.font?.ready().catch(console.error);
    translate(game.scene);
  } else messages.toast(I18n.t('KEY_LANGUAGES', I18n.languages.join(', ')));
  // Runs in both cases, so a rejected code does not stay in the field.
  input.text = I18n.getLanguage();
}

/** What can be seen already takes the new language; the rest follows with the login. */
function translate(node: Node) {
  // A node without such a label is passed over, but its children are still visited.
  node.get(I18nLabel)?.changeLanguage();
  node.children.forEach(translate);
}
