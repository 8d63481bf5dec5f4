/** @jsxImportSource @uikit */
// A flower can be grown for the first time, or blooms for the first time.
import { Hero, Moment, PrimaryButton } from '@theme';
import { component, pages } from '@uikit';

const state = pages('StateCtrl', 'seed', 'seedling', 'flower');

/** As in the cells of the garden, where it also tells how far the flower has grown. */
const Flower = () => (
  <panel name="Icon" width={480} height={446} pages={[state]}>
    <Hero name="flower" of="thing" />
    <text name="lbFlowerName" width={480} height={40} visible={false} />
  </panel>
);

export const NewFlower = component(
  <Moment title="新花种" hero={<Flower />} name="lbName" note="Price">
    <PrimaryButton name="BtnGrow" text="去培育" width={420} height={130} />
  </Moment>,
);

const stars = pages('CurrStarLv', 6);

export const GrowFinished = component(
  <Moment title="花开了" pages={[stars]} hero={<Flower />} name="lbName" note="Price">
    <PrimaryButton name="BtnClose" text="太棒了" width={420} height={130} />
  </Moment>,
);
