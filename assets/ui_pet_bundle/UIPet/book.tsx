/** @jsxImportSource @uikit */
// All pets there are: those at home with their picture, the others in the box they wait in.
import { edge, font, ink, PrimaryButton, QuietButton, RedDot, rest, Screen, sand } from '@theme';
import { component, type Fill, pages } from '@uikit';
import { lawn, shelterBox } from './pictures';

/**
 * The key is the same as in adoption.tsx, but here the page for a pet at home comes first and
 * there it comes second, so a page position cannot be carried from one to the other.
 */
const owner = pages('Purchased', 'owned', 'missing');

/**
 * Nickname and default name share one rectangle, as do the two buttons, and the owner page lets
 * one of each through. The waiting pet must be drawn before its box: the portrait ends at 30 + 260
 * = 290, while the front of the box begins at 222 + 30 = 252 and hides the lowest 38.
 */
export const PetBookItem = component(
  <button width={936} height={456} pages={[owner]}>
    <box width={936} height={456} radius={44} fill={owner.pick<Fill>(ink.white, sand)} border={edge} shadow={rest} />
    <panel at={[24, 24, 408, 408]}>
      <image src={lawn} width={408} height={408} />
      <image name="icon1" at={[14, 44, 380, 338]} when={owner.is('owned')} />
      <panel when={owner.is('missing')}>
        <image name="icon2" at={[74, 30, 260, 260]} />
        <image src={shelterBox} at={[24, 222, 360, 180]} />
      </panel>
    </panel>
    <text name="lbNickname" at={[468, 44, 420, 76]} size={font.title} color={ink.dark} when={owner.is('owned')} />
    <text name="lbDefaultName" at={[468, 44, 420, 76]} size={font.title} color={ink.dark} when={owner.is('missing')} />
    <text name="lbDesc" at={[468, 122, 420, 120]} size={font.body} color={ink.soft} />
    <panel x={468} y={300}>
      <QuietButton name="btnDetails" text="看看它" width={400} height={116} when={owner.is('owned')} />
      <PrimaryButton name="btnGet" text="带它回家" width={400} height={116} when={owner.is('missing')} />
    </panel>
    <RedDot x={908} y={-8} />
  </button>,
);

/**
 * The rows are as wide as the list's content, so no column count is given.
 */
export const PetBook = component(
  <Screen title="宠物图鉴" list={<list name="list" item={PetBookItem} gap={22} margin={16} />} />,
);
