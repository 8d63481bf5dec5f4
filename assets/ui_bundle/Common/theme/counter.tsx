/** @jsxImportSource @uikit */
// How much the player has of something. The counter of an item fills itself: no window writes code for it.
import { component, type ObjectProps, type Paged, type Source } from '@uikit';
import { ItemId } from '@/game/common/vocabulary';
import { font, ground, ink, rim } from './ink';

/** Pictures of items, as in their table. */
export const counted = {
  COIN: 'icon_jinbi',
  GEM: 'icon_zuanshi',
  INSPIRATION: 'icon_linggan',
  TRAINING_MANUAL: 'icon_training_manual',
  INSPIRATION_BOTTLE: 'icon_inspiration_bottle',
  LUCKY_COIN: 'icon_niudanbi',
  JIN_CHA_ZI: 'icon_golden_fork',
  GARDEN_CURRENCY: 'icon_clover',
  JIN_FAN_WANG: 'icon_golden_bowl',
  PERFORM_TICKET: 'icon_stage_ticket',
  LOVE_COIN: 'icon_love_coin',
  COLLECTIBLE_COIN: 'icon_antique_coin',
  ACTIVITY_COIN: 'icon_shell',
  SAKURA_ACTIVITY_COIN: 'icon_petal',
  GROWING_UP: 'icon_watering_can',
  NEW_YEAR_SCORE: 'icon_firecracker',
} satisfies Partial<Record<keyof typeof ItemId, string>>;

const face = (plus: boolean) => (
  <button width={300} height={76} touchable={plus}>
    <box at={[22, 6, 278, 64]} radius={32} fill={ground.counter} border={rim.counter} borderWidth={3} />
    <text name="title" at={[84, 6, plus ? 148 : 196, 62]} text="0" size={34} align="center" color={ink.white} />
    <image name="icon" width={76} height={76} />
    {plus && (
      <panel name="plus" x={240} y={14}>
        <box width={48} height={48} radius={24} fill={ground.green} border={ink.white} borderWidth={3} />
        <box at={[13, 21, 22, 6]} radius={3} fill={ink.white} />
        <box at={[21, 13, 6, 22]} radius={3} fill={ink.white} />
      </panel>
    )}
  </button>
);
export const PlainCounter = component(face(false));
export const PlusCounter = component(face(true));
export const SmallCounter = component(
  <button width={190} height={68}>
    <box at={[20, 6, 170, 56]} radius={28} fill={ground.counter} border={rim.counter} borderWidth={3} />
    <image name="icon" width={64} height={64} />
    <text name="title" at={[66, 6, 82, 54]} text="0" size={font.label} align="center" color={ink.white} />
    <panel name="plus" x={150} y={18}>
      <box width={32} height={32} radius={16} fill={ground.green} border={ink.white} borderWidth={3} />
      <box at={[9, 14, 14, 4]} radius={2} fill={ink.white} />
      <box at={[14, 9, 4, 14]} radius={2} fill={ink.white} />
    </panel>
  </button>,
);

/**
 * `plus`: a tap leads to where the player gets more; a link leads elsewhere ("Shop.jump.0"). Without an item, or when a window
 * binds the tap, code does it, and the link only says whether there is a way. `late`: code writes the number, too, for a window
 * that must not tell it at once. `small`: five of them find room on the beam.
 */
export function Counter({
  item,
  icon = `ui://Icons/${counted[item!]}`,
  plus,
  late,
  small,
  ...place
}: ObjectProps & { name: string; plus?: boolean | string; late?: boolean; small?: boolean } & (
    | { item: keyof typeof counted; icon?: undefined }
    | { item?: undefined; icon: Paged<Source> }
  )) {
  const Face = small ? SmallCounter : plus ? PlusCounter : PlainCounter;
  return <Face {...place} icon={icon} data={{ item: item && ItemId[item], link: plus, late }} />;
}
