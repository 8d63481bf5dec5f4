/** @jsxImportSource @uikit */
// What a pet asks for in its yard: food and strokes.
import { Card, edge, font, ink, Popup, PrimaryButton, ProgressBar, QuietButton, rest, Step } from '@theme';
import { component, emoji, pages } from '@uikit';
import { hearts } from '../../common_bundle/World/effects';
import { lawn } from './pictures';

/**
 * With 'none' the portrait turns grey, the line about what is left takes the warning colour, and
 * the counting buttons give way to the one that leads to the shop.
 */
const food = pages('StateCtrl', 'some', 'none');
/** The line about affection, with the gap below it. */
const unsaid = 92;

/**
 * When the bowl is empty the affection line is hidden but its place in the column remains. The
 * foot therefore moves up by `unsaid`, and the popup is told of the same 92 through `spare`. The
 * line is 64 high, which leaves 28 for the gap; if either changes, `unsaid` has to follow, or the
 * foot will overlap the text above or stand too far below it. Both main buttons keep x 180, since
 * 180 + 420 + 180 is the full 780.
 */
export const Feeding = component(
  <Popup title="开饭啦" width={880} spare={food.pick(0, unsaid)} pages={[food]}>
    <panel width={320} height={320}>
      <image src={lawn} width={320} height={320} />
      <panel greyed={food.pick(false, true)}>
        <image name="icon" at={[40, 40, 240, 240]} />
      </panel>
    </panel>
    <text
      name="lbHeld"
      width={640}
      height={50}
      text="还有 {nums=0} 份"
      size={font.body}
      align="center"
      color={food.pick(ink.soft, ink.bad)}
    />
    <panel width={420} height={64} when={food.is('some')}>
      <image src={emoji('red-heart')} at={[20, 0, 64, 64]} />
      <text name="lbFavour" at={[100, 0, 320, 62]} text="亲密度 +{nums=5}" size={font.heading} color={ink.good} />
    </panel>
    <panel width={780} height={250}>
      <panel when={food.is('some')}>
        <QuietButton name="btnMin" text="最少" width={140} height={92} />
        <Step name="btnMinus" x={166} y={4} />
        <Card x={272} y={6} width={236} height={80}>
          <text name="lbNums" width={236} height={78} text="1" size={font.title} align="center" color={ink.dark} />
        </Card>
        <Step name="btnPlus" x={530} y={4} isMore />
        <QuietButton name="btnMax" text="最多" x={640} width={140} height={92} />
        <PrimaryButton name="btnFeeding" text="喂它" x={180} y={126} width={420} />
      </panel>
      <panel y={-unsaid} when={food.is('none')}>
        <text
          at={[40, 0, 700, 96]}
          text="碗空了，去商店买点它爱吃的吧"
          size={font.heading}
          align="center"
          color={ink.dark}
        />
        <PrimaryButton name="btnShop" text="去商店" x={180} y={126} width={420} />
      </panel>
    </panel>
  </Popup>,
);

/**
 * Uses the same key as `food`, but hangs on the other popup. 'full' swaps the bar for the button
 * that hands out the gift.
 */
const stroked = pages('StateCtrl', 'filling', 'full');
/**
 * The names must agree with the list that Stroke walks through, because each skeleton is shown by
 * `is(kind)`.
 */
const which = pages('PetId', 'cat', 'dog', 'rabbit');

/**
 * The place in the list gives the number of the pet: cat has i = 0 and becomes pet1 with
 * Spines/Pet_1, rabbit has i = 2 and becomes pet3 with Pet_3. A new order would put the wrong
 * animal on a page. The three lie on the same spot inside btnTouchPet, one visible at a time. The
 * hearts are drawn above that button, so they are not touchable and strokes still reach the pet.
 * The small turned square comes before the speech bubble, which covers all but the tip below its
 * edge.
 */
export const Stroke = component(
  <Popup title="摸摸它" width={940} pages={[stroked, which]}>
    <panel width={860} height={860}>
      <image src={lawn} at={[20, 20, 820, 820]} />
      <button name="btnTouchPet" at={[130, 230, 600, 540]}>
        {(['cat', 'dog', 'rabbit'] as const).map((kind, i) => (
          <skeleton
            name={`pet${i + 1}`}
            src={`pet_bundle://Spines/Pet_${i + 1}`}
            play="idle_1"
            scale={4}
            width={560}
            height={520}
            when={which.is(kind)}
          />
        ))}
      </button>
      <skeleton
        name="hearts"
        src={hearts}
        play="show"
        scale={3.4}
        at={[130, 60, 600, 520]}
        touchable={false}
        visible={false}
      />
      <panel x={90} y={56}>
        <box at={[320, 126, 40, 40]} angle={45} radius={8} fill={ink.white} />
        <box width={680} height={150} radius={50} fill={ink.white} border={edge} borderWidth={5} shadow={rest} />
        <text
          name="lbDialogue"
          at={[36, 10, 608, 128]}
          text="轻轻摸摸我吧！"
          size={font.heading}
          align="center"
          color={ink.dark}
        />
      </panel>
    </panel>
    <panel width={780} height={130}>
      <panel when={stroked.is('filling')}>
        <ProgressBar name="progressBar" x={60} y={34} width={690} height={62} tone="orange" />
        <image src={emoji('red-heart')} at={[6, 10, 110, 110]} />
      </panel>
      <PrimaryButton name="btnGetRewards" text="收下礼物" x={180} width={420} when={stroked.is('full')} />
    </panel>
  </Popup>,
);
