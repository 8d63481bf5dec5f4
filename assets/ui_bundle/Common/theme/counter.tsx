/** @jsxImportSource @uikit */
// How much the player has of something. The counter of an item fills itself: no window writes code for it.
import { component, type ObjectProps, type Paged, type Source } from '@uikit';
import { ItemId } from '@/game/common/vocabulary';
import { ground, ink, rim, type } from './ink';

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
    <box x={22} y={6} width={278} height={64} radius={32} fill={ground.counter} border={rim.counter} borderWidth={3} />
    <text
      name="title"
      x={84}
      y={6}
      width={plus ? 148 : 196}
      height={62}
      text="0"
      size={34}
      align="center"
      color={ink.white}
    />
    <image name="icon" width={76} height={76} />
    {plus && (
      <panel x={240} y={14}>
        <box width={48} height={48} radius={24} fill={ground.green} border={ink.white} borderWidth={3} />
        <box x={13} y={21} width={22} height={6} radius={3} fill={ink.white} />
        <box x={21} y={13} width={6} height={22} radius={3} fill={ink.white} />
      </panel>
    )}
  </button>
);
export const PlainCounter = component(face(false));
export const PlusCounter = component(face(true));
export const SmallCounter = component(
  <button width={190} height={68}>
    <box x={20} y={6} width={170} height={56} radius={28} fill={ground.counter} border={rim.counter} borderWidth={3} />
    <image name="icon" width={64} height={64} />
    <text
      name="title"
      x={66}
      y={6}
      width={82}
      height={54}
      text="0"
      size={type.label}
      align="center"
      color={ink.white}
    />
    <panel x={150} y={18}>
      <box width={32} height={32} radius={16} fill={ground.green} border={ink.white} borderWidth={3} />
      <box x={9} y={14} width={14} height={4} radius={2} fill={ink.white} />
      <box x={14} y={9} width={4} height={14} radius={2} fill={ink.white} />
    </panel>
  </button>,
);

/**
 * `plus`: a tap leads to where the player gets more; a link leads elsewhere ("Shop.jump.0"). Without an item, or when a window
 * binds the tap, code does it. `small`: five of them find room on the beam.
 */
export function Counter({
  item,
  icon = `ui://Icons/${counted[item!]}`,
  plus,
  small,
  ...place
}: ObjectProps & { name: string; plus?: boolean | string; small?: boolean } & (
    | { item: keyof typeof counted; icon?: undefined }
    | { item?: undefined; icon: Paged<Source> }
  )) {
  const Face = small ? SmallCounter : plus ? PlusCounter : PlainCounter;
  return <Face {...place} icon={icon} data={{ item: item && ItemId[item], link: plus }} />;
}
