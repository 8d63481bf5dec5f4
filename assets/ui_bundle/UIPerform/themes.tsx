/** @jsxImportSource @uikit */
// The theme of the day, what it brings, and rules that other places show, too.
import { Card, font, Glory, ink, Popup, Writing } from '@theme';
import { component, emoji } from '@uikit';
import { act } from '../../common_bundle/Scenes/stage';
import { staff } from '../../common_bundle/World/cast';
import { tones } from '../../common_bundle/World/paint';
import { Photo, Styles } from './programs';

/**
 * Made once while the module loads and shared by DailyOpening and Help. Both staff entries must
 * exist, or reading look throws and neither window can be loaded.
 */
const opening = act([staff[109]!.look, staff[1013]!.look], emoji('glowing-star'), tones.coral, true);

/**
 * The picture grows slightly past its size, to 1.06, before it settles. Its panel is 717 high
 * because Photo makes 860 wide into 860 × 5 / 6, about 716.7. The invitation to go on fades in
 * after 4.3 seconds, long after the picture has arrived. Two pills take 323, so x = 379 centres
 * them on 1080.
 */
export const DailyOpening = component(
  <Glory title="今晚开演" height={1340} light={480}>
    <panel
      at={[110, 180, 860, 717]}
      moves={{ arrive: { delay: 0.1, time: 0.5, scale: [0.3, 1.06, 1], alpha: [0, 1, 1] } }}
    >
      <Photo src={opening} width={860} />
    </panel>
    <panel name="compTheme" at={[90, 930, 900, 110]}>
      <text
        name="lbTitle"
        width={900}
        height={110}
        text="今日主题"
        size={76}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
    </panel>
    <Styles x={379} y={1060} width={323} center />
    <panel name="compThemeDesc" at={[110, 1136, 860, 104]}>
      <text name="lbText" width={860} height={104} size={font.body} align="center" color={ink.white} />
    </panel>
    <text
      at={[0, 1270, 1080, 56]}
      text="点任意处继续"
      size={font.label}
      align="center"
      color={ink.white}
      outline={ink.dark}
      moves={{ arrive: { delay: 4.3, time: 0.3, alpha: [0, 1] } }}
    />
  </Glory>,
);

/**
 * The two lines share one text with the variables num1 and num2, so whoever fills it must use
 * these names.
 */
export const Help = component(
  <Popup title="今日主题" gap={24}>
    <Photo src={opening} width={504} />
    <text name="lbTheme" width={780} height={76} size={font.title} align="center" color={ink.dark} />
    <Styles width={323} center />
    <panel name="compDetail" width={780} height={190}>
      <Card width={780} height={190} />
      <text
        name="lbText"
        at={[32, 12, 716, 166]}
        text={'演员契合主题，收益+{num1=0}%\n节目契合主题，收益+{num2=0}%'}
        size={font.body}
        align="center"
        color={ink.dark}
      />
    </panel>
  </Popup>,
);

/**
 * The words come from elsewhere: lbContent has room for ten lines but no text here.
 */
export const Instructions = component(
  <Popup title="小贴士">
    <panel name="n5" width={788} height={500}>
      <Writing name="lbContent" lines={10} />
    </panel>
  </Popup>,
);
