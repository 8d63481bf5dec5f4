/** @jsxImportSource @uikit */
// What can be done with a bed of the garden: sow, water, harvest.
import {
  Button,
  dresses,
  Frame,
  font,
  ground,
  ink,
  lift,
  PrimaryButton,
  type Quality,
  QualityFrame,
  rim,
  shade,
  Timer,
} from '@theme';
import { type Children, component, emoji, pages, type Source } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

// Seeds

const fineness: Quality = pages('Quality', 6);
/**
 * The first page is yes here but no in locked further down, under the same controller name. In
 * both, the first page is the open one.
 */
const known = pages('LockCtrl', 'yes', 'no');

/**
 * The count and the prompt take turns in one place, both centred on x 108, half the cell. The
 * prompt is no button of its own: the whole cell is the button on either page.
 */
export const SeedCell = component(
  <button width={216} height={290} pages={[fineness, known]}>
    <QualityFrame width={216} height={290} by={fineness} />
    <image name="icon" at={[24, 14, 168, 168]} />
    <text name="lbName" at={[12, 182, 192, 46]} size={font.label} align="center" color={ink.dark} />
    <panel x={28} y={228} when={known.is('yes')}>
      <box width={160} height={46} radius={23} fill={ink.white} />
      <image src={emoji('bouquet')} at={[16, 3, 40, 40]} />
      <text name="lbNums" at={[52, 0, 96, 45]} text="x0" size={font.body} align="center" color={ink.dark} />
    </panel>
    <panel x={14} y={226} when={known.is('no')}>
      <box width={188} height={50} radius={25} fill={ground.green} border={ink.white} borderWidth={3} />
      <text
        at={[14, 0, 160, 48]}
        text="去培育"
        size={font.label}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </panel>
  </button>,
);

// Over a bed

const cardWidth = 720;
/**
 * The tip is placed from this height: its square is centred at 404 - 14 = 390, so its lower corner
 * sticks out below the frame, which is drawn later and hides the rest. The hint ends at 324 + 50 =
 * 374, so a lower card needs its contents moved too.
 */
const cardHeight = 404;

/** Its tip points at the bed. */
const Bubble = ({ children }: { children: Children }) => (
  <panel width={cardWidth} height={cardHeight}>
    <box
      name="tip"
      at={[cardWidth / 2 - 30, cardHeight - 44, 60, 60]}
      angle={45}
      radius={12}
      fill={dresses.everyday.frame.fill}
      border={dresses.everyday.frame.rim}
      shadow={lift}
    />
    <Frame width={cardWidth} height={cardHeight} />
    <panel x={36} y={34}>
      <box width={164} height={164} radius={82} fill={[ground.better[0], tones.grass[0]]} />
      <image name="Flowericon" at={[6, 0, 152, 152]} />
    </panel>
    <text name="title" at={[222, 40, 460, 72]} size={font.title} color={ink.dark} />
    {children}
  </panel>
);

/** For the whole garden at once: a padlock as long as the card that allows it is missing. Nobody needs it, so it is never the first. */
const locked = pages('LockCtrl', 'no', 'yes');
/**
 * Starts at 370, which is 20 past the end of One at 34 + 316, and leaves the same 34 at the right.
 * Each button holds its own lock page, so code has to set both the watering and the harvest one.
 */
const All = ({ name, text }: { name: string; text: string }) => (
  <Button
    name={name}
    text={text}
    icon={emoji('locked')}
    iconWhen={locked.is('yes')}
    tone={locked.pick('green', 'cream')}
    x={370}
    y={212}
    width={316}
    height={102}
    pages={[locked]}
  />
);

/** Shown by code to whoever has the card. */
const CardMarks = () => (
  <panel touchable={false}>
    <box name="cardGlow" at={[-8, -8, 332, 112]} radius={46} border={rim.gold} visible={false} />
    <image name="cardCrown" src={emoji('crown')} at={[268, -26, 56, 56]} visible={false} />
  </panel>
);

/**
 * The marks come after the children and lie over them, but take no touches, so taps still reach
 * the button. Their names repeat in each such button, so they have to be looked up inside one.
 */
