// All that must be there before the launch scene can run. The framework comes first: other modules use it while they load.
import './app-zorv-init';
import '@/game/widgets/msg-box-utility';
import '@/game/widgets/msg-prompt';
import '@/models/system-models';
import '@/platform/channels';
import { ChannelManager } from '@/game/channel/channel-manager';
import { PageChannel } from './page-channel';

ChannelManager.register('browser', PageChannel);

export { GameSystemComponent } from '@/framework/game-system-component';
export { ScreenAdapt } from '@/framework/world/screen-adapt';
export { LaunchScene } from './launch-scene';
