/** @jsxImportSource @uikit */
// What Halloween has to wear and to cook.
import { edge, font, ink, Popup, PriceButton, rest } from '@theme';
import { type Children, component, emoji, type Source } from '@uikit';

/**
 * The children stand between the picture, which ends at 138, and the price, which begins at 548.
 * Each row needs its own `button` name, since that is what tells one purchase from another.
 */
const Row = (p: { icon: Source; button: string; children: Children }) => (
  <panel width={800} height={150}>
    <box width={800} height={150} radius={34} fill={ink.white} border={edge} shadow={rest} />
    <image src={p.icon} at={[26, 19, 112, 112]} />
    {p.children}
    <PriceButton name={p.button} icon={emoji('gem-stone')} x={548} y={24} width={232} height={104} />
  </panel>
);
/**
 * Without `y` the name stands alone: 70 high from 40, so 40 remain above and below in a row of
 * 150. With `y` it is 52 high, so that two fit: 20 to 72 and 74 to 126. Its right end, 160 + 370 =
 * 530, stays clear of the price.
 */
const Name = (p: { name: string; y?: number; text: string }) => (
  <text
    name={p.name}
    at={[160, p.y ?? 40, 370, p.y === undefined ? 70 : 52]}
    text={p.text}
    size={font.body}
    color={ink.dark}
  />
);

/**
 * The first row sells two recipes with one button, hence its two names; each other row has one.
 */
export const Helloween = component(
  <Popup title="万圣节" dress="halloween" gap={18}>
    <Row icon={emoji('jack-o-lantern')} button="btnPayCookbook">
      <Name name="lbCookbook1" y={20} text="南瓜浓汤" />
      <Name name="lbCookbook2" y={74} text="幽灵棉花糖" />
    </Row>
    <Row icon={emoji('person-mage')} button="btnPayBossSkin">
      <Name name="lbBossSkin" text="老板的巫师袍" />
    </Row>
    <Row icon={emoji('person-vampire')} button="btnPayCashierSkin">
      <Name name="lbCashierSkin" text="收银员的斗篷" />
    </Row>
    <Row icon={emoji('black-cat')} button="btnPayPet1">
      <Name name="lbPetSkin1" text="小巫猫" />
    </Row>
    <Row icon={emoji('bat')} button="btnPayPet2">
      <Name name="lbPetSkin2" text="蝙蝠翅膀" />
    </Row>
    <Row icon={emoji('ghost')} button="btnPayPet3">
      <Name name="lbPetSkin3" text="小幽灵" />
    </Row>
  </Popup>,
);
