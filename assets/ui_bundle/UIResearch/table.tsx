/** @jsxImportSource @uikit */
// The jars of the four ingredients, and the table that both games of the kitchen stand on.
import type { Picture } from '@engine';
import { Beam, CloseButton, font, ground, ink, lift, rest, rim, Safe } from '@theme';
import { type Children, component, emoji, pages } from '@uikit';
import { jarBack, jarFront } from './pantry';

/**
 * This state belongs to the small tip over a jar, not to the jar itself, so each jar's tip can be
 * on its own page. On 'item' the icon takes 16 to 72 and the number runs from 72 to 170. On 'part'
 * the icon is gone and the number runs from 10 to 170, so its right edge is the same on both
 * pages.
 */
const gain = pages('StateCtrl', 'item', 'part');
const ingredients = ['icon_meat', 'icon_seafood', 'icon_vegetable', 'icon_fruits'];

/** Fills with what is found; a full jar is one ingredient. Either game gives it a class of its own. */
export const ItemElem = component(
  <button width={200} height={210}>
    <panel width={200} height={210} moves={{ t0: { time: 0.36, scale: [1, 1.14, 0.94, 1.03, 1] } }}>
      <image src={jarBack} width={200} height={210} />
      <bar name="barCollect" at={[22, 56, 156, 138]} upward>
        <box name="bar" width={156} height={138} radius={36} fill={[ground.gold[1], ground.sign[0]]} />
      </bar>
      <image src={jarFront} width={200} height={210} />
      <image name="icon" at={[48, 64, 104, 104]} />
      <panel x={106} y={152}>
        <box width={92} height={52} radius={26} fill={ink.white} border={rim.wood} shadow={rest} />
        <text name="lbNums" at={[8, 0, 76, 50]} text="0" size={font.body} align="center" color={ink.dark} />
      </panel>
    </panel>
    <panel name="itemGetNumsTips" at={[10, 0, 180, 80]} pages={[gain]} visible={false} touchable={false}>
      <box width={180} height={76} radius={38} fill={ground.green} border={ink.white} shadow={lift} />
      <image name="icon" at={[16, 10, 56, 56]} when={gain.is('item')} />
      <text
        name="lbNums"
        at={[gain.pick(72, 10), 0, gain.pick(98, 160), 74]}
        text="+1"
        size={font.heading}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </panel>
  </button>,
);

/**
 * The shelf comes first so that the jars stand in front of it: a jar is 210 high and the shelf
 * begins at 196, so they overlap by 14. The jars begin at 86, 322, 558 and 794. The last ends at
 * 994, which leaves 86 on the right as on the left; another width or count needs a new start and
 * step. The names ItemElem0 to ItemElem3 follow the order of `ingredients`, so reordering that
 * list changes which jar a name finds.
 */
export const Jars = (p: { y: number }) => (
  <panel at={[0, p.y, 1080, 260]}>
    <box at={[40, 196, 1000, 34]} radius={14} fill={ground.wood} border={rim.wood} shadow={lift} />
    {ingredients.map((icon, index) => (
      <ItemElem name={`ItemElem${index}`} x={86 + 236 * index} icon={`ui://Icons/${icon}`} />
    ))}
  </panel>
);

/** The whole screen: cloth, and a beam with counters on it. */
export const Table = (p: { cloth: Picture; counters: Children; children: Children }) => (
  <panel width={1080} height={1920}>
    <image src={p.cloth} cover width={1080} height={1920} pinX="stretch" pinY="stretch" />
    <Safe>
      {p.children}
      <panel width={1080} height={132} pinX="center">
        <Beam height={120} />
        <row x={28} y={20} width={900} height={80} gap={20}>
          {p.counters}
        </row>
        <CloseButton x={960} y={14} />
      </panel>
    </Safe>
  </panel>
);

/**
 * Name and place go to the button itself, and the size is fixed here. The radius is half of the
 * width, which makes the box a circle; the three numbers have to change together.
 */
export const HelpButton = (p: { name: string; x: number; y: number }) => (
  <button {...p} width={96} height={96}>
    <box width={96} height={96} radius={48} fill={ground.green} border={ink.white} borderWidth={5} shadow={lift} />
    <image src={emoji('open-book')} at={[20, 18, 56, 56]} />
  </button>
);
