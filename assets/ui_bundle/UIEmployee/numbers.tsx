/** @jsxImportSource @uikit */
// Rows of properties, and what training costs.
import { Cost, ink, onward, StatLine, type } from '@theme';
import { component, emoji, pages } from '@uikit';

const next = pages('StateCtrl', 'more', 'same', 'highest');

/** A property now and after the next step; on the last page: with all stars. */
export const Improvement = component(
  <panel width={992} height={72} pages={[next]}>
    <StatLine width={992} height={72} names={{ icon: 'icon', name: 'lbName' }} />
    <text
      name="lbAddValue"
      x={500}
      width={150}
      height={70}
      size={type.label}
      align="right"
      color={ink.good}
      when={next.is('more')}
    />
    <text
      x={500}
      width={150}
      height={70}
      text="满星"
      size={type.label}
      align="right"
      color={ink.soft}
      when={next.is('highest')}
    />
    <text
      name="lbCurrentValue"
      x={next.pick(664, 840, 664)}
      width={130}
      height={70}
      text="0"
      size={type.body}
      align="right"
      color={ink.dark}
    />
    <panel when={next.is('more', 'highest')}>
      <image src={onward} x={804} y={16} width={44} height={40} />
      <text
        name="lbNextValue"
        x={854}
        width={116}
        height={70}
        text="0"
        size={type.heading}
        align="right"
        color={ink.good}
      />
    </panel>
  </panel>,
);

export const TrainingCost = component(<Cost icon={emoji('coin')} />);
