/** @jsxImportSource @uikit */

import { ground, ink, lift, paper, rest, rim, type } from '@theme';
import { type ByPage, component, emoji, type PageTest, pages, type Source } from '@uikit';

import { NewsDot } from './function-buttons';

const reach = pages('StateCtrl', 'collapsed', 'expanded');
const room = pages('MapState', 'truck', 'garden', 'barbecue');
const tip = pages('PetFindCtrl', 'none', 'shown');

const [truck, garden, barbecue] = [emoji('minibus'), emoji('tulip'), emoji('meat-on-bone')];

const RoomButton = (p: { name: string; y: number; icon: ByPage<Source>; when?: PageTest }) => (
  <button name={p.name} y={p.y} width={132} height={132} pages={[tip]} when={p.when}>
    <box width={132} height={132} radius={66} fill={ground.wood} border={rim.wood} shadow={lift} />
    <box x={12} y={12} width={108} height={108} radius={54} fill={paper} border={rim.wood} borderWidth={3} />
    <image name="icon" src={p.icon} x={28} y={26} width={76} height={76} />
    <panel name="compPetFind" x={146} y={34} when={tip.is('shown')}>
      <box width={260} height={64} radius={28} fill={ink.white} border={rim.wood} shadow={rest} />
      <text name="text" x={18} width={224} height={62} size={type.small} align="center" color={ink.dark} />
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
