/** @jsxImportSource @uikit */
// Somebody joins the staff, or is promoted.
import {
  Card,
  Farewell,
  font,
  Hero,
  ink,
  Medal,
  Moment,
  onward,
  PrimaryButton,
  QualityFrame,
  staffQuality,
} from '@theme';
import { component } from '@uikit';
import { Figure } from './people';

/**
 * The quality pages are on the Moment itself here, so one switch sets the look of the whole scene.
 * In the upgrade below, two qualities are seen at once, and each side has to carry its own.
 */
export const NewStaff = component(
  <Moment
    title="新员工"
    pages={[staffQuality]}
    by={staffQuality}
    hero={<Hero name="icon" of="person" />}
    name="lbName"
    note="lbDes"
  >
    <Farewell text="欢迎加入" />
  </Moment>,
);

/** A photo of how it was, and beside it how it is now. */
const Before = () => (
  <panel name="prevSkin" at={[-150, 150, 230, 380]} angle={-7}>
    <panel name="Quality" width={230} height={380} pages={[staffQuality]}>
      <QualityFrame width={230} height={330} by={staffQuality} />
      <Medal by={staffQuality} x={67} y={284} size={96} />
    </panel>
    <image name="Icon" at={[20, 6, 190, 262]} />
  </panel>
);

/**
 * "prevSkin" and "activeSkin" both contain an "Icon" and a "Quality", so code must go through the
 * outer panel to reach the right one. The old photo comes first and therefore lies under the arrow
 * and the new figure. At a scale of 0.86 the figure is about 715 high, so from 117 its feet reach
 * the panel's edge at 832. "lbSkill" is beside "skll", not inside it.
 */
export const QualityUpgrade = component(
  <Moment
    title="品质升级"
    hero={
      <panel width={650} height={832}>
        <Before />
        <image src={onward} at={[96, 320, 92, 84]} touchable={false} />
        <panel name="activeSkin" width={650} height={832}>
          <Figure name="Icon" scale={0.86} x={135} y={117} />
          <Medal name="Quality" by={staffQuality} x={253} y={836} size={144} />
        </panel>
      </panel>
    }
    lines={
      <panel width={760} height={150}>
        <panel name="skll" width={760} height={150}>
          <Card width={150} height={150} />
          <image name="Icon" at={[10, 10, 130, 130]} />
          <text name="lbName" at={[174, 4, 580, 52]} size={font.heading} color={ink.dark} />
        </panel>
        <text name="lbSkill" at={[174, 58, 580, 88]} size={font.label} color={ink.soft} />
      </panel>
    }
  >
    <PrimaryButton name="BtnClose" text="太棒了" width={420} height={130} />
  </Moment>,
);
