/** @jsxImportSource @uikit */
import { font, ink, Line, Popup, SecondaryButton, Status } from '@theme';
import { component, emoji, type ObjectProps, pages, type Source } from '@uikit';

/**
 * Each page shows its own choice of ways, moved up so that no gap stays between them. Taste fills
 * three rows, service four and provisions one. The popup's spare is the rest of the four: row(1) =
 * 156, 0 and row(3) = 468. A way added to a page needs a free row and a smaller spare.
 */
const lack = pages('stateCtrl', 'taste', 'service', 'provisions');
/**
 * Belongs to each way by itself, since Way puts it into its own pages: one can be locked while its
 * neighbour is open.
 */
const lock = pages('UnlockCtrl', 'open', 'locked');

/**
 * Name, place and page come in through own and go to the line first, so the settings written after
 * it win.
 */
const Way = ({ icon, text, ...own }: ObjectProps & { name: string; icon: Source; text: string }) => (
  <Line
    {...own}
    pages={[lock]}
    width={796}
    height={136}
    mood={lock.pick('open', 'over')}
    picture={<image src={icon} width={92} height={92} />}
    title="title"
    text={text}
    end={
      <>
        <SecondaryButton name="btnGo" text="前往" width={212} height={92} when={lock.is('open')} />
        <Status is="locked" when={lock.is('locked')} />
      </>
    }
  />
);

/**
 * A way is 136 high and 20 apart from the next. The panel is row(4) - 20 = 604 high, since no gap
 * follows the last.
 */
const row = (index: number) => index * 156;

/** Where dishes, staff or the food for a trip can be had better. */
export const TasteNotEnough = component(
  <Popup title="小帮手" host="ui://Icons/staff_1004" spare={lack.pick(row(1), 0, row(3))} pages={[lack]}>
    <text
      width={780}
      height={96}
      text={lack.pick('想让菜更好吃？试试这些', '想让客人更满意？试试这些', '还没有东西可以带上，去这里准备吧')}
      size={font.heading}
      align="center"
      color={ink.dark}
    />
    <panel width={796} height={row(4) - 20}>
      <Way name="n7" icon={emoji('cooking')} text="研究新菜" when={lack.is('taste')} />
      <Way name="n8" icon={emoji('fork-and-knife-with-plate')} text="改良菜品" y={row(1)} when={lack.is('taste')} />
      <Way
        name="n14"
        icon={emoji('bellhop-bell')}
        text="培养员工"
        y={lack.pick(row(2), row(0))}
        when={lack.is('taste', 'service')}
      />
      <Way name="n36" icon={emoji('backpack')} text="出门旅行" y={row(1)} when={lack.is('service')} />
      <Way
        name="n26"
        icon={emoji('bento-box')}
        text="旅行商店"
        y={lack.pick(0, row(2), row(0))}
        when={lack.is('service', 'provisions')}
      />
      <panel y={row(3)} when={lack.is('service')}>
        <Way name="n35" icon={emoji('t-shirt')} text="衣橱新装" />
      </panel>
    </panel>
  </Popup>,
);
