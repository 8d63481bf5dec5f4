/** @jsxImportSource @uikit */
// Every job of a room, and who does it.
import { font, ground, ink, Line, RedDot, Screen, SecondaryButton, StarRow, sand } from '@theme';
import { component, emoji, pages, type TextProps } from '@uikit';
import { Job, Look, Photo } from './people';

/**
 * Lists the jobs of one room, with tabs to change rooms. A cell has three states and two layouts:
 * a staffed job shows the person with stars and score, while a locked or empty one shows Place and
 * a Tip. UnlockCtrl matters in the locked state alone, where it picks the reason. Place and Tip
 * are plain functions drawn inside SlotCell, which is why they can read its pages.
 */
const state = pages('StateCtrl', 'locked', 'empty', 'staffed');
/**
 * Level has a panel and text of its own; furniture and person share one text whose words change
 * with the page.
 */
const lacks = pages('UnlockCtrl', 'level', 'furniture', 'person');

/**
 * As large as the photo of a staffed job, 168, so both layouts line up. The two bars of the plus
 * cross at (42, 42), the middle of the 84 wide circle: 22 + 40 / 2 = 42 and 37 + 10 / 2 = 42.
 */
const Place = () => (
  <panel width={168} height={168}>
    <box width={168} height={168} radius={34} fill={sand} />
    <image src={emoji('locked')} at={[40, 40, 88, 88]} when={state.is('locked')} />
    <panel x={42} y={42} when={state.is('empty')}>
      <box width={84} height={84} radius={42} fill={ground.green} border={ink.white} borderWidth={5} />
      <box at={[22, 37, 40, 10]} radius={5} fill={ink.white} />
      <box at={[37, 22, 10, 40]} radius={5} fill={ink.white} />
    </panel>
  </panel>
);

/**
 * The caller's props are spread last, so they win over the size and colour given here.
 */
const Tip = (props: Partial<TextProps>) => (
  <text width={690} height={56} size={font.label} color={ink.soft} {...props} />
);

/**
 * The two Lines split the three states between them without overlap, so exactly one shows. Their
 * titles have different names, lbName for the person and JobName for the job; whoever fills a cell
 * must write to the one on view. The texts in braces carry a default after the equals sign, as 1星
 * in {lvl=1星}. The whole cell is the button, and 安排 is a sign on it.
 */
export const SlotCell = component(
  <button width={936} height={208} pages={[state, lacks]}>
    <Line
      height={208}
      picture={<Photo picture="StaffIcon" icon="Icon" size={168} />}
      title="lbName"
      mark={<Job name="lbJob" width={260} />}
      note={
        <>
          <text width={104} height={48} text="星级：" size={font.label} color={ink.soft} />
          <StarRow name="Lv" x={104} size={38} />
          <text at={[356, 0, 136, 48]} text="服务分：" size={font.label} align="right" color={ink.soft} />
          <text name="lbScore" at={[504, 0, 122, 48]} size={font.heading} color={ink.dark} />
        </>
      }
      when={state.is('staffed')}
    />
    <Line
      height={208}
      mood={state.pick('over', 'ready')}
      picture={<Place />}
      title="JobName"
      note={
        <panel width={690} height={60}>
          <Tip text="等待员工上岗" when={state.is('empty')} />
          <panel when={state.is('locked')}>
            <panel name="UnlockRestaurantLv" when={lacks.is('level')}>
              <Tip name="lbLv" text="餐厅达到{lvl=1星}后解锁" />
            </panel>
            <Tip
              name="n69"
              text={lacks.pick('', '购买{name=家具}后解锁', '获取员工{name=员工}后解锁')}
              when={lacks.is('furniture', 'person')}
            />
          </panel>
        </panel>
      }
      when={state.is('locked', 'empty')}
    />
    <Look text="安排" x={716} y={60} width={196} when={state.is('empty')} />
    <RedDot x={902} y={-8} />
  </button>,
);

/**
 * The tabs below take their pages from here by name, so a new room needs a page and a tab.
 */
const room = pages('TabHeaderCtrl', 'truck', 'barbecue', 'garden');

export const Main = component(
  <Screen
    title="员工"
    pages={[room]}
    tabs={[
      { name: 'tabDiningCar', text: '餐车', selects: room.is('truck'), dot: 'staff.diningcar' },
      { name: 'tabBBQ', text: '烧烤摊', selects: room.is('barbecue'), dot: 'staff.bbq' },
      { name: 'tabGarden', text: '花园', selects: room.is('garden'), dot: 'staff.garden' },
    ]}
    list={<list name="List" item={SlotCell} gap={20} margin={12} />}
    buttons={<SecondaryButton name="BtnStaffPools" text="人才库" icon={emoji('card-index-dividers')} width={460} />}
  />,
);
