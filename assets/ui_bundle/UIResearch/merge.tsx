/** @jsxImportSource @uikit */
// The merge game: four places that give, a cloth with thirty-five places, and the cards of those who wait.
import type { Picture } from '@engine';
import {
  Card,
  CardLock,
  Counter,
  clear,
  edge,
  Frame,
  font,
  groove,
  ground,
  ink,
  lift,
  Popup,
  PrimaryButton,
  paper,
  quality,
  qualityFrame,
  qualityGround,
  rest,
  rim,
  SecondaryButton,
  sand,
  Tick,
  VideoSign,
} from '@theme';
import { component, emoji, pages, selected } from '@uikit';
import { ShopVipIds } from '@/game/common/vocabulary';
import { tones } from '../../common_bundle/World/paint';
import { generators, picnicCloth } from './pantry';
import { merge, ready } from './pantry-effects';
import { HelpButton, Jars, Table } from './table';

/**
 * The side of one place on the cloth. The grid is 7 * 142 = 994 wide and 5 * 142 = 710 high, and
 * with a margin of 29 on every side it fills the 1052 by 768 frame exactly. Another size needs a
 * new frame and margin as well.
 */
const CELL = 142;
/**
 * Must stay odd for the checked pattern. The colour follows cell % 2 alone, so with seven columns
 * cell 7 starts the second row with the other colour, while an even number would give upright
 * stripes.
 */
const COLUMNS = 7;
/**
 * The frame ends at 792 + 768 = 1560 and the generators begin at 1580, so a sixth row would need
 * 142 more than there is room for.
 */
const ROWS = 5;

/**
 * In the picks below the values stand in this order: 'none' leaves the ground and border clear,
 * 'select' gives gold, 'task' gives green and also shows the tick.
 */
const prop = pages('StateCtrl', 'none', 'select', 'task');

/**
 * One thing lying on the cloth, exactly as large as a cell, so it can be put at a cell's corner
 * without an offset. The video sign and Effect start hidden, and Effect has no animation set to
 * play, so it must be both shown and started; its animations are `buhe` and `he` from the merge
 * effect. The countdown starts without text and uses the lowest strip, 104 + 38 = 142.
 */
export const ItemMixProp = component(
  <button width={CELL} height={CELL} pages={[prop]}>
    <box
      at={[5, 5, CELL - 10, CELL - 10]}
      radius={30}
      fill={prop.pick(clear, ground.gold[0], ground.better[1])}
      border={prop.pick(clear, rim.ready, tones.green[1])}
      borderWidth={6}
    />
    <image name="icon" at={[13, 11, 116, 116]} />
    <Tick x={94} y={-2} size={46} when={prop.is('task')} />
    <panel name="n6" x={84} y={-6} visible={false}>
      <VideoSign width={54} height={54} />
    </panel>
    <text
      name="lbCountdown"
      at={[0, 104, CELL, 38]}
      size={font.label}
      align="center"
      color={ink.white}
      outline={ink.dark}
    />
    <skeleton name="Effect" src={merge} at={[0, 0, CELL, CELL / 2]} visible={false} />
  </button>,
);

/** What a card asks for; selected while it lies on the cloth. */
export const ItemMixCondition = component(
  <button width={92} height={92}>
    <panel width={92} height={92} moves={{ t0: { time: 0.3, scale: [1, 1.3, 0.92, 1] } }}>
      <box
        width={92}
        height={92}
        radius={26}
        fill={selected.pick(sand, ground.better[1])}
        border={selected.pick(edge, tones.green[1])}
        borderWidth={5}
      />
      <image name="icon" at={[10, 8, 72, 72]} />
      <Tick x={58} y={-10} size={40} when={selected.is('yes')} />
    </panel>
  </button>,
);

/**
 * The two buttons share the same spot at y 222: 'open' offers the one-tap merge, 'met' the
 * delivery. 'claimed' shows neither, so a card that is on its way out can't be pressed again
 * through them.
 */
const card = pages('StateCtrl', 'open', 'met', 'claimed');
/**
 * Three cards take 960 of the 1000 wide TaskList. Inside a card three conditions need 3 * 92 + 2 *
 * 10 = 296, which fits the list's width of 300; a fourth would have to be scrolled to.
 */
const CARD = 320;

/**
 * The outer panel keeps the card's place while the inner one moves, so t1 doesn't disturb whatever
 * positions the card. In t1 the card first sinks by 18, still fully visible, then rises to -420
 * and fades. The "+20%" is only a starting text for lbNums. The CardLock takes two card ids here,
 * where the one on the research screen takes one.
 */
