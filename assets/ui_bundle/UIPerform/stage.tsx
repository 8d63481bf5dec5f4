/** @jsxImportSource @uikit */
// The stage: who plays tonight, one below the other.
import {
  Button,
  type DotName,
  Empty,
  edge,
  ground,
  ink,
  paper,
  RedDot,
  rest,
  Screen,
  Status,
  sand,
  Timer,
  type,
} from '@theme';
import { component, emoji, type Fill, pages, type Source, sizeOf } from '@uikit';
import { staff } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { emptyStage, Styles } from './programs';

// A slot

const slot = pages('StateCtrl', 'locked', 'empty', 'showing', 'waiting', 'over');
const taken = slot.is('showing', 'waiting', 'over');

/** In the upper right corner, however long its text is. */
const Mark = (p: Pick<Parameters<typeof Status>[0], 'is' | 'text'>) => (
  <panel x={916 - sizeOf(<Status {...p} />).width} y={18}>
    <Status {...p} />
  </panel>
);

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
      <image src={emptyStage} cover x={22} y={20} width={246} height={204} />
      <box x={16} y={14} width={258} height={216} radius={18} border={ink.white} borderWidth={10} />
    </panel>
    <panel name="icon" x={52} y={34} width={186} height={186} when={taken}>
      <image name="icon" width={186} height={186} />
    </panel>
    <panel when={taken}>
      <text
        name="lbActorName"
        x={24}
        y={178}
        width={242}
        height={50}
        size={type.label}
        align="center"
        color={ink.white}
        outline={ink.dark}
      />
      <text name="lbName" x={298} y={14} width={416} height={56} size={type.body} color={ink.dark} />
      <text name="lbDescription" x={298} y={72} width={612} height={78} size={type.label} color={ink.soft} />
      <box x={298} y={164} width={300} height={62} radius={31} fill={paper} />
      <image src={emoji('coin')} x={306} y={168} width={54} height={54} />
      <text
        name="lbIncome"
        x={368}
        y={164}
        width={220}
        height={60}
        text="收益 {wage=0}"
        size={type.body}
        color={ink.dark}
      />
    </panel>
    <panel when={slot.is('showing')}>
      <Mark is="used" text="演出中" />
      <image src={emoji('alarm-clock')} x={668} y={168} width={54} height={54} />
      <text
        name="lbShowtime"
        x={730}
        y={164}
        width={186}
        height={60}
        text="00:00:00"
        size={type.heading}
        color={ink.dark}
      />
    </panel>
    <panel when={slot.is('waiting')}>
      <Mark is="event" text="等待上场" />
    </panel>
    <panel when={slot.is('over')}>
      <Mark is="owned" text="已谢幕" />
    </panel>
    <panel when={slot.is('locked')}>
      <panel name="UnlockRestaurantLv" x={318} y={98} width={590} height={48}>
        <Status is="locked" name="lbLv" text="升到{lvl=一星小吃车}" width={590} />
      </panel>
    </panel>
    <button name="btnAdd" width={936} height={244}>
      <panel when={slot.is('empty')}>
        <box x={102} y={82} width={86} height={86} radius={43} fill={ground.green} border={ink.white} shadow={rest} />
        <box x={124} y={120} width={42} height={10} radius={5} fill={ink.white} />
        <box x={140} y={104} width={10} height={42} radius={5} fill={ink.white} />
        <text x={318} y={54} width={580} height={64} text="谁来上台？" size={type.heading} color={ink.dark} />
        <text x={318} y={120} width={580} height={64} text="选一位演员和一个节目" size={type.body} color={ink.soft} />
      </panel>
    </button>
  </panel>,
);

// The screen

const state = pages('StateCtrl', 'closed', 'open', 'playing');

/** Below the list: what else belongs to the stage. */
const Way = (p: { name: string; x?: number; icon: Source; text: string; dot?: DotName }) => (
  <button name={p.name} x={p.x} width={216} height={160}>
    <box x={44} width={128} height={118} radius={40} fill={paper} border={edge} borderWidth={6} shadow={rest} />
    <image src={p.icon} x={64} y={14} width={88} height={88} />
    <text
      y={112}
      width={216}
      height={46}
      text={p.text}
      size={type.label}
      align="center"
      color={ink.white}
      outline={ink.dark}
    />
    {p.dot && <RedDot of={p.dot} x={146} y={-8} />}
  </button>
);

export const Main = component(
  <Screen
    title="露天舞台"
    pages={[state]}
    head={
      <panel width={936} height={152}>
        <box width={936} height={152} radius={36} fill={ground.gold} border={edge} />
        <image src={emoji('performing-arts')} x={22} y={24} width={104} height={104} />
        <text x={146} y={14} width={330} height={52} text="今日主题" size={type.heading} color={ink.dark} />
        <Styles x={146} y={82} width={640} />
        <panel when={state.is('playing')}>
          <Timer name="lbTotalTime" text="全部谢幕" x={470} y={16} />
        </panel>
        <button name="btnHelp" x={836} y={76} width={76} height={64}>
          <box width={64} height={64} radius={32} fill={ground.orange} border={ink.white} shadow={rest} />
          <text width={64} height={60} text="?" size={type.heading} align="center" color={ink.white} />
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
