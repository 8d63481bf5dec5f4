/** @jsxImportSource @uikit */
// A guest is met for the first time: he leans on the counter of the truck.
import { Farewell, Hero, Moment } from '@theme';
import { component } from '@uikit';

export const NewCustomer = component(
  <Moment title="新顾客" stand="counter" hero={<Hero name="icon" of="guest" />} name="lbName" note="lbDes">
    <Farewell name="BtnDetails" text="欢迎光临" />
  </Moment>,
);