export const ItemMixTask = component(
  <panel width={CARD} height={330} pages={[card]}>
    <panel width={CARD} height={330} moves={{ t1: { time: 0.4, y: [0, 18, -420], alpha: [1, 1, 0] } }}>
      <box
        width={CARD}
        height={318}
        radius={36}
        fill={card.pick(ground.cream[0], ground.better[0], ground.better[0])}
        border={card.pick(edge, tones.green[1])}
        borderWidth={5}
        shadow={lift}
      />
      <box at={[118, -16, 84, 38]} radius={14} fill={ground.wood} border={rim.wood} shadow={rest} />
      <image name="icon" at={[58, 26, 84, 84]} />
      <text name="lbNums" at={[146, 26, 150, 84]} text="+20%" size={font.title} color={ink.good} />
      <list name="List" item={ItemMixCondition} at={[10, 118, 300, 92]} horizontal gap={10} margin={2} />
      <panel y={222} when={card.is('open')}>
        <SecondaryButton name="btnComponse" icon={emoji('test-tube')} text="一键合成" x={24} width={272} height={86}>
          <CardLock
            x={226}
            y={-14}
            data={[ShopVipIds.VIP_MIX_AND_STUDY_CARD, ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD]}
          />
        </SecondaryButton>
      </panel>
      <panel y={222} when={card.is('met')}>
        <PrimaryButton name="btnFinish" text="交付" x={24} width={272} height={86} />
      </panel>
    </panel>
  </panel>,
);

/**
 * The ready effect plays `fapai` from the start, so a generator with nothing to give needs it
 * hidden or stopped. It comes before the picture and therefore shines from behind it. 232 by 211
 * keeps the proportions of the 220 by 200 crate drawings.
 */
const Generator = (p: { name: string; picture: Picture; x: number }) => (
  <button name={p.name} at={[p.x, 0, 240, 230]}>
    <skeleton name="n6" src={ready} at={[0, 0, 240, 90]} play="fapai" />
    <image src={p.picture} at={[4, 16, 232, 211]} />
  </button>
);

/**
 * Table gets the cloth and the counters, and the children fill the middle: jars, cards, grid,
 * generators, with gaps of 20 between the last three. TaskList starts empty and PropList holds
 * only coloured places named n0 to n34, counted row by row. Cell 9, for example, is column 9 % 7 =
 * 2 and row 1, so it lies at 284, 142. Anything that finds a place by its name relies on this
 * count.
 */
export const MixGame = component(
  <Table
    cloth={picnicCloth}
    counters={
      <>
        <button name="BtnStamina" width={430} height={76}>
          <box at={[22, 6, 408, 64]} radius={32} fill={ground.counter} border={rim.counter} borderWidth={3} />
          <image src="ui://Icons/icon_mix_stamina" width={76} height={76} />
          <text name="lbStamina" at={[88, 6, 110, 62]} text="0" size={40} align="center" color={ink.white} />
          <text
            name="lbTime"
            at={[206, 8, 140, 60]}
            text="00:00"
            size={font.body}
            align="center"
            color={tones.pine[0]}
          />
          <panel x={366} y={14}>
            <box width={48} height={48} radius={24} fill={ground.green} border={ink.white} borderWidth={3} />
            <box at={[13, 21, 22, 6]} radius={3} fill={ink.white} />
            <box at={[21, 13, 6, 22]} radius={3} fill={ink.white} />
          </panel>
        </button>
        <HelpButton name="BtnDetails" x={0} y={0} />
        <Counter name="gems" item="GEM" plus />
      </>
    }
  >
    <panel width={1080} height={1920} pinX="center" pinY="center">
      <Jars y={172} />
      <panel name="TaskList" at={[40, 442, 1000, 330]} />
      <panel at={[14, 792, 1052, 768]}>
        <Frame width={1052} height={768} />
        <panel name="PropList" at={[29, 29, COLUMNS * CELL, ROWS * CELL]}>
          {Array.from({ length: COLUMNS * ROWS }, (_, cell) => (
            <panel at={[(cell % COLUMNS) * CELL, Math.floor(cell / COLUMNS) * CELL, CELL, CELL]} name={`n${cell}`}>
              <box at={[4, 4, CELL - 8, CELL - 8]} radius={28} fill={cell % 2 ? sand : ground.ready[0]} />
            </panel>
          ))}
        </panel>
      </panel>
      <panel at={[0, 1580, 1080, 240]}>
        <Generator name="BtnFarm" picture={generators.farm} x={36} />
        <Generator name="BtnVegetable" picture={generators.vegetable} x={292} />
        <Generator name="BtnFisher" picture={generators.fishery} x={548} />
        <Generator name="BtnOrchard" picture={generators.orchard} x={804} />
      </panel>
    </panel>
  </Table>,
);

