/** @jsxImportSource @uikit */
// The New Year: five pages under one roof.
import { Card, Counter, font, ink, Screen } from '@theme';
import { component, pages } from '@uikit';
import { UIGeneralJigsawPage } from './jigsaw';
import { UIGeneralShopPage } from './shop-page';
import { UIGeneralSignPage } from './sign-page';
import { UIGeneralTaskPage } from './task-page';
import { UIGeneralLuckyWheelPage } from './wheel';

/**
 * Whatever is picked by tab goes by position: the five titles in `tab.pick` below stand in the
 * order of these page names. A page added or moved here needs its title moved with it, or it opens
 * under the wrong heading.
 */
const tab = pages('TabCtrl', 'sign', 'task', 'gacha', 'jigsaws', 'shop');

/**
 * Both the tab buttons and the five pages hang on the one `tab`: a button `selects` a page name,
 * and the page whose `when` has the same name is the one shown. A new tab therefore needs a
 * button, a page and a title.
 */
const MainNewYear = component(
  <Screen
    title={tab.pick('新春签到', '欢庆任务', '祈福转盘', '年味拼图', '年货商店')}
    dress="newYear"
    pages={[tab]}
    counters={
      <>
        <Counter name="ItemResNums" item="NEW_YEAR_SCORE" touchable late />
        <Counter name="ItemResNums2" item="GEM" plus late />
      </>
    }
    tabs={[
      { name: 'btnSign', text: '签到', selects: tab.is('sign'), dot: 'new_year.sign' },
      { name: 'btnTask', text: '任务', selects: tab.is('task'), dot: 'new_year.task' },
      { name: 'btnGacha', text: '转盘', selects: tab.is('gacha'), dot: 'new_year.gacha' },
      { name: 'btnJigsaw', text: '拼图', selects: tab.is('jigsaws'), dot: 'new_year.jigsaw' },
      { name: 'btnShop', text: '兑换', selects: tab.is('shop'), dot: 'new_year.shop' },
    ]}
    head={
      <Card width={600} height={56}>
        <text name="lbTime" at={[20, 0, 560, 54]} size={font.label} align="center" color={ink.soft} />
      </Card>
    }
    list={
      <>
        <UIGeneralSignPage name="PageSign" when={tab.is('sign')} />
        <UIGeneralTaskPage name="PageTask" when={tab.is('task')} />
        <UIGeneralLuckyWheelPage name="PageLuckyWheel" when={tab.is('gacha')} />
        <UIGeneralJigsawPage name="PageJigsaw" when={tab.is('jigsaws')} />
        <UIGeneralShopPage name="PageShop" when={tab.is('shop')} />
      </>
    }
  />,
);

/**
 * The hyphen keeps this name from being an identifier, so it is exported as a string.
 */
export { MainNewYear as 'Main-NewYear' };
