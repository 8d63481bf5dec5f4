/** @jsxImportSource @uikit */
// Two gifts that are bought once and bring something on each of three days.
import {
  edge,
  font,
  ground,
  ink,
  lift,
  Popup,
  PrimaryButton,
  QualityFrame,
  quality,
  rest,
  rim,
  SecondaryButton,
  sand,
  Tab,
  Tick,
} from '@theme';
import { component, emoji, type Fill, type ObjectProps, pages, selected } from '@uikit';
import { shine } from '../Common/theme/shine';

const vip = pages('VipCtrl', 'no', 'yes');
/**
 * The tick and the grey depend on taken alone; plain and waiting look the same here.
 */
const taken = pages('TypeCtrl', 'plain', 'waiting', 'taken');

/**
 * The square of the picture. The button is 40 higher, 156, to hold the amount below it.
 */
const side = 116;
/**
 * The highlight and the marker start invisible and untouchable, so a reward is plain until one of
 * them is turned on. The marker's frame runs 6 outside the square on all sides, 128 in all. Its
 * move t1 starts and ends with scale 1 and alpha 1, so it can be repeated without a jump.
 */
const DayReward = (p: ObjectProps & { name: string }) => (
  <button {...p} width={side} height={side + 40} pages={[quality, vip, taken]}>
    <panel width={side} height={side} greyed={taken.pick(false, false, true)}>
      <QualityFrame width={side} height={side} />
      <image name="icon" at={[14, 12, 88, 88]} floor={10} />
    </panel>
    <text name="nums" at={[0, side - 2, side, 42]} text="x1" size={font.label} align="center" color={ink.dark} />
    <skeleton name="highlight" src={shine} at={[side / 2 - 1, side - 20, 1, 1]} visible={false} touchable={false} />
    <panel
      name="marker"
      width={side}
      height={side}
      visible={false}
      touchable={false}
      moves={{ t1: { time: 1.2, scale: [1, 1.07, 1], alpha: [1, 0.6, 1] } }}
    >
      <box at={[-6, -6, side + 12, side + 12]} radius={34} border={rim.ready} borderWidth={7} />
    </panel>
    <Tick x={side - 40} y={-10} size={48} when={taken.is('taken')} />
  </button>
);

/**
 * Colours the plate of the day and nothing more. The two rewards on it have their own page for
 * being taken, which has to be set as well.
 */
const day = pages('StateCtrl', 'later', 'ready', 'taken');

/**
 * The two rewards sit evenly: 11 + 116 + 10 + 116 + 11 = 264. Three days fill the list below to
 * the last point, 3 * 264 + 2 * 20 = 832, so a wider day or a larger gap would no longer fit.
 */
export const GiftDay = component(
  <panel width={264} height={256} pages={[day]}>
    <box
      width={264}
      height={256}
      radius={32}
      fill={day.pick<Fill>(ink.white, ground.ready, sand)}
      border={day.pick(edge, rim.ready, sand)}
      borderWidth={5}
      shadow={rest}
    />
    <text name="lbDay" at={[12, 10, 240, 58]} text="第{day=1}天" size={font.body} align="center" color={ink.dark} />
    <DayReward name="first" x={11} y={80} />
    <DayReward name="second" x={137} y={80} />
  </panel>,
);

/**
 * The two tabs choose the page, and with it the colour, the outline of the slogan and what is on
 * show. Gift has the full figure, the service bonus and the skill; grand has the wrapped present.
 * Both know the move FX3DayGift_02: the panel of the figure slides in from 300 at the right, while
 * the present grows from 0.4 to full size. FX3DayGift brings that panel from the left. The clip
 * keeps whatever slides in inside the rounded plate's area.
 */
const gift = pages('GiftBagCtrl', 'gift', 'grand');
/**
 * Offered shows the price, due and waiting the same button for collecting, at the same x. Nothing
 * in the layout tells due from waiting, so a difference between them has to be made on the button
 * itself.
 */
const state = pages('StateCtrl', 'due', 'offered', 'waiting');