/** Also on the research screen, where it counts the way to a sure dish. */
export const ItemMixBox = component(
  <panel width={420} height={110}>
    <bar name="BarMixBox" at={[70, 34, 340, 48]}>
      <box width={340} height={48} radius={24} fill={groove.fill} border={groove.rim} borderWidth={3} />
      <box name="bar" at={[5, 5, 330, 38]} radius={19} fill={ground.orange} />
      <text
        name="title"
        width={340}
        height={48}
        text="{value=0}/{max=0}"
        size={font.label}
        align="center"
        color={ink.white}
        outline={rim.wood}
      />
    </bar>
    <panel
      width={110}
      height={110}
      moves={{
        t0: { time: 0.4, scale: [1, 1.3, 0.9, 1] },
        t1: { time: 1.2, angle: [0, -9, 9, -6, 0], scale: [1, 1.1, 1] },
      }}
    >
      <image name="Icon" src="ui://Icons/prop_chest_3" width={110} height={110} />
    </panel>
  </panel>,
);

// The details: rules here, and the bento and charm pages of the travel screen

const page = pages('StateCtrl', 'rules', 'none', 'travel');

/**
 * Ground and border both follow the quality pages, so setting the quality once recolours the whole
 * cell.
 */
export const MixDetailCell = component(
  <button width={170} height={170} pages={[quality]}>
    <box
      width={170}
      height={170}
      radius={30}
      fill={qualityGround}
      border={qualityFrame}
      borderWidth={6}
      shadow={rest}
    />
    <image name="icon" at={[22, 20, 126, 126]} />
  </button>,
);

/**
 * Icons stand 106 apart: the third runs from 236 to 332, inside the paper that ends at 344. There
 * is room for no more than three, as a fourth would run into the text at 370.
 */
const Step = (p: { text: string; icons: readonly string[]; sign?: string }) => (
  <panel width={780} height={200}>
    <Card width={780} height={200} />
    <box at={[14, 14, 330, 172]} radius={28} fill={paper} />
    {p.icons.map((icon, index) => (
      <image src={`ui://Icons/${icon}`} at={[24 + 106 * index, 52, 96, 96]} />
    ))}
    <text at={[370, 14, 390, 172]} text={p.text} size={font.body} color={ink.dark} />
  </panel>
);

/**
 * The given height is that of the list alone; 60 is added for the title. A row of four takes 4 *
 * 170 + 3 * 24 = 752 of the 780, and a height of 380 shows two rows, 2 * 170 + 24 = 364. Both
 * shelves name their list "list", so it has to be looked up through the shelf's own name.
 */
const Shelf = (p: { name: string; title: string; height: number }) => (
  <panel name={p.name} width={780} height={p.height + 60}>
    <text width={780} height={50} text={p.title} size={font.heading} color={ink.dark} />
    <list name="list" item={MixDetailCell} at={[0, 60, 780, p.height]} columns={4} gap={24} margin={4} />
  </panel>
);

/**
 * Pages 'rules' and 'none' both show the rules, and only 'travel' shows the two shelves. The four
 * steps take 4 * 200 + 3 * 26 = 878 of the 880 available, so a fifth step or a larger gap needs a
 * taller panel.
 */
export const MixGamDetails = component(
  <Popup title={'说明'} pages={[page]}>
    <panel width={780} height={880}>
      <panel when={page.is('rules', 'none')}>
        <column width={780} gap={26}>
          <Step
            icons={['prop_farm_1', 'prop_farm_1', 'prop_farm_2']}
            text="点篮子拿东西。两个一样的拖到一起，就变成更好的一个。"
          />
          <Step
            icons={['prop_vegetable_3', 'prop_fishery_2', 'icon_vegetable']}
            text="凑齐卡片上的东西就能交付，罐子会涨，满一罐得一个食材。"
          />
          <Step icons={['prop_gem_1', 'prop_gem_2', 'prop_gem_3']} text="合成时会掉钻石。先合大再打开，得到的更多。" />
          <Step icons={['prop_chest_1', 'prop_chest_2', 'prop_chest_3']} text="每交付十张卡片，就送来一个宝箱。" />
        </column>
      </panel>
      <panel when={page.is('travel')}>
        <column width={780} gap={30}>
          <Shelf name="BentoItem" title="便当" height={380} />
          <Shelf name="LuckyItem" title="幸运物" height={380} />
        </column>
      </panel>
    </panel>
  </Popup>,
);
