/** @jsxImportSource @uikit */
// One thing of the album, with its story.
import { Farewell, ink, Mask, rule, Sheet, type } from '@theme';
import { component, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

const kind = pages('StateCtrl', 'postcard', 'souvenir', 'dish', 'flower', 'story', 'treasure');

export const Details = component(
  <panel width={1080} height={1920} pages={[kind]}>
    <Mask />
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <panel
        x={90}
        y={300}
        width={900}
        height={1060}
        touchable={false}
        moves={{ arrive: { time: 0.3, scale: [0.7, 1.04, 1], alpha: [0, 1, 1] } }}
      >
        <Sheet width={900} height={1060} />
        <image
          name="icon"
          x={kind.pick(130, 210, 210, 210, 290, 210)}
          y={kind.pick(20, 60, 60, 60, 60, 60)}
          width={kind.pick(640, 480, 480, 480, 320, 480)}
          height={kind.pick(640, 480, 480, 480, 320, 480)}
        />
        <text
          name="lbName"
          x={56}
          y={kind.pick(600, 566, 566, 566, 400, 566)}
          width={788}
          height={80}
          size={type.title}
          align="center"
          color={ink.dark}
        />
        <box x={300} y={kind.pick(690, 656, 656, 656, 490, 656)} width={300} height={4} radius={2} fill={rule} />
        <text
          name="lbDesc"
          x={76}
          y={kind.pick(710, 676, 676, 676, 510, 676)}
          width={748}
          height={kind.pick(240, 270, 270, 270, 440, 270)}
          size={type.heading}
          align="center"
          color={ink.soft}
          scroll
        />
        <text
          name="lbTime"
          x={56}
          y={970}
          width={788}
          height={50}
          text="获取时间：{time=}"
          size={type.label}
          align="right"
          color={ink.soft}
        />
      </panel>
      <panel x={60} y={1420}>
        <Farewell text="确认" />
      </panel>
      <text
        name="tips"
        y={1580}
        width={1080}
        height={56}
        text="点空白处关闭"
        size={type.label}
        align="center"
        color={tones.cream[1]}
        touchable={false}
      />
    </panel>
  </panel>,
);
