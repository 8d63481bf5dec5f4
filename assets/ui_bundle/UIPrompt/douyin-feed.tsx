/** @jsxImportSource @uikit */
// Greets somebody whom a card of the feed has brought here, and leads on to what it spoke of.
import { font, Glory, ink, Podium, PrimaryButton, rim } from '@theme';
import { component, pages, type Source } from '@uikit';
import { shutChest } from '../../common_bundle/World/chest';
import { tones } from '../../common_bundle/World/paint';

/**
 * The order of these names is the key to the three picks below: picture, headline and second line
 * are matched by position. The third page, wheel, takes icon_niudanbi, 幸运转盘在等你 and 今天的好运还没用掉. A
 * new or moved page has to be added at the same place in all three.
 */
const about = pages('TypeCtrl', 'stamina', 'cat', 'wheel', 'box', 'offline');

/**
 * Everything is centred by hand on x 540: the picture is 310 + 460 / 2, the button 330 + 420 / 2.
 * The picture ends at y 696 and comes after the podium at 640, so that it stands on it.
 */
export const DouyinFeed = component(
  <Glory title="欢迎回来" pages={[about]} height={1180} light={440}>
    <Podium x={190} y={640} />
    <image
      src={about.pick<Source>(
        'ui://Icons/quick_303',
        'ui://Icons/pet_1',
        'ui://Icons/icon_niudanbi',
        shutChest,
        'ui://Icons/quick_603',
      )}
      at={[310, 236, 460, 460]}
      touchable={false}
    />
    <text
      at={[90, 836, 900, 92]}
      text={about.pick('体力已满', '猫咪有礼物给你', '幸运转盘在等你', '宝箱可以打开了', '离线收益已备好')}
      size={68}
      align="center"
      color={ink.white}
      outline={rim.wood}
    />
    <text
      at={[120, 930, 840, 70]}
      text={about.pick(
        '去厨房大展身手吧',
        '它已经等了你很久',
        '今天的好运还没用掉',
        '看看里面有什么',
        '快把它收进口袋',
      )}
      size={font.heading}
      align="center"
      color={tones.cream[1]}
    />
    <PrimaryButton name="BtnClose" x={330} y={1030} text="去看看" width={420} height={130} />
  </Glory>,
);
