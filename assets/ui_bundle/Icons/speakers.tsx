// Who speaks in stories and tutorials, calm and in every mood: speaker_maple, speaker_maple_joy.
import type { LazyPictures } from '@uikit';
import { speakers } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { type Mood, moods } from '../../common_bundle/World/moods';

export const pictures: LazyPictures = Object.fromEntries(
  Object.entries(speakers).flatMap(([name, look]) => [
    [`speaker_${name}`, () => portrait(look)],
    ...Object.keys(moods).map((mood) => [`speaker_${name}_${mood}`, () => portrait(look, { mood: mood as Mood })]),
  ]),
);
