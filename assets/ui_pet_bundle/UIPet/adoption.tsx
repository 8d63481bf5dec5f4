/** @jsxImportSource @uikit */
// A pet finds a home, and can later get another name.
import {
  ButtonBody,
  Card,
  Counter,
  edge,
  ink,
  Popup,
  PriceButton,
  rest,
  rim,
  SecondaryButton,
  Status,
  type,
} from '@theme';
import { component, emoji, pages } from '@uikit';
import { lawn } from './pictures';

const owner = pages('Purchased', 'no', 'yes');
const which = pages('TypeCtrl', 'cat', 'dog', 'rabbit');

export const PetAdoptionItem = component(
  <panel width={300} height={760} pages={[owner, which]}>
    <box width={300} height={760} radius={40} fill={ink.white} border={edge} shadow={rest} />
    <image src={lawn} x={14} y={14} width={272} height={272} />
    <image
      src={which.pick('ui://Icons/pet_skin_1_1', 'ui://Icons/pet_skin_2_1', 'ui://Icons/pet_skin_3_1')}
      x={26}
      y={46}
      width={248}
      height={220}
      touchable={false}
    />
    <text name="lbName" x={16} y={296} width={268} height={72} size={type.heading} align="center" color={ink.dark} />
    <text name="lbDesc" x={20} y={364} width={260} height={142} size={type.label} align="center" color={ink.soft} />
    <Card x={20} y={518} width={260} height={92}>
      <text x={16} width={84} height={90} text="附赠" size={type.label} color={ink.soft} />
      <image name="icon" x={100} y={12} width={68} height={68} />
      <text name="lbNums" x={172} width={80} height={90} text="x1" size={type.body} color={ink.dark} />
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

export const Adoption = component(
  <Popup title="领养宠物" width={1020}>
    <panel width={952} height={84}>
      <text x={16} width={600} height={84} text="谁和你一起回家？" size={type.heading} color={ink.dark} />
      <Counter name="gems" item="GEM" plus x={636} y={4} />
    </panel>
    <list name="list" item={PetAdoptionItem} horizontal center width={952} height={780} gap={16} margin={10} />
  </Popup>,
);

const price = pages('FreeCtrl', 'free', 'priced');

export const Named = component(
  <Popup title="改名" width={860}>
    <panel width={360} height={320}>
      <image src={lawn} x={20} width={320} height={320} />
      <image name="icon" x={20} y={24} width={320} height={284} />
    </panel>
    <panel width={640} height={116}>
      <box width={640} height={112} radius={44} fill={ink.white} border={edge} />
      <input
        name="inputName"
        x={36}
        width={510}
        height={110}
        size={type.title}
        align="center"
        color={ink.dark}
        placeholder="它的名字"
        maxLength={12}
      />
      <image src={emoji('pencil')} x={556} y={28} width={56} height={56} touchable={false} />
    </panel>
    <Counter name="gems" item="GEM" plus />
    <button name="btnChangeName" width={420} height={124} pages={[price]}>
      <ButtonBody width={420} height={124} tone={price.pick('green', 'orange')} />
      <text
        x={24}
        y={18}
        width={372}
        height={76}
        text="免费改名"
        size={44}
        align="center"
        color={ink.white}
        outline={rim.green}
        when={price.is('free')}
      />
      <panel when={price.is('priced')}>
        <text
          x={36}
          y={18}
          width={180}
          height={76}
          text="改名"
          size={44}
          align="center"
          color={ink.white}
          outline={rim.orange}
        />
        <box x={230} y={24} width={66} height={66} radius={33} fill={ink.white} />
        <image src={emoji('gem-stone')} x={239} y={33} width={48} height={48} />
        <text name="title" x={304} y={18} width={92} height={76} size={40} color={ink.white} outline={rim.orange} />
      </panel>
    </button>
  </Popup>,
);
