/** @jsxImportSource @uikit */
// A pet finds a home, and can later get another name.
import {
  ButtonBody,
  Card,
  Counter,
  edge,
  font,
  ink,
  Popup,
  PriceButton,
  rest,
  rim,
  SecondaryButton,
  Status,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { lawn } from './pictures';

/**
 * The card lists this in its pages, and the two `is` checks split its foot: 'no' shows the buying
 * buttons, 'yes' the mark of a pet that is already home, so the two cannot overlap.
 */
const owner = pages('Purchased', 'no', 'yes');
/**
 * The order counts, because `pick` in the card matches by position: cat takes pet_skin_1_1, dog
 * pet_skin_2_1 and rabbit pet_skin_3_1.
 */
const which = pages('TypeCtrl', 'cat', 'dog', 'rabbit');

/**
 * Later children lie over earlier ones, so the lawn comes before the pet. Both buying buttons
 * occupy the same 260 × 108 spot, and btnMoneyBuy starts hidden; whoever shows it has to hide
 * btnGemBuy, or one covers the other.
 */
export const PetAdoptionItem = component(
  <panel width={300} height={760} pages={[owner, which]}>
    <box width={300} height={760} radius={40} fill={ink.white} border={edge} shadow={rest} />
    <image src={lawn} at={[14, 14, 272, 272]} />
    <image
      src={which.pick('ui://Icons/pet_skin_1_1', 'ui://Icons/pet_skin_2_1', 'ui://Icons/pet_skin_3_1')}
      at={[26, 46, 248, 220]}
      touchable={false}
    />
    <text name="lbName" at={[16, 296, 268, 72]} size={font.heading} align="center" color={ink.dark} />
    <text name="lbDesc" at={[20, 364, 260, 142]} size={font.label} align="center" color={ink.soft} />
    <Card x={20} y={518} width={260} height={92}>
      <text at={[16, 0, 84, 90]} text="附赠" size={font.label} color={ink.soft} />
      <image name="icon" at={[100, 12, 68, 68]} />
      <text name="lbNums" at={[172, 0, 80, 90]} text="x1" size={font.body} color={ink.dark} />
    </Card>
    <panel x={20} y={628} when={owner.is('no')}>
      <PriceButton name="btnGemBuy" icon={emoji('gem-stone')} width={260} height={108} />
      <SecondaryButton name="btnMoneyBuy" width={260} height={108} visible={false} />
    </panel>
    <panel x={20} y={650} when={owner.is('yes')}>
      <Status is="owned" text="已到家" width={260} />
    </panel>
  </panel>,
);

/**
 * Three cards fill the list exactly: 3 × 300 wide, two gaps of 16 and a margin of 10 at each end
 * make 952. In height, 760 plus the two margins makes 780. A change to the card's size needs the
 * same sum done again here.
 */
export const Adoption = component(
  <Popup title="领养宠物" width={1020}>
    <panel width={952} height={84}>
      <text at={[16, 0, 600, 84]} text="谁和你一起回家？" size={font.heading} color={ink.dark} />
      <Counter name="gems" item="GEM" plus x={636} y={4} />
    </panel>
    <list name="list" item={PetAdoptionItem} horizontal center width={952} height={780} gap={16} margin={10} />
  </Popup>,
);

/**
 * Belongs to the button alone, not to the popup, and settles both its tone and its caption.
 */
const price = pages('FreeCtrl', 'free', 'priced');

/**
 * The two captions share one button, so exactly one `when` holds at a time: green with a plain
 * text, or orange with the gem and a price. The price goes into `title`, which can be seen on the
 * 'priced' page only. The gem sits in the middle of its white disc: 230 + 33 and 239 + 24 both
 * give 263.
 */
export const Named = component(
  <Popup title="改名" width={860}>
    <panel width={360} height={320}>
      <image src={lawn} at={[20, 0, 320, 320]} />
      <image name="icon" at={[20, 24, 320, 284]} />
    </panel>
    <panel width={640} height={116}>
      <box width={640} height={112} radius={44} fill={ink.white} border={edge} />
      <input
        name="inputName"
        at={[36, 0, 510, 110]}
        size={font.title}
        align="center"
        color={ink.dark}
        placeholder="它的名字"
        maxLength={12}
      />
      <image src={emoji('pencil')} at={[556, 28, 56, 56]} touchable={false} />
    </panel>
    <Counter name="gems" item="GEM" plus />
    <button name="btnChangeName" width={420} height={124} pages={[price]}>
      <ButtonBody width={420} height={124} tone={price.pick('green', 'orange')} />
      <text
        at={[24, 18, 372, 76]}
        text="免费改名"
        size={44}
        align="center"
        color={ink.white}
        outline={rim.green}
        when={price.is('free')}
      />
      <panel when={price.is('priced')}>
        <text at={[36, 18, 180, 76]} text="改名" size={44} align="center" color={ink.white} outline={rim.orange} />
        <box at={[230, 24, 66, 66]} radius={33} fill={ink.white} />
        <image src={emoji('gem-stone')} at={[239, 33, 48, 48]} />
        <text name="title" at={[304, 18, 92, 76]} size={40} color={ink.white} outline={rim.orange} />
      </panel>
    </button>
  </Popup>,
);
