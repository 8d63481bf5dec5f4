/** @jsxImportSource @uikit */
// A flower that an order asks for, beside how many of it lie in the warehouse.
import { Chosen, font, ground, ink, type Quality, QualityFrame, qualities, rest, Tick } from '@theme';
import { component, emoji, pages } from '@uikit';

/** Where the frames of flowers count from the second quality on; the simplest flowers share it. */
export function flowerQuality(controller: string): Quality {
  const fromSecond = pages(controller, qualities.length - 1);
  return {
    ...fromSecond,
    is: (...steps) => fromSecond.is(...steps.filter((step) => step > 0).map((step) => step - 1)),
    from: (step) => fromSecond.from(Math.max(0, step - 1)),
    pick: (_simplest, ...others) => fromSecond.pick(...others),
  };
}

const fineness = flowerQuality('QualityCtrl');
const state = pages('StateCtrl', 'enough', 'short', 'given', 'unknown');
const choice = pages('ChooseCtrl', 'no', 'yes');

/** There is a way to more of it. */
const More = ({ x, y, size }: { x: number; y: number; size: number }) => {
  const [arm, breadth] = [size * 0.46, size * 0.12];
  return (
    <panel x={x} y={y} when={state.is('short')}>
      <box width={size} height={size} radius={size / 2} fill={ground.orange} border={ink.white} shadow={rest} />
      <box at={[(size - arm) / 2, (size - breadth) / 2, arm, breadth]} radius={3} fill={ink.white} />
      <box at={[(size - breadth) / 2, (size - arm) / 2, breadth, arm]} radius={3} fill={ink.white} />
    </panel>
  );
};

const Wanted = ({ width, height }: { width: number; height: number }) => {
  const side = height - 128;
  return (
    <button width={width} height={height} pages={[fineness, state, choice]}>
      <QualityFrame width={width} height={height} by={fineness} />
      <panel greyed={state.pick(false, false, false, true)}>
        <image name="icon" at={[(width - side) / 2, 14, side, side]} />
      </panel>
      <text name="lbName" at={[8, height - 114, width - 16, 46]} size={font.label} align="center" color={ink.dark} />
      <box at={[20, height - 66, width - 40, 48]} radius={24} fill={ink.white} />
      <text
        name="lbNeed"
        at={[28, height - 66, width - 56, 47]}
        text="{num1=0}/{num2=0}"
        size={font.body}
        align="center"
        color={state.pick(ink.good, ink.bad, ink.good, ink.soft)}
      />
      <Tick x={width - 48} y={-10} size={58} when={state.is('enough', 'given')} />
      <More x={width - 48} y={-10} size={58} />
      <image src={emoji('locked')} at={[width - 52, -14, 64, 64]} when={state.is('unknown')} />
      <Chosen width={width} height={height} when={choice.is('yes')} />
    </button>
  );
};

/** In a row of three, beside other things. */
export const OrderFlower = component(<Wanted width={178} height={244} />);
/** Where the order has the page for itself. */
export const OrderFlowerLarge = component(<Wanted width={430} height={336} />);
