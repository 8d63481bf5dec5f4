/** @jsxImportSource @uikit */
// A pet comes, is found, or loves the player more.
import {
  edge,
  font,
  ground,
  Hero,
  ink,
  Moment,
  PrimaryButton,
  Prize,
  paper,
  SecondaryButton,
  VideoButton,
} from '@theme';
import { component, emoji, pages } from '@uikit';

/** What a pet brings. */
export const Gift = component(
  <button width={170} height={206}>
    <Prize size={150} x={10} />
    <text name="lbName" at={[0, 156, 170, 48]} size={font.small} align="center" color={ink.soft} />
  </button>,
);

/**
 * Decides three things together: the title, what stands in the middle, and the buttons below.
 */
const state = pages('StateCtrl', 'naming', 'found');
/**
 * Matters on the 'found' page only, since both panels that ask for it lie inside that one.
 */
const double = pages('ReceiveCtrl', 'video', 'gems');
/**
 * Hangs on the little price tag rather than on the whole moment, and changes nothing but the
 * colour of the number: dark, warning or soft, in the order of the pages.
 */
const enough = pages('EnoughCtrl', 'yes', 'no', 'over');

/**
 * The middle part keeps 760 × 206 on both pages, so the buttons do not jump between naming a pet
 * and showing what was found. The single button is centred with 270 on either side of 420; the
 * pair fills the same 960 as 30 + 420 + 60 + 420 + 30. The price tag rises 34 above its button and
 * is not touchable, so a tap on it goes to the button.
 */
export const Success = component(
  <Moment
    title={state.pick('新伙伴', '找到啦')}
    pages={[state, double]}
    stand="basket"
    hero={<Hero name="icon" of="face" />}
    name="lbName"
    note="lbDes"
    lines={
      <panel width={760} height={206}>
        <panel when={state.is('naming')}>
          <text width={760} height={56} text="给它起个名字吧" size={font.body} align="center" color={ink.soft} />
          <box at={[90, 70, 580, 104]} radius={40} fill={ink.white} border={edge} />
          <input
            name="inputName"
            at={[120, 72, 520, 100]}
            size={font.heading}
            align="center"
            color={ink.dark}
            placeholder="它的名字"
            maxLength={12}
          />
        </panel>
        <panel when={state.is('found')}>
          <list name="list" item={Gift} horizontal center at={[20, 0, 720, 206]} gap={14} />
        </panel>
      </panel>
    }
  >
    <panel width={960} height={130}>
      <panel when={state.is('naming')}>
        <PrimaryButton name="BtnConfirm" x={270} text="就叫这个" width={420} height={130} />
      </panel>
      <panel when={state.is('found')}>
        <SecondaryButton name="BtnGet" x={30} text="收下" width={420} height={130} />
        <panel when={double.is('video')}>
          <VideoButton name="BtnAdGet" x={510} text="双倍收下" width={420} height={130} />
        </panel>
        <panel when={double.is('gems')}>
          <PrimaryButton name="BtnGemGet" x={510} text="双倍收下" icon={emoji('gem-stone')} width={420} height={130}>
            <panel x={280} y={-34} pages={[enough]} touchable={false}>
              <box width={140} height={60} radius={30} fill={paper} border={ground.orange[1]} />
              <text
                name="nums"
                at={[10, 0, 120, 58]}
                text="5"
                size={font.body}
                align="center"
                color={enough.pick(ink.dark, ink.bad, ink.soft)}
              />
            </panel>
          </PrimaryButton>
        </panel>
      </panel>
    </panel>
  </Moment>,
);

/**
 * Has no pages, so there is one look and one button. The level in the text reads 2 until it is
 * set. Its gifts use the same item as the list in Success, with the same height of 206.
 */
export const PetFavorability = component(
  <Moment
    title="更亲密了"
    hero={<Hero name="icon" of="pet" />}
    name="lbTitle"
    text="亲密度 {level=2} 级"
    lines={<list name="list" item={Gift} horizontal center width={720} height={206} gap={14} />}
  >
    <PrimaryButton name="BtnGet" text="收下" width={420} height={130} />
  </Moment>,
);
