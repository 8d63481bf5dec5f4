/** @jsxImportSource @uikit */
// What can be done with a bed of the garden: sow, water, harvest.
import {
  Button,
  dresses,
  Frame,
  ground,
  ink,
  lift,
  type Quality,
  QualityFrame,
  rim,
  SecondaryButton,
  shade,
  Timer,
  type,
} from '@theme';
import { type Children, component, emoji, pages, type Source } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

// Seeds

const fineness: Quality = pages('Quality', 6);
const known = pages('LockCtrl', 'yes', 'no');

export const SeedCell = component(
  <button width={216} height={290} pages={[fineness, known]}>
    <QualityFrame width={216} height={290} by={fineness} />
    <image name="icon" x={24} y={14} width={168} height={168} />
    <text name="lbName" x={12} y={182} width={192} height={46} size={type.label} align="center" color={ink.dark} />
    <panel x={28} y={228} when={known.is('yes')}>
      <box width={160} height={46} radius={23} fill={ink.white} />
      <image src={emoji('bouquet')} x={16} y={3} width={40} height={40} />
      <text name="lbNums" x={52} width={96} height={45} text="x0" size={type.body} align="center" color={ink.dark} />
    </panel>
    <panel x={14} y={226} when={known.is('no')}>
      <box width={188} height={50} radius={25} fill={ground.green} border={ink.white} borderWidth={3} />
      <text
        x={14}
        width={160}
        height={48}
        text="去培育"
        size={type.label}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </panel>
  </button>,
);

// Over a bed

const cardWidth = 720;
const cardHeight = 348;

/** Its tip points at the bed. */
const Bubble = ({ children }: { children: Children }) => (
  <panel width={cardWidth} height={cardHeight}>
    <box
      name="tip"
      x={cardWidth / 2 - 30}
      y={cardHeight - 44}
      width={60}
      height={60}
      angle={45}
      radius={12}
      fill={dresses.everyday.frame.fill}
      border={dresses.everyday.frame.rim}
      shadow={lift}
    />
    <Frame width={cardWidth} height={cardHeight} />
    <panel x={36} y={34}>
      <box width={164} height={164} radius={82} fill={[ground.better[0], tones.grass[0]]} />
      <image name="Flowericon" x={6} width={152} height={152} />
    </panel>
    <text name="title" x={222} y={40} width={460} height={72} size={type.title} color={ink.dark} />
    {children}
  </panel>
);

/** For the whole garden at once: a crown as long as the card that allows it is missing. */
const locked = pages('LockCtrl', 'no', 'yes');
const All = ({ name, text }: { name: string; text: string }) => (
  <Button
    name={name}
    text={text}
    icon={emoji('crown')}
    iconWhen={locked.is('yes')}
    tone="orange"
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
    <box name="cardGlow" x={-8} y={-8} width={332} height={112} radius={46} border={rim.gold} visible={false} />
    <image name="cardCrown" src={emoji('crown')} x={268} y={-26} width={56} height={56} visible={false} />
  </panel>
);

const One = ({ name, text, icon, children }: { name: string; text: string; icon: Source; children?: Children }) => (
  <SecondaryButton name={name} text={text} icon={icon} x={34} y={212} width={316} height={102}>
    {children}
    <CardMarks />
  </SecondaryButton>
);

const mode = pages('TypeCtrl', 'plant', 'water', 'harvest');
const trayHeight = 452;
const pop = { t0: { time: 0.28, scale: [0.7, 1.05, 1], alpha: [0, 1, 1] } };

export const Plant = component(
  <panel width={1080} height={1920} pages={[mode]}>
    <box name="Mask" width={1080} height={1920} pinX="stretch" pinY="stretch" fill={shade} alpha={0.32} />

    <panel
      name="Planting"
      y={1920 - trayHeight}
      width={1080}
      height={trayHeight}
      pinX="center"
      pinY="end"
      moves={{ t0: { time: 0.28, y: [240, -12, 0] } }}
      when={mode.is('plant')}
    >
      <panel x={16} width={1048} height={trayHeight - 20}>
        <Frame width={1048} height={trayHeight - 20} />
      </panel>
      <text
        x={56}
        y={32}
        width={968}
        height={56}
        text="点一下种一株，拖到地里种一片"
        size={type.body}
        align="center"
        color={ink.soft}
      />
      <box name="safeArea" width={1080} height={trayHeight} alpha={0} fill={ink.white} touchable={false} />
      <list name="list" item={SeedCell} horizontal x={42} y={92} width={996} height={318} gap={18} margin={12} />
    </panel>

    <panel name="Watering" x={180} y={700} width={cardWidth} height={cardHeight} moves={pop} when={mode.is('water')}>
      <Bubble>
        <image name="rewardsIcon" src={emoji('bouquet')} x={222} y={124} width={60} height={60} />
        <Timer name="lbLeftTime" text="开花" x={288} y={128} />
        <One name="BtnWateringOne" text="浇水" icon="ui://Icons/icon_watering_can">
          <text
            name="lbNums"
            x={4}
            y={54}
            width={96}
            height={40}
            text="x0"
            size={type.label}
            align="center"
            color={ink.white}
            outline={rim.green}
          />
        </One>
        <All name="BtnWateringMore" text="全部浇水" />
      </Bubble>
    </panel>

    <panel name="Harvest" x={180} y={700} width={cardWidth} height={cardHeight} moves={pop} when={mode.is('harvest')}>
      <Bubble>
        <text x={222} y={122} width={460} height={60} text="开得正好！" size={type.body} color={ink.good} />
        <One name="BtnHarvestOne" text="收花" icon={emoji('bouquet')} />
        <All name="BtnHarvestMore" text="全部收花" />
      </Bubble>
    </panel>

    <button name="BtnHelp" x={936} y={1920 - trayHeight - 116} width={104} height={104} pinX="center" pinY="end">
      <box width={104} height={104} radius={52} fill={ground.cream} border={rim.cream} shadow={lift} />
      <image src={emoji('open-book')} x={20} y={18} width={64} height={64} />
    </button>
  </panel>,
);
