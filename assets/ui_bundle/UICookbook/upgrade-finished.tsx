/** @jsxImportSource @uikit */
import { Hero, Moment, PrimaryButton, Stars, StatLine } from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * Given whole to Stars, and listed on the Moment so that code can turn it.
 */
const stars = pages('CurrStarLv', 6);

/**
 * Both lines call their texts lbCurr and lbNext, so code must go through Taste or Price to reach
 * the right pair.
 */
export const UpgradeFinished = component(
  <Moment
    title="菜品改良"
    pages={[stars]}
    hero={<Hero name="Icon" of="thing" />}
    name="lbName"
    stars={<Stars by={stars} size={64} />}
    readOnly
    lines={
      <>
        <StatLine
          name="Taste"
          icon={emoji('face-savoring-food')}
          text="美味"
          names={{ value: 'lbCurr', next: 'lbNext' }}
        />
        <StatLine name="Price" icon={emoji('coin')} text="售价" names={{ value: 'lbCurr', next: 'lbNext' }} />
      </>
    }
  >
    <PrimaryButton name="BtnClose" text="太棒了" width={420} height={130} />
  </Moment>,
);
