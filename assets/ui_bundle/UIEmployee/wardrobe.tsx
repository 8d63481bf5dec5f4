/** @jsxImportSource @uikit */
// Every outfit of somebody, on the very person.
import {
  Button,
  Chosen,
  Counter,
  Medal,
  PrimaryButton,
  Profile,
  QualityFrame,
  RedDot,
  SecondaryButton,
  Status,
  staffQuality,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { changeSkin } from './change-skin';
import { Bust, Figure } from './people';

/**
 * Lets somebody try on outfits: a row of OutfitCells below, the person large above, and one action
 * for the outfit on show. A cell and the page both have a StateCtrl with the same first four pages
 * in the same order, and the page adds preview. They are separate controllers, so both have to be
 * set when an outfit changes hands.
 */
const state = pages('StateCtrl', 'missing', 'waiting', 'owned', 'worn');
/**
 * Here yes is the first page, so a cell starts as chosen unless it is told otherwise.
 */
const choice = pages('SelectCtrl', 'yes', 'no');

/**
 * An owned outfit that is not worn has no plate at all. A missing one is greyed inside its frame,
 * while frame, medal and plate keep their colours.
 */
export const OutfitCell = component(
  <button width={228} height={300} pages={[staffQuality, state, choice]}>
    <QualityFrame width={228} height={300} by={staffQuality} />
    <panel x={12} y={12} greyed={state.pick(true, false)}>
      <Bust name="Icon" width={204} height={276} />
    </panel>
    <Medal by={staffQuality} x={8} y={8} size={72} />
    <Status is="locked" x={30} y={236} width={168} when={state.is('missing')} />
    <Status is="new" text="未 激 活" x={30} y={236} width={168} when={state.is('waiting')} />
    <Status is="used" text="穿 戴 中" x={30} y={236} width={168} when={state.is('worn')} />
    <Chosen width={228} height={300} when={choice.is('yes')} />
    <RedDot x={196} y={-10} />
  </button>,
);

/**
 * Preview has no button, just a plate, so nothing can be put on or taken off from it.
 */
const shown = pages('StateCtrl', 'missing', 'waiting', 'owned', 'worn', 'preview');
const many = pages('ListCtrl', 'few', 'many');

/**
 * The page picks one of three buttons or the plate. BtnSkin serves both missing and owned, and its
 * middle text 未激活 is there to keep the order: waiting hides the button, but without that entry
 * owned would not get 穿戴. The change animation lies after Current, so it plays over figure and
 * medal; it starts hidden, at x 325, the middle of the 650 wide panel.
 */
export const Wardrobe = component(
  <Profile
    title="衣橱"
    pages={[staffQuality, shown, many]}
    by={staffQuality}
    counters={<Counter name="n45" item="GEM" plus />}
    hero={
      <panel width={650} height={832}>
        <panel name="Current" width={650} height={832}>
          <Figure name="Icon" scale={0.84} x={52} y={133} />
          <Medal name="Quality" by={staffQuality} x={262} y={776} size={126} />
        </panel>
        <skeleton name="ChangeSkinAnim" src={changeSkin} at={[325, 520, 1, 1]} visible={false} />
      </panel>
    }
    medal={<image src={emoji('t-shirt')} width={116} height={116} />}
    name="lbName"
    buttons={
      <panel width={992} height={132}>
        <Button
          name="BtnSkin"
          tone="orange"
          text={shown.pick('前往获取', '未激活', '穿  戴')}
          x={216}
          width={560}
          height={132}
          when={shown.is('missing', 'owned')}
        />
        <PrimaryButton
          name="BtnActive"
          text="前往晋升"
          icon={emoji('glowing-star')}
          x={216}
          width={560}
          height={132}
          when={shown.is('waiting')}
        />
        <SecondaryButton name="BtnUnequipped" text="脱 下" x={216} width={560} height={132} when={shown.is('worn')} />
        <Status is="owned" text="预览中" x={376} y={42} width={240} when={shown.is('preview')} />
      </panel>
    }
  >
    <panel width={992} height={340}>
      <panel width={992} height={340} pinX="center" grow>
        <list name="List" item={OutfitCell} horizontal width={992} height={340} gap={16} margin={14} />
      </panel>
    </panel>
  </Profile>,
);
