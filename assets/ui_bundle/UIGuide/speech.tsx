/** @jsxImportSource @uikit */
// What somebody says to the player, and who it is.
import { Frame, font, ground, ink, rest, rim } from '@theme';
import { type LazyPictures, type ObjectProps, type Paged, type PageTest, pages } from '@uikit';
import { speakers } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { pictures as faces } from '../Icons/speakers';

/** Who tells the player what to do is in a good mood, unless a line says otherwise. */
export const pictures: LazyPictures = {
  ...faces,
  speaker_you: () => portrait(speakers.you, { mood: 'joy' }),
  speaker_maple: () => portrait(speakers.maple, { mood: 'joy' }),
  speaker_finn: () => portrait(speakers.finn, { mood: 'joy' }),
};

/** The player speaks from the left, everybody else from the right. */
export const role = pages('RoleCtrl', 'player', 'other', 'third');
export const atLeft = role.is('player');
export const atRight = role.is('other', 'third');

/** Two rows of 20 ideographs. */
export const Bubble = ({
  text,
  size = 42,
  from = 56,
  room = 888,
  height = 216,
  ...place
}: ObjectProps & { text: string; size?: number; from?: Paged<number>; room?: number; height?: number }) => (
  <panel {...place} width={1000} height={height} touchable={false}>
    <Frame width={1000} height={height} />
    <text name={text} at={[from, height / 2 - 62, room, 124]} size={size} color={ink.dark} />
  </panel>
);

export const NamePlate = ({ name, ...place }: ObjectProps & { name: string; when?: PageTest }) => (
  <panel {...place} width={320} height={76} touchable={false}>
    <box width={320} height={76} radius={30} fill={ground.sign} border={rim.sign} borderWidth={5} shadow={rest} />
    <text name={name} at={[20, 0, 280, 72]} size={font.heading} align="center" color={ink.white} outline={rim.sign} />
  </panel>
);
