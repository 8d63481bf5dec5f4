/** @jsxImportSource @uikit */
// The stage: who plays tonight, one below the other.
import {
  Button,
  type DotName,
  Empty,
  edge,
  font,
  ground,
  ink,
  paper,
  RedDot,
  rest,
  Screen,
  Status,
  sand,
  Timer,
} from '@theme';
import { component, emoji, type Fill, pages, type Source, sizeOf } from '@uikit';
import { staff } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { tones } from '../../common_bundle/World/paint';
import { emptyStage, Styles } from './programs';

// A slot

const slot = pages('StateCtrl', 'locked', 'empty', 'showing', 'waiting', 'over');
/**
 * The pages on which somebody has the slot. Portrait, name, description and income hang on this
 * one test, so a new page with a performer on it has to be added here as well as to the picks in
 * PerformerItem. The list above shares its StateCtrl name with the one of the screen further down,
 * but the two belong to different components and have different pages.
 */
const taken = slot.is('showing', 'waiting', 'over');

/** In the upper right corner, however long its text is. */
const Mark = (p: Pick<Parameters<typeof Status>[0], 'is' | 'text'>) => (
  <panel x={916 - sizeOf(<Status {...p} />).width} y={18}>
    <Status {...p} />
  </panel>
);

/**
 * One row for five states. Picks go by page order, so the fills read sand, white, gold, white,
 * sand from 'locked' to 'over'; moving a page means moving its values. The empty stage has no
 * condition: it stays beneath the portrait and is grey while locked. Marks end at 916, so one that
 * is 200 wide starts at 716, just past lbName, which ends at 714. btnAdd comes last and covers the
 * whole row on every page, though its plus and its invitation show on 'empty' alone. The two bars
 * of the plus cross at 145, 125, the centre of the green disc.
 */
export const PerformerItem = component(
  <panel width={936} height={244} pages={[slot]}>
    <box
      width={936}
      height={244}
      radius={40}
      fill={slot.pick<Fill>(sand, ink.white, ground.gold, ink.white, sand)}
      border={edge}
      shadow={rest}
    />
    <panel greyed={slot.pick(true, false, false, false, false)}>
      <image src={emptyStage(tones.coral)} cover at={[22, 20, 246, 204]} />
      <box at={[16, 14, 258, 216]} radius={18} border={ink.white} borderWidth={10} />
    </panel>
    <panel name="icon" at={[52, 34, 186, 186]} when={taken}>
      <image name="icon" width={186} height={186} />
    </panel>
    <panel when={taken}>
      <text
        name="lbActorName"
        at={[24, 178, 242, 50]}
        size={font.label}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
      <text name="lbName" at={[298, 14, 416, 56]} size={font.body} color={ink.dark} />
      <text name="lbDescription" at={[298, 72, 612, 78]} size={font.label} color={ink.soft} />
      <box at={[298, 164, 300, 62]} radius={31} fill={paper} />
      <image src={emoji('coin')} at={[306, 168, 54, 54]} />
      <text name="lbIncome" at={[368, 164, 220, 60]} text="收益 {wage=0}" size={font.body} color={ink.dark} />
    </panel>
    <panel when={slot.is('showing')}>
      <Mark is="used" text="演出中" />
      <image src={emoji('alarm-clock')} at={[668, 168, 54, 54]} />
      <text name="lbShowtime" at={[730, 164, 186, 60]} text="00:00:00" size={font.heading} color={ink.dark} />
    </panel>
    <panel when={slot.is('waiting')}>
      <Mark is="event" text="等待上场" />
    </panel>
    <panel when={slot.is('over')}>
      <Mark is="owned" text="已谢幕" />
    </panel>
    <panel when={slot.is('locked')}>
      <panel name="UnlockRestaurantLv" at={[318, 98, 590, 48]}>
        <Status is="locked" name="lbLv" text="升到{lvl=一星小吃车}" width={590} />
      </panel>
    </panel>
    <button name="btnAdd" width={936} height={244}>
      <panel when={slot.is('empty')}>
        <box at={[102, 82, 86, 86]} radius={43} fill={ground.green} border={ink.white} shadow={rest} />
        <box at={[124, 120, 42, 10]} radius={5} fill={ink.white} />
        <box at={[140, 104, 10, 42]} radius={5} fill={ink.white} />
        <text at={[318, 54, 580, 64]} text="谁来上台？" size={font.heading} color={ink.dark} />
        <text at={[318, 120, 580, 64]} text="选一位演员和一个节目" size={font.body} color={ink.soft} />
      </panel>
    </button>
  </panel>,
);

// The screen

const state = pages('StateCtrl', 'closed', 'open', 'playing');

/** Below the list: what else belongs to the stage. */
const Way = (p: { name: string; x?: number; icon: Source; text: string; dot?: DotName }) => (
  <button name={p.name} at={[p.x, 0, 216, 160]}>
    <box at={[44, 0, 128, 118]} radius={40} fill={paper} border={edge} borderWidth={6} shadow={rest} />
    <image src={p.icon} at={[64, 14, 88, 88]} />
    <text at={[0, 112, 216, 46]} text={p.text} size={font.label} align="center" color={ink.white} outline={ink.dark} />
    {p.dot && <RedDot of={p.dot} x={146} y={-8} />}
  </button>
);

/**
 * 'closed' puts a sleeper in place of the list, 'open' adds the start button, and 'playing' brings
 * the timer in the head. The three ways are 216 wide at 0, 222 and 444 and so take 660 of 1000. On
 * 'open' they stand at the left to leave room for the start button at 670; otherwise they move by
 * 170, which centres them, since 170 + 660 + 170 = 1000. The portrait is made while the module
 * loads, so staff must have an entry 109: the exclamation mark silences the type check but does
 * not keep a missing one from throwing.
 */
export const Main = component(
  <Screen
    title="露天舞台"
    pages={[state]}
    head={
      <panel width={936} height={152}>
        <box width={936} height={152} radius={36} fill={ground.gold} border={edge} />
        <image src={emoji('performing-arts')} at={[22, 24, 104, 104]} />
        <text at={[146, 14, 330, 52]} text="今日主题" size={font.heading} color={ink.dark} />
        <Styles x={146} y={82} width={640} />
        <panel when={state.is('playing')}>
          <Timer name="lbTotalTime" text="全部谢幕" x={470} y={16} />
        </panel>
        <button name="btnHelp" at={[836, 76, 76, 64]}>
          <box width={64} height={64} radius={32} fill={ground.orange} border={ink.white} shadow={rest} />
          <text width={64} height={60} text="?" size={font.heading} align="center" color={ink.white} />
        </button>
      </panel>
    }
    list={
      <>
        <list name="list" item={PerformerItem} gap={18} when={state.is('open', 'playing')} />
        <Empty who={portrait(staff[109]!.look, { mood: 'sleepy' })} text="舞台正在布置" when={state.is('closed')} />
      </>
    }
    buttons={
      <panel width={1000} height={160}>
        <panel x={state.pick(170, 0, 170)}>
          <Way name="btnActor" icon={emoji('person-juggling')} text="演员" />
          <Way name="btnIllustration" x={222} icon={emoji('books')} text="节目册" dot="illsut.program" />
          <Way name="btnLottery" x={444} icon={emoji('admission-tickets')} text="抽节目" dot="perform_lottery" />
        </panel>
        <panel x={670} y={6} when={state.is('open')}>
          <Button name="btnStart" text="开演" tone="orange" width={330} height={140} />
        </panel>
      </panel>
    }
  />,
);
