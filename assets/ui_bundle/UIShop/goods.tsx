/** @jsxImportSource @uikit */
// What is on sale today.
import { font, Goods, ink, Page, RedDot, Restock } from '@theme';
import { component, pages } from '@uikit';

/**
 * Also the cell of the token shops in tokens.tsx, so a change of its size or names reaches those
 * as well.
 */
export const GoodsCell = component(<Goods tagText="title" />);

/**
 * Whether one more free refresh is still to come: a countdown if so, a sentence in the same place
 * if not.
 */
const next = pages('RefreshCtrl', 'coming', 'none');
/**
 * How the next refresh is paid. On 'none' neither free nor paid holds for Restock.
 */
const way = pages('TypeCtrl', 'free', 'paid', 'none');
/**
 * Only handed on to Restock for its buttons; nothing on this page tests it.
 */
const ads = pages('AdsCtrl', 'no', 'yes');

/**
 * The countdown and the sentence both start at x 92 and are 490 wide, so they end at 582, before
 * the buttons at 610. The count of today's free refreshes stays below them on both pages. Longer
 * words need to keep to that width.
 */
export const PageGoods = component(
  <Page
    pages={[next, way]}
    head={
      <Restock
        buttons={{ x: 610, y: 10, height: 84 }}
        free={way.is('free')}
        paid={way.is('paid')}
        pages={[ads]}
        below={
          <>
            <RedDot x={276} y={-10} />
            <text
              name="lbLeftNums"
              at={[0, 88, 300, 44]}
              text="剩余次数：{count=0}"
              size={font.small}
              align="center"
              color={ink.soft}
            />
          </>
        }
      >
        <panel x={92} y={20} when={next.is('coming')}>
          <text name="lbLeftTime" width={130} height={56} text="00:00" size={font.heading} color={ink.dark} />
          <text at={[140, 0, 350, 56]} text="免费刷新次数+1" size={font.label} color={ink.soft} />
        </panel>
        <text
          at={[92, 20, 490, 56]}
          text="今天的免费刷新都到账了"
          size={font.label}
          color={ink.soft}
          when={next.is('none')}
        />
        <text
          name="lbFreeTimesToday"
          at={[32, 82, 550, 50]}
          text="今日免费刷新{num=0}/{allnum=0}"
          size={font.small}
          color={ink.soft}
        />
      </Restock>
    }
    list={<list name="list" item={GoodsCell} columns={3} gap={24} margin={18} />}
  />,
);
