/*
 * Lays out the scenery around the garden: a ground, a far layer with hills, trees and a fence, and
 * a near layer with a second fence. `level` goes through `season` for tones and flowers. Unlike a
 * single flower kind for the whole room, both layers take two and spread them over the bushes.
 */
import { gardenGround, hillsFar } from '../../common_bundle/World/garden-grounds';
import { Bush, Fence, Tree } from '../../common_bundle/World/places';
import { Backdrop, Flyers, room, season } from '../../common_bundle/World/scenery';

export default room({
  ground: (level) => <Backdrop {...gardenGround(level)} />,
  far(level) {
    const [first, second] = season(level).trees;
    const [bush, hedge] = season(level).bushes;
    const [flowers, others] = season(level).flowers;
    // The two fences mirror each other if `x` is the left end: -1020 + 680 gives -340, and the
    // other starts at 340. That leaves an opening of 680 in the middle, so position and length
    // have to change together.
    return [
      <Backdrop {...hillsFar(level)} />,
      <Tree x={-420} y={790} scale={0.65} tone={season(level).haze} />,
      <Tree x={440} y={800} scale={0.65} tone={season(level).haze} />,
      <Tree x={-880} y={760} scale={0.8} tone={season(level).haze} />,
      <Tree x={900} y={750} scale={0.85} tone={season(level).haze} />,
      <Fence x={-1020} y={690} length={680} />,
      <Fence x={340} y={690} length={680} />,
      <Tree x={-330} y={620} scale={0.9} tone={second} />,
      <Tree x={340} y={620} scale={0.95} tone={first} />,
      <Tree x={-840} y={470} scale={1.15} tone={first} />,
      <Tree x={850} y={460} scale={1.15} tone={second} />,
      <Bush x={-760} y={330} flowers={flowers} tone={bush} />,
      <Bush x={770} y={320} tone={hedge} flowers={others} />,
      <Tree x={-920} y={40} scale={1.1} tone={second} />,
      <Tree x={930} y={30} scale={1.1} tone={first} />,
      <Bush x={-870} y={-230} tone={hedge} flowers={others} />,
      <Bush x={870} y={-250} flowers={flowers} tone={bush} />,
      <Bush x={-900} y={-620} flowers={flowers} tone={bush} />,
      <Bush x={900} y={-640} tone={hedge} />,
    ];
  },
  near(level) {
    const [bush, hedge] = season(level).bushes;
    const [flowers, others] = season(level).flowers;
    // The near fences work alike: -700 + 560 gives -140, and the other starts at 140, an opening
    // of 280. Fences come after the two upper bushes and before the lower ones in the list.
    return [
      <Bush x={-880} y={-1060} scale={1.5} tone={hedge} flowers={flowers} />,
      <Bush x={880} y={-1060} scale={1.5} tone={hedge} flowers={others} />,
      <Fence x={-700} y={-1140} length={560} />,
      <Fence x={140} y={-1140} length={560} />,
      <Bush x={-660} y={-1310} scale={2} tone={hedge} />,
      <Bush x={660} y={-1310} scale={2} tone={hedge} />,
      <Bush x={-400} y={-1360} scale={1.5} flowers={flowers} tone={bush} />,
      <Bush x={400} y={-1360} scale={1.5} flowers={others} tone={bush} />,
      ...[-900, -560, -190, 190, 560, 900].map((x, i) => (
        <Bush x={x} y={-1520 - 20 * (i % 2)} scale={2.3} tone={i % 2 ? bush : hedge} />
      )),
      <Flyers level={level} />,
    ];
  },
});
