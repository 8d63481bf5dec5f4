/*
 * Gathers the pictures of the stage shows into one flat record when the module loads. List
 * pictures are composed from the table of performers, prop and curtain, while yard pictures come
 * from the ids in shows, so a new show needs an entry in both places. Each staff id in the table
 * must exist in the cast, or reading its look throws during loading.
 */
import { emoji, type Picture } from '@engine';
import { act } from '../../common_bundle/Scenes/stage';
import { diners, staff } from '../../common_bundle/World/cast';
import type { Look } from '../../common_bundle/World/look';
import { picture, type Tones, tones } from '../../common_bundle/World/paint';
import { showFront, showStage, shows } from '../../common_bundle/World/shows';

/** Acts of the stage by the id of the table ShowList, as lists show them. */
const acts: Readonly<Record<number, readonly [performers: readonly Look[], prop: Picture, curtain: Tones]>> = {
  101: [[staff[1013]!.look], emoji('yarn'), tones.coral],
  102: [[staff[109]!.look], emoji('microphone'), tones.plum],
  1: [[diners[41]!], emoji('fire'), tones.orange],
  2: [[diners[18]!], emoji('rolling-on-the-floor-laughing'), tones.teal],
  3: [[staff[1003]!.look, staff[1006]!.look], emoji('ribbon'), tones.pink],
  4: [[diners[29]!], emoji('hot-dog'), tones.navy],
  5: [[diners[51]!], emoji('accordion'), tones.blue],
  6: [[staff[1012]!.look, staff[1003]!.look], emoji('roller-skate'), tones.yellow],
  7: [[staff[9]!.look], emoji('rabbit-face'), tones.green],
  8: [[diners[36]!, diners[45]!], emoji('sparkles'), tones.navy],
};

/** "act_<id>" for lists; in the yard "scene_1_<id>" is the stage and "scene_2_<id>" what stands before the performer. */
export default Object.fromEntries<Picture>([
  ...Object.entries(acts).map(([id, [performers, prop, curtain]]): [string, Picture] => [
    `act_${id}`,
    act(performers, prop, curtain),
  ]),
  ...Object.keys(shows).flatMap((id): [string, Picture][] => {
    // Object.keys yields strings, so the id is turned into a number for the drawing functions and
    // stays text in the names. Show 4 gives scene_1_4 and scene_2_4, each with a box of its own.
    const [back, front] = [showStage(Number(id)), showFront(Number(id))];
    return [
      [`scene_1_${id}`, picture(back.box, back.art)],
      [`scene_2_${id}`, picture(front.box, front.art)],
    ];
  }),
]);
