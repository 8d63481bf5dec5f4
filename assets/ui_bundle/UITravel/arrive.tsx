/** @jsxImportSource @uikit */
// The truck comes home with presents.
import { font, Hero, ink, Moment, PrimaryButton, Prize } from '@theme';
import { component, emoji } from '@uikit';
import { post } from './road';

/**
 * The prize is centred by its x: (190 - 156) / 2 = 17.
 */
export const Souvenir = component(
  <button width={190} height={232}>
    <Prize size={156} x={17} />
    <text name="lbName" at={[0, 162, 190, 70]} size={font.small} align="center" color={ink.soft} />
  </button>,
);

/**
 * The postcard starts hidden over the luggage, so it must be made visible before it is played.
 * Four souvenirs fill the list exactly: 4 * 190 + 3 * 24 = 832.
 */
export const Arrive = component(
  <Moment
    title="旅行收获"
    hero={
      <panel width={480} height={446}>
        <Hero src={emoji('luggage')} of="thing" />
        <skeleton name="illust" src={post} width={480} height={446} visible={false} touchable={false} />
      </panel>
    }
    lines={<list name="list" item={Souvenir} horizontal center width={832} height={232} gap={24} />}
  >
    <PrimaryButton name="btnGet" text="收取" width={420} height={130} />
  </Moment>,
);
