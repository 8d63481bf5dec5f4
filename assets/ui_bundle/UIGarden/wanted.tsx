/** @jsxImportSource @uikit */
// A flower that an order asks for, beside how many of it lie in the warehouse.
import { Chosen, ground, ink, QualityFrame, quality, rest, Tick, type } from '@theme';
import { component, emoji, pages } from '@uikit';

const state = pages('StateCtrl', 'enough', 'short', 'given', 'unknown');
const choice = pages('ChooseCtrl', 'no', 'yes');

/** There is a way to more of it. */
const More = ({ x, y, size }: { x: number; y: number; size: number }) => {
  const [arm, breadth] = [size * 0.46, size * 0.12];
  return (
    <panel x={x} y={y} when={state.is('short')}>
      <box width={size} height={size} radius={size / 2} fill={ground.orange} border={ink.white} shadow={rest} />
      <box x={(size - arm) / 2} y={(size - breadth) / 2} width={arm} height={breadth} radius={3} fill={ink.white} />
      <box x={(size - breadth) / 2} y={(size - arm) / 2} width={breadth} height={arm} radius={3} fill={ink.white} />
    </panel>
  );
};

const Wanted = ({ width, height }: { width: number; height: number }) => {
  const side = height - 128;
  return (
    <button width={width} height={height} pages={[quality, state, choice]}>
      <QualityFrame width={width} height={height} />
      <panel greyed={state.pick(false, false, false, true)}>
        <image name="icon" x={(width - side) / 2} y={14} width={side} height={side} />
      </panel>
      <text
        name="lbName"
        x={2}
        y={height - 114}
        width={width - 4}
        height={46}
        size={type.label}
        align="center"
        color={ink.dark}
      />
      <box x={20} y={height - 66} width={width - 40} height={48} radius={24} fill={ink.white} />
      <text
        name="lbNeed"
        x={28}
        y={height - 66}
        width={width - 56}
        height={47}
        text="{num1=0}/{num2=0}"
        size={type.body}
        align="center"
        color={state.pick(ink.good, ink.bad, ink.good, ink.soft)}
      />
      <Tick x={width - 48} y={-10} size={58} when={state.is('enough', 'given')} />
      <More x={width - 48} y={-10} size={58} />
      <image src={emoji('locked')} x={width - 52} y={-14} width={64} height={64} when={state.is('unknown')} />
      <Chosen width={width} height={height} when={choice.is('yes')} />
    </button>
  );
};

/** In a row of three, beside other things. */
export const OrderFlower = component(<Wanted width={178} height={244} />);
/** Where the order has the page for itself. */
export const OrderFlowerLarge = component(<Wanted width={430} height={336} />);