const One = ({ name, text, icon, children }: { name: string; text: string; icon: Source; children?: Children }) => (
  <PrimaryButton name={name} text={text} icon={icon} x={34} y={212} width={316} height={102}>
    {children}
    <CardMarks />
  </PrimaryButton>
);

/** What one finger can do. */
const DragHint = ({ text }: { text: string }) => (
  <text at={[56, 324, 608, 50]} text={text} size={font.label} align="center" color={ink.soft} />
);

/**
 * Exactly one of the tray and the two bubbles shows at a time. The mask and the help button do not
 * depend on it and stay in all three modes.
 */
const mode = pages('TypeCtrl', 'plant', 'water', 'harvest');
/**
 * The tray's top is 1920 - 452 = 1468, and the help button is placed from the same number: it ends
 * at 1352 + 104 = 1456, 12 above the tray.
 */
const trayHeight = 452;
/**
 * Shared by both bubbles, which grow from 0.7 past full size and settle at 1. The tray slides up
 * with a move of its own.
 */
const pop = { t0: { time: 0.28, scale: [0.7, 1.05, 1], alpha: [0, 1, 1] } };

/**
 * The mask comes first so that it lies beneath everything else. Tray and help button are both
 * pinned to the lower end and so keep their distance on taller screens. Watering and Harvest each
 * hold a title, a Flowericon and a tip, so code must search within the right panel, not from the
 * root. The 180 centres a card of 720 in 1080.
 */
export const Plant = component(
  <panel width={1080} height={1920} pages={[mode]}>
    <box name="Mask" width={1080} height={1920} pinX="stretch" pinY="stretch" fill={shade} alpha={0.32} />

    <panel
      name="Planting"
      at={[0, 1920 - trayHeight, 1080, trayHeight]}
      pinX="center"
      pinY="end"
      moves={{ t0: { time: 0.28, y: [240, -12, 0] } }}
      when={mode.is('plant')}
    >
      <panel at={[16, 0, 1048, trayHeight - 20]}>
        <Frame width={1048} height={trayHeight - 20} />
      </panel>
      <text
        at={[56, 32, 968, 56]}
        text="点一下种一株，拖到地里种一片"
        size={font.body}
        align="center"
        color={ink.soft}
      />
      <box name="safeArea" width={1080} height={trayHeight} alpha={0} fill={ink.white} touchable={false} />
      <list name="list" item={SeedCell} horizontal at={[42, 92, 996, 318]} gap={18} margin={12} />
    </panel>

    <panel name="Watering" at={[180, 700, cardWidth, cardHeight]} moves={pop} when={mode.is('water')}>
      <Bubble>
        <image name="rewardsIcon" src={emoji('bouquet')} at={[222, 124, 60, 60]} />
        <Timer name="lbLeftTime" text="开花" x={288} y={128} />
        <One name="BtnWateringOne" text="浇水" icon="ui://Icons/icon_watering_can">
          <text
            name="lbNums"
            at={[4, 54, 96, 40]}
            text="x0"
            size={font.label}
            align="center"
            color={ink.white}
            outline={rim.orange}
          />
        </One>
        <All name="BtnWateringMore" text="全部浇水" />
        <DragHint text="点一下浇一株，拖到地里浇一片" />
      </Bubble>
    </panel>

    <panel name="Harvest" at={[180, 700, cardWidth, cardHeight]} moves={pop} when={mode.is('harvest')}>
      <Bubble>
        <text at={[222, 122, 460, 60]} text="开得正好！" size={font.body} color={ink.good} />
        <One name="BtnHarvestOne" text="收花" icon={emoji('bouquet')} />
        <All name="BtnHarvestMore" text="全部收花" />
        <DragHint text="点一下收一株，拖到地里收一片" />
      </Bubble>
    </panel>

    <button name="BtnHelp" at={[936, 1920 - trayHeight - 116, 104, 104]} pinX="center" pinY="end">
      <box width={104} height={104} radius={52} fill={ground.cream} border={rim.cream} shadow={lift} />
      <image src={emoji('open-book')} at={[20, 18, 64, 64]} />
    </button>
  </panel>,
);
