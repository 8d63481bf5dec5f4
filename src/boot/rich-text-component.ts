import { Component } from '@engine/component';
import { host } from '@engine/host';
import { AppConfig } from '@/game/channel/app-config';

/** Opens the page whose name a link of the rich text beside it carries. */
export class RichTextComponent extends Component {
  override onLoad() {
    const handlers: Record<string, () => void> = {
      onClickUserServices: this.onClickUserServices,
      onClickUserPrivacy: this.onClickUserPrivacy,
    };
    this.node.on('link', (name) => handlers[name]?.());
  }

  onClickUserServices() {
    host.openPage(`${AppConfig.serverIP}/protocol/user_services.html`);
  }

  onClickUserPrivacy() {
    host.openPage(`${AppConfig.serverIP}/protocol/user_privacy.html`);
  }
}
