/** @jsxImportSource @uikit */
// The shop of an event.
import { font, Goods, ink, Page, sand } from '@theme';
import { component } from '@uikit';

export const EventGoods = component(<Goods tagText="n1" />);

/** The days an event lasts, above its lists. */
export const EventDates = () => (
  <panel width={936} height={56}>
    <box at={[168, 0, 600, 56]} radius={28} fill={sand} />
    <text name="lbDate" at={[188, 0, 560, 54]} size={font.label} align="center" color={ink.soft} />
  </panel>
);

const page = (
  <Page head={<EventDates />} list={<list name="list" item={EventGoods} columns={3} gap={24} margin={18} />} />
);
export const UISummerShopPage = component(page);
export const UISakuraShopPage = component(page);
