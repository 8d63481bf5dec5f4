/** @jsxImportSource @uikit */
// The chef's sets: dishes that belong together, and what their stars are worth.
import { ButtonBody, edge, ground, ink, paper, QualityFrame, quality, rest, rim, Stars, sand, type } from '@theme';
import { component, type Fill, pages } from '@uikit';

const stars = pages('StarLvCtrl', 6);
const owned = pages('StateCtrl', 'missing', 'owned');

export const DishOfSet = component(
  <button width={164} height={222} pages={[quality, owned, stars]}>
    <QualityFrame width={164} height={164} />
    <panel greyed={owned.pick(true, false)} alpha={1}>
      <image name="icon" x={22} y={12} width={120} height={120} />
    </panel>
    <Stars by={stars} size={28} x={12} y={128} />
    <text
      name="lbName"
      y={168}
      width={164}
      height={52}
      size={type.small}
      align="center"
      color={owned.pick(ink.soft, ink.dark)}
    />
  </button>,
);

const state = pages('StateCtrl', 'waiting', 'ready', 'last');

export const DishSet = component(
  <panel width={936} height={396}>
    <box width={936} height={396} radius={38} fill={ink.white} border={edge} shadow={rest} />
    <text name="lbName" x={30} y={16} width={660} height={56} size={type.heading} color={ink.dark} />
    <text name="lbDesc" x={30} y={74} width={660} height={66} size={type.label} color={ink.soft} />
    <list name="list" item={DishOfSet} horizontal x={20} y={152} width={690} height={230} gap={8} margin={8} />
    <button name="compReward" x={718} y={20} width={196} height={356} pages={[state]}>
      <box
        width={196}
        height={356}
        radius={30}
        fill={state.pick<Fill>(sand, ground.ready, sand)}
        border={state.pick(sand, rim.gold, sand)}
      />
      <box x={28} y={24} width={140} height={140} radius={70} fill={paper} />
      <image name="icon" x={44} y={40} width={108} height={108} />
      <text
        name="lbNum"
        x={60}
        y={120}
        width={120}
        height={52}
        text="1"
        size={type.heading}
        align="right"
        color={ink.white}
        outline={ink.dark}
      />
      <panel x={14} y={252} when={state.is('ready')}>
        <ButtonBody width={168} height={88} tone="green" />
        <text
          y={6}
          width={168}
          height={66}
          text="领取"
          size={type.body}
          align="center"
          color={ink.white}
          outline={rim.green}
        />
      </panel>
      <text
        x={12}
        y={268}
        width={172}
        height={64}
        text="最终奖励"
        size={type.label}
        align="center"
        color={ink.soft}
        when={state.is('last')}
      />
    </button>
    <text
      name="lbCondition"
      x={726}
      y={196}
      width={180}
      height={64}
      size={type.label}
      align="center"
      color={ink.dark}
    />
  </panel>,
);
