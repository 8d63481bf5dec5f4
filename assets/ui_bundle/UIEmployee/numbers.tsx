/** @jsxImportSource @uikit */
// Rows of properties, and what training costs.
import { Cost, font, ink, onward, StatLine } from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * The current value moves to make room. On "more" it stands at 664, then the arrow at 804 and the
 * next value at 854. On "same" it goes to 840, where it ends at 970 like a next value would. On
 * "highest" it moves back to 500 and the arrow to 640, so that the label fits in at 690.
 */
const next = pages('StateCtrl', 'more', 'same', 'highest');

/** A property now and after the next step; on the last page: with all stars. */
export const Improvement = component(
  <panel width={992} height={72} pages={[next]}>
    <StatLine width={992} height={72} names={{ icon: 'icon', name: 'lbName' }} />
    <text
      name="lbAddValue"
      at={[500, 0, 150, 70]}
      size={font.label}
      align="right"
      color={ink.good}
      when={next.is('more')}
    />
    <text
      at={[690, 0, 154, 70]}
      text="满星"
      size={font.label}
      align="right"
      color={ink.soft}
      when={next.is('highest')}
    />
    <text
      name="lbCurrentValue"
      at={[next.pick(664, 840, 500), 0, 130, 70]}
      text="0"
      size={font.body}
      align="right"
      color={ink.dark}
    />
    <panel when={next.is('more', 'highest')}>
      <image src={onward} at={[next.pick(804, 804, 640), 16, 44, 40]} />
      <text name="lbNextValue" at={[854, 0, 116, 70]} text="0" size={font.heading} align="right" color={ink.good} />
    </panel>
  </panel>,
);

/**
 * Only the picture is chosen here; everything else is left to the defaults of Cost.
 */
export const TrainingCost = component(<Cost icon={emoji('coin')} />);
