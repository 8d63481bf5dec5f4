/** @jsxImportSource @uikit */
// What a pass brings level by level: the free track at the left, the paid one at the right.
import { type Children, pages as controller, emoji, type Fill, type PageTest, type PanelProps } from '@uikit';
import { ground, ink, rest, rim, type } from './ink';
import { Tick } from './parts';
import { shine } from './shine';

const track = ['#f1eaff', '#ded0ff'] as const;
const trackRim = '#b69cf0';

const prize = controller('StateCtrl', 'locked', 'ready', 'taken');
const kind = controller('TypeCtrl', 'free', 'paid');

/** One reward. `count`: name of its number; `children`: what else code binds. */
export const LadderPrize = ({ count, children, pages = [], ...own }: PanelProps & { name: string; count: string }) => (
  <panel
    {...own}
    width={152}
    height={152}
    pages={[prize, kind, ...pages]}
    moves={{ FX: { time: 0.9, scale: [1, 1.06, 1] } }}
  >
    <box
      width={152}
      height={152}
      radius={30}
      fill={prize.pick<Fill>(ink.white, ground.gold, '#efe3cb')}
      border={prize.pick('#e3bd83', '#f29a1f', '#d9c49c')}
      borderWidth={5}
      shadow={rest}
    />
    <panel greyed={prize.pick(false, false, true)}>
      <image name="icon" x={22} y={prize.pick(16, 6, 16)} width={108} height={108} floor={24} />
    </panel>
    {children}
    <text
      name={count}
      x={8}
      y={prize.pick(102, 66, 102)}
      width={132}
      height={44}
      text="{num=x1}"
      size={type.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <skeleton name="anim" src={shine} width={152} height={152} touchable={false} when={prize.is('ready')} />
    <Tick x={102} y={-12} size={60} when={prize.is('taken')} />
    <button name="btnReward" x={-8} y={108} width={168} height={72} when={prize.is('ready')}>
      <box width={168} height={72} radius={28} fill={rim.green} shadow={rest} />
      <box x={4} y={4} width={160} height={58} radius={24} fill={ground.green} />
      <text
        x={8}
        y={3}
        width={152}
        height={58}
        text="领取"
        size={type.body}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </button>
  </panel>
);

const reached = controller('StateCtrl', 'ahead', 'ready', 'done');

/** A level of the pass, in a list without gaps. Its class turns `StateCtrl`, writes `level` and hides `line` on the last one. */
export const LadderRow = ({
  level,
  free,
  paid,
  pages = [],
  ...own
}: PanelProps & { level: string; free: Children; paid: Children }) => (
  <panel {...own} width={936} height={192} pages={[reached, ...pages]}>
    {/* A little higher than the row: else light shows between two of them on small screens. */}
    <box x={372} width={564} height={194} fill={track[1]} />
    {/* It ends at the next level's rim: either row may be drawn above the other. */}
    <box name="line" x={69} y={140} width={14} height={95} fill={reached.pick('#ecd2a4', '#f5a544', '#f5a544')} />
    <box
      x={22}
      y={42}
      width={108}
      height={108}
      radius={54}
      fill={reached.pick<Fill>(ground.cream, ground.orange, ground.orange)}
      border={ink.white}
      borderWidth={6}
      shadow={rest}
    />
    <text
      name={level}
      x={30}
      y={62}
      width={92}
      height={66}
      size={type.heading}
      align="center"
      color={reached.pick<string>(ink.dark, ink.white)}
      outline={reached.pick('', rim.orange)}
    />
    <panel x={176} y={14}>
      {free}
    </panel>
    <panel x={372} y={14}>
      <row width={564} gap={44} justify="center">
        {paid}
      </row>
    </panel>
  </panel>
);

/** Names the two tracks, above the list. `locked`: holds until the pass is bought. */
export const LadderHead = (p: { paid: string; locked: PageTest }) => (
  <panel width={936} height={72}>
    <text width={152} height={70} text="等级" size={type.label} align="center" color={ink.soft} />
    <text x={160} width={184} height={70} text="免费" size={type.body} align="center" color={ink.dark} />
    <box x={372} width={564} height={72} radius={[34, 0]} fill={ground.violet} border={trackRim} />
    <text
      x={440}
      width={428}
      height={70}
      text={p.paid}
      size={type.body}
      align="center"
      color={ink.white}
      outline={rim.violet}
    />
    <image src={emoji('locked')} x={868} y={10} width={50} height={50} when={p.locked} />
  </panel>
);
