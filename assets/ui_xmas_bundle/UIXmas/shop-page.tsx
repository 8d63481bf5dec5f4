/** @jsxImportSource @uikit */
// New Year goods for firecrackers.
import { Goods, Page } from '@theme';
import { component } from '@uikit';

export const NewYearGoods = component(<Goods tagText="n1" />);

export const UIGeneralShopPage = component(
  <Page list={<list name="list" item={NewYearGoods} columns={3} gap={24} margin={18} />} />,
);
