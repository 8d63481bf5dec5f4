/** @jsxImportSource @uikit */
// One thing of the album, with its story.
import { Farewell, font, ink, Mask, rule, Sheet } from '@theme';
import { component, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

/**
 * Shows one thing of the album on a sheet with its name, story and date. The kind of thing moves
 * picture, name, rule and story together, because each of them picks its numbers by the same six
 * pages. A new kind therefore needs a value in every pick, in the same order.
 */
const kind = pages('StateCtrl', 'postcard', 'souvenir', 'dish', 'flower', 'story', 'treasure');

/**
 * Each picture is centred on the sheet of 900: 130 + 640 + 130 for a postcard, 290 + 320 + 290 for
 * a story. The text takes what the picture leaves: it ends at 950 for a postcard (710 + 240) and
 * for a story (510 + 440), above the date at 970. Longer text scrolls.
 */
export const Details = component(
  <panel width={1080} height={1920} pages={[kind]}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <panel
        at={[90, 300, 900, 1060]}
        touchable={false}
        moves={{ arrive: { time: 0.3, scale: [0.7, 1.04, 1], alpha: [0, 1, 1] } }}
      >
        <Sheet width={900} height={1060} />
        <image
          name="icon"
          at={[
            kind.pick(130, 210, 210, 210, 290, 210),
            kind.pick(20, 60, 60, 60, 60, 60),
            kind.pick(640, 480, 480, 480, 320, 480),
            kind.pick(640, 480, 480, 480, 320, 480),
          ]}
        />
        <text
          name="lbName"
          at={[56, kind.pick(600, 566, 566, 566, 400, 566), 788, 80]}
          size={font.title}
          align="center"
          color={ink.dark}
        />
        <box at={[300, kind.pick(690, 656, 656, 656, 490, 656), 300, 4]} radius={2} fill={rule} />
        <text
          name="lbDesc"
          at={[76, kind.pick(710, 676, 676, 676, 510, 676), 748, kind.pick(240, 270, 270, 270, 440, 270)]}
          size={font.heading}
          align="center"
          color={ink.soft}
          scroll
        />
        <text
          name="lbTime"
          at={[56, 970, 788, 50]}
          text="获取时间：{time=}"
          size={font.label}
          align="right"
          color={ink.soft}
        />
      </panel>
      <panel x={60} y={1420}>
        <Farewell text="确认" />
      </panel>
      <text
        name="tips"
        at={[0, 1580, 1080, 56]}
        text="点空白处关闭"
        size={font.label}
        align="center"
        color={tones.cream[1]}
        touchable={false}
      />
    </panel>
  </panel>,
);
