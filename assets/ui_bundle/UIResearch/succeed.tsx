/** @jsxImportSource @uikit */
// What research has brought: a new dish, experience for one that is known, or what a perfect one is changed into.
import { Farewell, font, groove, ground, Hero, ink, Moment, rim, Stars, StatLine, sand } from '@theme';
import { component, emoji, pages } from '@uikit';

/**
 * Declared by number because nothing here asks for a page by name. It is handed to `Moment` twice,
 * in `pages` beside the other two and again as `by`.
 */
const rank = pages('Quality', 4);
const stars = pages('StarLvCtrl', 6);
/**
 * The order of the names matters: `pick` in the title gives its four texts in this order, so only
 * 'experience' reads differently. On 'none' the title is that of a new dish, but none of the three
 * panels below it shows.
 */
const state = pages('StateCtrl', 'none', 'new', 'experience', 'full');

/**
 * The last panel keeps one 720 × 76 place for three alternatives, so the lines above stay put
 * whichever page is on. The name `lbExp` stands in two of them, inside the bar and beside the
 * light bulb; a rename has to reach both. The bar's fill is 712 × 40 at 4, 4, which leaves a rim
 * of 4 all round in its 720 × 48 trough.
 */
export const Succeed = component(
  <Moment
    title={state.pick('上菜啦！', '上菜啦！', '手艺见长！', '上菜啦！')}
    pages={[rank, stars, state]}
    by={rank}
    hero={<Hero name="Icon" of="thing" />}
    name="lbName"
    stars={<Stars by={stars} size={64} />}
    readOnly
    lines={
      <>
        <StatLine icon={emoji('coin')} text="售价" names={{ value: 'lbPrice' }} />
        <StatLine icon={emoji('face-savoring-food')} text="美味" names={{ value: 'lbTaste' }} />
        <panel width={720} height={76}>
          <text
            width={720}
            height={74}
            text="新菜上桌啦"
            size={font.heading}
            align="center"
            color={ink.good}
            when={state.is('new')}
          />
          <panel when={state.is('experience')}>
            <bar name="Exp" at={[0, 14, 720, 48]}>
              <box width={720} height={48} radius={24} fill={sand} border={groove.rim} borderWidth={3} />
              <box name="bar" at={[4, 4, 712, 40]} radius={20} fill={ground.green} />
              <text
                name="lbExp"
                width={720}
                height={47}
                text="熟练度 +{exp=0}%"
                size={font.label}
                align="center"
                color={ink.white}
                outline={rim.wood}
              />
            </bar>
          </panel>
          <panel when={state.is('full')}>
            <image src={emoji('light-bulb')} at={[286, 4, 66, 66]} />
            <text name="lbExp" at={[362, 0, 300, 74]} size={font.heading} color={ink.good} />
          </panel>
        </panel>
      </>
    }
  >
    <Farewell name="BtnConfirm" text="端上桌" />
  </Moment>,
);
