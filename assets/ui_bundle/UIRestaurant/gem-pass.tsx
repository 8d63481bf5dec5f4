/** @jsxImportSource @uikit */
// The gem passes: what each brings level by level.
import {
  Badge,
  Counter,
  Done,
  font,
  ground,
  ink,
  LadderHead,
  LadderPrize,
  LadderRow,
  PrimaryButton,
  ProgressBar,
  qualityFrame,
  rim,
  Screen,
  SecondaryButton,
} from '@theme';
import { component, emoji, pages, sizeOf, type UIComponent } from '@uikit';

/**
 * How many paid prizes a level has. The screen further down has a `RewardCtrl` as well, with other
 * pages; this one belongs to a single row.
 */
const paid = pages('RewardCtrl', 'one', 'two');

/**
 * The screen's list builds its rows from this. A lone paid prize is moved 98 to the right; with
 * two, the first goes back to 0 and the second appears. The names `moneyPass1` and `moneyPass2`
 * tell the prizes apart, as `lbNum` is the same in each.
 */
export const GemPassRow: UIComponent = component(
  <LadderRow
    pages={[paid]}
    level="lbLevel"
    free={<LadderPrize name="freePass" count="lbNum" />}
    paid={
      <>
        <LadderPrize name="moneyPass1" count="lbNum" x={paid.pick(98, 0)} />
        <panel width={152} height={152} when={paid.is('two')}>
          <LadderPrize name="moneyPass2" count="lbNum" />
        </panel>
      </>
    }
  />,
);

/**
 * The chosen tab. The pictures in the head go by `shown` instead, which belongs to `compGemPass`.
 * No code here ties the two, so whoever changes the tab has to set both.
 */
const pass = pages('TabCtrl', 'first', 'second', 'third');
/**
 * How many passes are open, counted from the first, which has no lock. On 'two' the second tab is
 * free and the third still locked.
 */
const open = pages('UnLockCtrl', 'one', 'two', 'three');
/**
 * Decides two things at once: the lock on the paid column, and whether the buy button or the
 * "done" mark stands in the same 440 × 124 place.
 */
const bought = pages('BuyCtrl', 'no', 'yes');
/**
 * On 'nothing' the panel around `btnOneKey` turns grey; the page changes nothing else here.
 */
const waiting = pages('RewardCtrl', 'rewards', 'nothing');

/**
 * `Star` reads this without listing it among its own pages, so it has to stand inside
 * `compGemPass`, where the state lives.
 */
const shown = pages('TypeCtrl', 'first', 'second', 'third');
/**
 * The three pages stand for steps 2, 4 and 5 of `qualityFrame`, not for 1 to 3: on 'gold' the
 * border is that of step 4.
 */
const rank = pages('Quality', 'blue', 'gold', 'red');
/** Who has the prize gets gems in its place. */
const prize = pages('PrizeCtrl', 'itself', 'gems');

/** Whom a pass brings: somebody new at its first level, the finest outfit at its last. */
const Star = (p: { name: string; x: number; looks: readonly string[]; level: string }) => {
  // Kept in a variable because it is measured before it is placed. Its x is 90 less its width, so
  // the right edge stays at 90 however long the text is: a badge 70 wide starts at 20.
  const badge = <Badge text={p.level} tone="hot" />;
  return (
    <button name={p.name} at={[p.x, 0, 300, 280]} pages={[rank, prize]}>
      <box at={[40, 178, 220, 44]} radius={22} fill={rim.violet} />
      <image
        src={shown.pick(...p.looks.map((look) => `ui://Icons/${look}_full`))}
        at={[50, -26, 200, 240]}
        when={prize.is('itself')}
      />
      <image src={emoji('gem-stone')} at={[80, 34, 140, 140]} when={prize.is('gems')} />
      <panel x={90 - sizeOf(badge).width} y={10}>
        {badge}
      </panel>
      <box
        at={[-10, 202, 320, 76]}
        radius={30}
        fill={ink.white}
        border={rank.pick(...[2, 4, 5].map((step) => qualityFrame.at(step)))}
        borderWidth={5}
      />
      <text name="lbName" at={[6, 209, 288, 60]} text="{name=…}" size={font.label} align="center" color={ink.dark} />
    </button>
  );
};

/**
 * The two stars are both 40 from the edges of the 936 wide head: one starts at 40, the other ends
 * at 596 + 300 = 896. The list starts at 72, below its heading, and alone is pinned to stretch, so
 * it takes up any extra height.
 */
export const ZuanshiJiangli = component(
  <Screen
    title="钻石通行证"
    pages={[pass, open, bought, waiting]}
    counters={
      <>
        <Counter name="coins" item="COIN" />
        <Counter name="gems" item="GEM" />
      </>
    }
    tabs={[
      { name: 'BtnPass1', text: '初星', selects: pass.is('first'), dot: 'gem_pass.one' },
      { name: 'BtnPass2', text: '满月', selects: pass.is('second'), dot: 'gem_pass.two', locked: open.is('one') },
      {
        name: 'BtnPass3',
        text: '银河',
        selects: pass.is('third'),
        dot: 'gem_pass.three',
        locked: open.is('one', 'two'),
      },
    ]}
    head={
      <panel width={936} height={362}>
        <panel name="compGemPass" width={936} height={362} pages={[shown]}>
          <box width={936} height={286} radius={36} fill={ground.violet} border={rim.violet} />
          <Star name="staff" x={40} looks={['skin_201', 'skin_10601', 'skin_20201']} level="1级" />
          <Star name="employeeSkin" x={596} looks={['skin_204', 'skin_10604', 'skin_20204']} level="满级" />
          <image src={emoji('gem-stone')} at={[408, 8, 120, 120]} />
          <text
            at={[348, 128, 240, 72]}
            text="解锁全部紫色奖励"
            size={font.label}
            align="center"
            color={ink.white}
            outline={rim.violet}
          />
          <SecondaryButton name="btnAdd" text="做任务" x={732} y={296} width={204} height={76} />
        </panel>
        <text name="lbLevel" at={[8, 302, 150, 56]} size={font.heading} color={ink.dark} />
        <ProgressBar name="expBar" x={168} y={306} width={540} height={50} tone="violet" />
      </panel>
    }
    list={
      <panel width={936} height={400}>
        <LadderHead paid="通行证奖励" locked={bought.is('no')} />
        <list name="list" item={GemPassRow} at={[0, 72, 936, 328]} pinY="stretch" />
      </panel>
    }
    buttons={
      <>
        <panel width={440} height={124}>
          <PrimaryButton name="btnBuy" width={440} when={bought.is('no')} />
          <Done text="已激活" when={bought.is('yes')} />
        </panel>
        <panel width={440} height={124} greyed={waiting.pick(false, true)}>
          <SecondaryButton name="btnOneKey" text="一键领取" width={440} />
        </panel>
      </>
    }
  />,
);
