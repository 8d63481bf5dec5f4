import { FullScreen, Label, type Motion, Prefab, Rank, ref, Skeleton, SkeletonData, Sprite } from '@engine';
import { SimulatedVideo } from '@/boot/simulated-video';
import { Button, ink } from '../../resources/blocks';
import { sceneOf } from '../Scenes/scene';

/** What is seen of the lake and of the truck beside it, and the text that belongs to it. */
const shots = [
  { view: sceneOf('screen', 'lake', 'summer', 'morning'), text: 'KEY_ADVERT_LAKE' },
  { view: sceneOf('screen', 'home', 'summer', 'evening'), text: 'KEY_ADVERT_TRUCK' },
  { view: sceneOf('screen', 'lake', 'autumn', 'evening'), text: 'KEY_ADVERT_HERE' },
];
const SHOT = 5;
const FADE = 0.8;

const shareOf = (second: number, seconds: number) => Math.min(1, Math.max(0, second / seconds));

/** Each view comes slowly nearer while the next one appears over it. */
const film: Motion = {
  seconds: shots.length * SHOT,
  pose(progress, part) {
    shots.forEach((_, index) => {
      const second = progress * shots.length * SHOT - index * SHOT;
      part(`View${index}`).opacity = index ? 255 * shareOf(second, FADE) : 255;
      part(`View${index}`).scale = 1 + 0.02 * Math.max(0, second);
      part(`Line${index}`).opacity = 255 * shareOf(second - FADE, FADE) * (1 - shareOf(second - SHOT, FADE / 2));
    });
  },
};

/** The video of a game without a platform: it advertises where the player is already. */
export default new Prefab(
  <node name="SimulatedVideo" rank={Rank.waiting} touchArea="box">
    <FullScreen />
    <SimulatedVideo film={ref('', Skeleton)} note={ref('Note', Label)} leaveButton={ref('BtnLeave')} />
    <Skeleton data={new SkeletonData({ motions: { film } })} />
    {shots.map(({ view }, index) => (
      <node name={`View${index}`} width={view.width} height={view.height} opacity={0}>
        <Sprite picture={view} />
      </node>
    ))}
    {shots.map(({ text }, index) => (
      <node name={`Line${index}`} y={-740} width={980} height={170} opacity={0}>
        <Label text={text} size={58} color={ink.white} outline={ink.dark} align="center" />
      </node>
    ))}
    <node name="Note" x={-90} y={800} width={760} height={70}>
      <Label size={36} color={ink.white} outline={ink.dark} align="center" />
    </node>
    <Button name="BtnLeave" x={430} y={800} width={110} height={100} tone="green" text="×" />
  </node>,
);
