/** @jsxImportSource @uikit */
// All pets there are: those at home with their picture, the others in the box they wait in.
import { edge, ink, PrimaryButton, QuietButton, RedDot, rest, Screen, sand, type } from '@theme';
import { component, type Fill, pages } from '@uikit';
import { lawn, shelterBox } from './pictures';

const owner = pages('Purchased', 'owned', 'missing');

export const PetBookItem = component(
  <button width={936} height={456} pages={[owner]}>
    <box width={936} height={456} radius={44} fill={owner.pick<Fill>(ink.white, sand)} border={edge} shadow={rest} />
    <panel x={24} y={24} width={408} height={408}>
      <image src={lawn} width={408} height={408} />
      <image name="icon1" x={14} y={44} width={380} height={338} when={owner.is('owned')} />
      <panel when={owner.is('missing')}>
        <image name="icon2" x={74} y={30} width={260} height={260} />
        <image src={shelterBox} x={24} y={222} width={360} height={180} />
      </panel>
    </panel>
    <text
      name="lbNickname"
      x={468}
      y={44}
      width={420}
      height={76}
      size={type.title}
      color={ink.dark}
      when={owner.is('owned')}
    />
    <text
      name="lbDefaultName"
      x={468}
      y={44}
      width={420}
      height={76}
      size={type.title}
      color={ink.dark}
      when={owner.is('missing')}
    />
    <text name="lbDesc" x={468} y={122} width={420} height={120} size={type.body} color={ink.soft} />
    <panel x={468} y={300}>
      <QuietButton name="btnDetails" text="看看它" width={400} height={116} when={owner.is('owned')} />
      <PrimaryButton name="btnGet" text="带它回家" width={400} height={116} when={owner.is('missing')} />
    </panel>
    <RedDot x={908} y={-8} />
  </button>,
);

export const PetBook = component(
  <Screen title="宠物图鉴" list={<list name="list" item={PetBookItem} gap={22} margin={16} />} />,
);
