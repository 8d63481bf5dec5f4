/*
 * Builds the food truck with its crew and the motion that drives it. The motion finds the parts by
 * name, so Hull, Hub and Puff with their numbers must be called the same in the nodes and in the
 * pose. Whatever stands inside Hull sways with it, while the hubs and puffs are outside and move
 * on their own.
 */
import { type Motion, Prefab, Skeleton, SkeletonData } from '@engine';
import { person } from '../../../common_bundle/World/figures';
import { wave } from '../../../common_bundle/World/motion-parts';
import { disc, Piece, tones } from '../../../common_bundle/World/paint';
import { pet } from '../../../common_bundle/World/pets';
import { TruckBody, TruckCounter } from '../../../common_bundle/World/truck';

/**
 * The x of both axles. It also becomes part of the names, Hub-336 and Hub330.
 */
const wheels = [-336, 330];

/** Spokes, without which nobody would see a wheel turn. */
const Hub = ({ x }: { x: number }) => (
  <Piece
    name={`Hub${x}`}
    joint={[x, -50]}
    box={[x - 32, -82, 64, 64]}
    art={[0, 72, 144, 216, 288]
      .map((turn) => {
        const angle = (turn * Math.PI) / 180;
        // Starts at the top and goes round: 0 degrees gives x and -74, 72 degrees gives x + 22.8
        // and -57.4.
        return disc(x + 24 * Math.sin(angle), -50 - 24 * Math.cos(angle), 5, 5, tones.metal[2]);
      })
      .join('')}
  />
);

/**
 * Counts from 0 without gaps, since each number also spaces its puff in time.
 */
const puffs = [0, 1, 2];
const Puff = ({ index }: { index: number }) => (
  <Piece
    name={`Puff${index}`}
    joint={[500, -70]}
    box={[470, -100, 60, 60]}
    art={disc(500, -70, 28, 28, '#fffaf0', 0.9)}
  />
);

/** The road is uneven, the wheels turn, and little clouds stay behind. */
const drive: Motion = {
  seconds: 2.4,
  pose(progress, part) {
    part('Hull').y += 3 * wave(progress, 6) + 3 * wave(progress, 4);
    part('Hull').angle = 0.5 * wave(progress, 3);
    // Three full turns, so a wheel ends a round at the angle it began with.
    for (const x of wheels) part(`Hub${x}`).angle = 360 * 3 * progress;
    for (const index of puffs) {
      // Each puff lives twice per round, 1.2 seconds a time. The three start at ages 0, 1/3 and
      // 2/3 and have the same ages again at the end.
      const age = (progress * 2 + index / puffs.length) % 1;
      const puff = part(`Puff${index}`);
      puff.x += 130 * age;
      puff.y += 50 * age;
      puff.scale = 0.3 + age;
      // Has faded to nothing by the time the age falls back to 0, which hides the jump to the
      // start.
      puff.opacity = 255 * (1 - age);
    }
  },
};

/**
 * The whole car is mirrored. The friend and the cat are mirrored once more and so appear as drawn;
 * the cook does not.
 */
const cook = person({ hair: 'short', hat: 'toque', hatColor: 'white', clothes: 'coat', color: 'coral' }, 'chef');
const friend = person({ hair: 'tail', hairColor: 'red', clothes: 'shirt', color: 'white', apron: 'green' }, 'waiter');
const cat = pet({ coat: 'ginger', marks: 'stripes' });

/** Drawn driving to the left; the way goes to the right. */
export default new Prefab(
  <node name="Car" scaleX={-0.86} scaleY={0.86}>
    <Skeleton data={new SkeletonData({ motions: { drive } })} motion="drive" />
    {puffs.map((index) => (
      <Puff index={index} />
    ))}
    <node name="Hull">
      <TruckBody level={1} />
      <node x={-60} y={150}>
        <Skeleton data={cook} motion="work_2" />
      </node>
      <node x={150} y={150} scaleX={-1}>
        <Skeleton data={friend} motion="idle_1" />
      </node>
      <TruckCounter level={1} />
      <node x={285} y={196} scaleX={-0.8} scaleY={0.8}>
        <Skeleton data={cat} motion="idle_1" />
      </node>
    </node>
    {wheels.map((x) => (
      <Hub x={x} />
    ))}
  </node>,
);
