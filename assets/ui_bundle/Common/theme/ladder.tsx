/** @jsxImportSource @uikit */
// What a pass brings level by level: the free track at the left, the paid one at the right.
import { type Children, pages as controller, emoji, type Fill, type PageTest, type PanelProps } from '@uikit';
import { font, ground, ink, rest, rim } from './ink';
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
      <image name="icon" at={[22, prize.pick(16, 6, 16), 108, 108]} floor={24} />
    </panel>
    {children}
    <text
      name={count}
      at={[8, prize.pick(102, 66, 102), 132, 44]}
      text="{num=x1}"
      size={font.body}
      align="right"
      color={ink.white}
      outline={ink.dark}
    />
    <skeleton name="anim" src={shine} width={152} height={152} touchable={false} when={prize.is('ready')} />
    <Tick x={102} y={-12} size={60} when={prize.is('taken')} />
    <button name="btnReward" at={[-8, 108, 168, 72]} when={prize.is('ready')}>
      <box width={168} height={72} radius={28} fill={rim.green} shadow={rest} />
      <box at={[4, 4, 160, 58]} radius={24} fill={ground.green} />
      <text at={[8, 3, 152, 58]} text="领取" size={font.body} align="center" color={ink.white} outline={rim.green} />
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
    <box at={[372, 0, 564, 194]} fill={track[1]} />
    {/* It ends at the next level's rim: either row may be drawn above the other. */}
    <box name="line" at={[69, 140, 14, 95]} fill={reached.pick('#ecd2a4', '#f5a544', '#f5a544')} />
    <box
      at={[22, 42, 108, 108]}
      radius={54}
      fill={reached.pick<Fill>(ground.cream, ground.orange, ground.orange)}
      border={ink.white}
      borderWidth={6}
      shadow={rest}
    />
    <text
      name={level}
      at={[30, 62, 92, 66]}
      size={font.heading}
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
    <text width={152} height={70} text="等级" size={font.label} align="center" color={ink.soft} />
    <text at={[160, 0, 184, 70]} text="免费" size={font.body} align="center" color={ink.dark} />
    <box at={[372, 0, 564, 72]} radius={[34, 0]} fill={ground.violet} border={trackRim} />
    <text at={[440, 0, 428, 70]} text={p.paid} size={font.body} align="center" color={ink.white} outline={rim.violet} />
    <image src={emoji('locked')} at={[868, 10, 50, 50]} when={p.locked} />
  </panel>
);
