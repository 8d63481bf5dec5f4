/** @jsxImportSource @uikit */

import { font, ground, ink, lift, paper, rest, rim } from '@theme';
import { type ByPage, component, emoji, type PageTest, pages, type Source } from '@uikit';

import { NewsDot } from './function-buttons';

/**
 * `collapsed` leaves only `BtnMap_0`. The other two stand above it in steps of 148, a button's 132
 * and a gap of 16.
 */
const reach = pages('StateCtrl', 'collapsed', 'expanded');
/**
 * The numbers in the button names are places, not rooms: on `garden`, `BtnMap_0` shows the garden,
 * `BtnMap_1` the truck and `BtnMap_2` the barbecue. Whoever handles a tap has to work out the room
 * from this page.
 */
const room = pages('MapState', 'truck', 'garden', 'barbecue');
/**
 * Set on each button, so one room can show its hint without the others.
 */
const tip = pages('PetFindCtrl', 'none', 'shown');

const [truck, garden, barbecue] = [emoji('minibus'), emoji('tulip'), emoji('meat-on-bone')];

const RoomButton = (p: { name: string; y: number; icon: ByPage<Source>; when?: PageTest }) => (
  <button name={p.name} at={[0, p.y, 132, 132]} pages={[tip]} when={p.when}>
    <box width={132} height={132} radius={66} fill={ground.wood} border={rim.wood} shadow={lift} />
    <box at={[12, 12, 108, 108]} radius={54} fill={paper} border={rim.wood} borderWidth={3} />
    <image name="icon" src={p.icon} at={[28, 26, 76, 76]} />
    <panel name="compPetFind" x={146} y={34} when={tip.is('shown')}>
      <box width={260} height={64} radius={28} fill={ink.white} border={rim.wood} shadow={rest} />
      <text name="text" at={[18, 0, 224, 62]} size={font.small} align="center" color={ink.dark} />
    </panel>
    <NewsDot x={98} y={4} />
  </button>
);

/** The room on screen; a tap unfolds the other two above it. */
export const MapSwitcher = component(
  <panel width={132} height={132} pages={[reach, room]}>
    <RoomButton name="BtnMap_2" y={-296} icon={room.pick(barbecue, barbecue, garden)} when={reach.is('expanded')} />
    <RoomButton name="BtnMap_1" y={-148} icon={room.pick(garden, truck, truck)} when={reach.is('expanded')} />
    <RoomButton name="BtnMap_0" y={0} icon={room.pick(truck, garden, barbecue)} />
  </panel>,
  'r47ovj',
);
