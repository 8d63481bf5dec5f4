/** @jsxImportSource @uikit */
import { Button, font, ground, Hero, ink, PrimaryButton, Profile, rim, Section, SideButton } from '@theme';
import { component, emoji, pages } from '@uikit';
import { LitStars } from './parts';

/**
 * Shows one collectible with its stars and its effect, and offers the one step that is possible
 * next, chosen by the state controller, while the quality controller colours the whole profile.
 */
const quality = pages('Quality', 6);
/**
 * Only one of the three feet is shown. The first button serves both stars and missing, with 升 星 or
 * 获 取 on it; the two middle values of its pick merely fill the places of pages on which it is
 * hidden.
 */
const state = pages('TypeCtrl', 'stars', 'quality', 'highest', 'missing');

/**
 * Both buttons start at 276 and are 440 wide, which centres them in the 992 of the foot. Changing
 * the width means moving x too.
 */
export const CollectionDetails = component(
  <Profile
    title="收藏品"
    pages={[quality, state]}
    by={quality}
    hero={<Hero name="icon" of="thing" />}
    beside={<SideButton name="BtnPreview" icon={emoji('magnifying-glass-tilted-left')} text="预  览" x={908} />}
    name="lbName"
    job="lbDesc"
    stars={<LitStars name="ItemStarLv" size={52} />}
    buttons={
      <panel width={992} height={124}>
        <panel x={276} when={state.is('stars', 'missing')}>
          <Button
            tone="orange"
            name="BtnGetway"
            text={state.pick('升 星', '升 星', '升 星', '获 取')}
            width={440}
            dot
          />
        </panel>
        <panel x={276} when={state.is('quality')}>
          <PrimaryButton name="BtnQuality" text="升 品" width={440} dot />
        </panel>
        <text
          width={992}
          height={124}
          text="已满级"
          size={font.heading}
          align="center"
          color={ink.good}
          when={state.is('highest')}
        />
      </panel>
    }
  >
    <Section title="藏品效果">
      <panel width={992} height={112}>
        <box width={992} height={112} radius={36} fill={ground.better} border={rim.better} />
        <text name="lbEffect" at={[30, 0, 932, 110]} size={font.heading} align="center" color={ink.good} />
      </panel>
    </Section>
  </Profile>,
);