/**
 * Has to stand inside a toggle button, since the tick follows that button's selected state. The
 * square stays, the tick of 52 lies 4 inside it.
 */
const Check = () => (
  <>
    <box width={60} height={60} radius={18} fill={ink.white} border={edge} />
    <Tick x={4} y={4} size={52} when={selected.is('yes')} />
  </>
);

/** A name that code cannot have. */
const ThreeDayGift = component(
  <Popup title="三日豪礼" pages={[gift, state]} gap={24}>
    <row width={832} gap={16}>
      <Tab name="btnGiftBag" text="惊喜礼包" width={408} selects={gift.is('gift')} dot />
      <Tab name="btnGiftBag1" text="豪华礼包" width={408} selects={gift.is('grand')} dot />
    </row>
    <panel width={832} height={500}>
      <box width={832} height={500} radius={40} fill={gift.pick<Fill>(ground.orange, ground.violet)} border={edge} />
      <panel width={832} height={500} clip>
        <box at={[386, 424, 420, 60]} radius={30} fill={ground.wood} border={rim.wood} shadow={rest} />
        <panel
          width={832}
          height={500}
          moves={{
            FX3DayGift: { time: 0.5, x: [-300, 14, 0], alpha: [0, 1, 1] },
            FX3DayGift_02: { time: 0.5, x: [300, -14, 0], alpha: [0, 1, 1] },
          }}
        >
          <panel name="staff" at={[246, 0, 700, 500]}>
            <panel width={700} height={500} moves={{ t0: { time: 2, y: [0, -8, 0] } }}>
              <skeleton name="anim" src={shine} at={[340, 300, 1, 1]} scale={2.2} touchable={false} />
              <image name="showcase" src="ui://Icons/skin_10902_full" at={[168, 6, 330, 456]} when={gift.is('gift')} />
            </panel>
          </panel>
        </panel>
        <image
          src={emoji('wrapped-gift')}
          at={[440, 112, 320, 320]}
          when={gift.is('grand')}
          moves={{ FX3DayGift_02: { time: 0.6, scale: [0.4, 1.1, 1] } }}
        />
      </panel>
      <text
        at={[32, 28, 400, 140]}
        text="买一次，领三天"
        size={56}
        color={ink.white}
        outline={gift.pick(rim.sign, rim.violet)}
      />
      <panel x={32} y={200} when={gift.is('gift')}>
        <box width={330} height={76} radius={38} fill={ink.white} shadow={rest} />
        <image src={emoji('bellhop-bell')} at={[14, 8, 58, 58]} />
        <text name="lbAttribute" at={[84, 0, 230, 74]} text="服务 +{nums=0}" size={font.body} color={ink.good} />
      </panel>
      <button name="itemSkill" at={[32, 300, 330, 92]} when={gift.is('gift')}>
        <box width={330} height={92} radius={40} fill={ground.cream} border={rim.cream} shadow={lift} />
        <image src={emoji('sparkles')} at={[18, 14, 62, 62]} />
        <text at={[92, 0, 220, 90]} text="专属技能" size={font.body} color={ink.dark} />
      </button>
    </panel>
    <list name="list" item={GiftDay} horizontal width={832} height={268} gap={20} margin={0} />
    <panel width={832} height={124}>
      <PrimaryButton name="btnBuy" text="¥6" x={216} when={state.is('offered')} />
      <SecondaryButton name="btnGet" text="领取" x={216} when={state.is('due', 'waiting')} />
    </panel>
    <panel name="compTodayNoTip" width={360} height={64}>
      <button name="btnNoTip" toggle width={360} height={64}>
        <Check />
        <text at={[76, 0, 280, 60]} text="今日不再提示" size={font.label} color={ink.soft} />
      </button>
    </panel>
  </Popup>,
);

/**
 * An identifier cannot begin with a digit, but an export may carry any string as its name. The
 * module that package.ts collects therefore has the key 3DayGift, while the code in here says
 * ThreeDayGift. An import by name needs the quotes too, and a new name for it.
 */
export { ThreeDayGift as '3DayGift' };
