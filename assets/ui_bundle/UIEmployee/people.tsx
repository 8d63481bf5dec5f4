/** @jsxImportSource @uikit */
// How somebody of the staff is shown in cells, whatever the outfit: code writes the picture of the whole figure.
import {
  Arrow,
  ButtonBody,
  Counter,
  font,
  ground,
  ink,
  Leaper,
  Medal,
  PortraitGround,
  Profile,
  paper,
  QualityFrame,
  rim,
  SideButton,
  staffQuality,
} from '@theme';
import { emoji, type ObjectProps } from '@uikit';

/** Head and shoulders of a whole figure, with room for a hat. */
export const Bust = ({
  name = 'icon',
  width,
  height,
  ...place
}: ObjectProps & { name?: string; width: number; height: number }) => {
  const scale = Math.min(height / 560, width / 420);
  return (
    <panel {...place} width={width} height={height} clip>
      <image name={name} at={[(width - 650 * scale) / 2, -56 * scale, 650 * scale, 897 * scale]} />
    </panel>
  );
};

/** Portrait, medal, name and job: the upper part of a card of the hiring board and the talent pool. */
export const Applicant = ({ width, height, photo }: { width: number; height: number; photo: number }) => (
  <>
    <panel name="quality" width={width} height={height} pages={[staffQuality]}>
      <QualityFrame width={width} height={height} by={staffQuality} paper />
      <PortraitGround x={16} y={16} width={width - 32} height={photo} by={staffQuality} />
      <Medal by={staffQuality} x={22} y={photo - 66} size={84} />
    </panel>
    <panel name="StaffIcon" x={16} y={16} touchable={false}>
      <panel name="Icon">
        <Bust width={width - 32} height={photo} />
      </panel>
    </panel>
    <panel name="n108" x={16} y={photo + 22}>
      <text name="Name" width={width - 32} height={50} size={font.body} align="center" color={ink.dark} />
      <text name="Occupation" at={[0, 46, width - 32, 42]} size={font.small} align="center" color={ink.soft} />
    </panel>
  </>
);

/** A portrait in its quality's frame, small enough for a row. `name`: of the panel that has "QualityCtrl". */
export const Photo = ({
  name = 'quality',
  picture,
  icon,
  size,
  ...place
}: ObjectProps & { name?: string; picture: string; icon: string; size: number }) => (
  <panel {...place} width={size} height={size}>
    <panel name={name} width={size} height={size} pages={[staffQuality]}>
      <QualityFrame width={size} height={size} by={staffQuality} />
      <Medal by={staffQuality} x={-size * 0.1} y={size * 0.68} size={size * 0.4} />
    </panel>
    <panel name={picture} x={11} y={11} touchable={false}>
      <Bust name={icon} width={size - 22} height={size - 22} />
    </panel>
  </panel>
);

/** What somebody does. `name`: of the text. */
export const Job = ({ name, width = 220, ...place }: ObjectProps & { width?: number }) => (
  <text {...place} name={name} width={width} height={44} size={font.label} align="right" color={ink.soft} />
);

/** Looks like a button on a card that is one as a whole. */
export const Look = ({
  text,
  width,
  height = 84,
  ...place
}: ObjectProps & { text: string; width: number; height?: number }) => (
  <panel {...place} width={width} height={height}>
    <ButtonBody width={width} height={height} tone="cream" />
    <text at={[20, -3, width - 40, height]} text={text} size={font.body} align="center" color={ink.dark} />
  </panel>
);

/** A whole figure where there is less room than `Hero` takes; the feet stand on the lower edge. */
export const Figure = ({ name, scale = 0.82, ...place }: ObjectProps & { scale?: number }) => (
  <panel {...place} width={650 * scale} height={832 * scale}>
    <image name={name} width={650 * scale} height={897 * scale} touchable={false} />
  </panel>
);

/** What the staff cost. */
export const StaffCounters = () => (
  <>
    <Counter name="coins" item="COIN" plus />
    <Counter name="gems" item="GEM" />
    <Counter name="loveCoin" item="LOVE_COIN" />
  </>
);

/**
 * Somebody of the staff, with the wardrobe, and the next one at each side. `shake`: the transition that calls to the wardrobe;
 * `leaps`: see `Leaper`.
 */
export const StaffProfile = ({
  scale = 0.78,
  leaps,
  shake,
  beside,
  ...own
}: Omit<Parameters<typeof Profile>[0], 'counters' | 'hero' | 'name' | 'medal'> & {
  scale?: number;
  leaps?: boolean;
  shake?: string;
}) => (
  <Profile
    {...own}
    counters={<StaffCounters />}
    hero={
      leaps ? (
        <Leaper name="StaffIcon">
          <Figure name="icon" scale={scale} />
        </Leaper>
      ) : (
        <panel name="StaffIcon">
          <Figure name="icon" scale={scale} />
        </panel>
      )
    }
    beside={
      <>
        <SideButton name="BtnSkin" icon={emoji('t-shirt')} text="衣橱" shake={shake} x={908} />
        <Arrow name="BtnLeftArrorw" to="left" x={40} y={330} />
        <Arrow name="BtnRightArrorw" to="right" x={948} y={330} />
        {beside}
      </>
    }
    name="lbName"
    medal={<Medal name="quality" by={staffQuality} size={124} />}
  />
);

/** Says what it does, and on a label what that costs. `price`: name of that text. */
export const PricedButton = ({
  text,
  price,
  width = 480,
  height = 130,
  ...own
}: ObjectProps & { text: string; price: string; width?: number; height?: number }) => (
  <button {...own} width={width} height={height}>
    <ButtonBody width={width} height={height} tone="orange" />
    <text
      at={[24, 12, width - 48, height - 30]}
      text={text}
      size={44}
      align="center"
      color={ink.white}
      outline={rim.orange}
    />
    <panel x={20} y={-32} touchable={false}>
      <box width={220} height={66} radius={33} fill={paper} border={ground.orange[1]} />
      <image src={emoji('coin')} at={[10, 5, 56, 56]} />
      <text name={price} at={[70, 0, 138, 64]} text="0" size={font.body} align="center" color={ink.dark} />
    </panel>
  </button>
);
