/*
 * Lays out the scenery around the barbecue in three layers: a ground, a far layer and a near one.
 * Each is a function of `level`, which picks the tones and flowers through `season`, while the
 * positions stay the same at every level.
 */
import { lakeFar, lakeGround } from '../../common_bundle/World/barbecue-grounds';
import { Bush, Log, Tree } from '../../common_bundle/World/places';
import { Backdrop, Flyers, room, season } from '../../common_bundle/World/scenery';

export default room({
  ground: (level) => <Backdrop {...lakeGround(level)} />,
  // The backdrop comes first and the plants follow roughly from high `y` to low, growing from a
  // scale of 0.7 to 1.2 on the way down to the middle. Only the two smallest trees, at 790, take
  // the haze tone.
  far(level) {
    const [first, second] = season(level).trees;
    const [bush, hedge] = season(level).bushes;
    const flowers = season(level).flowers[0];
    return [
      <Backdrop {...lakeFar(level)} />,
      <Tree x={-800} y={790} scale={0.7} tone={season(level).haze} />,
      <Tree x={800} y={790} scale={0.75} tone={season(level).haze} />,
      <Tree x={930} y={740} scale={0.8} tone={second} />,
      <Tree x={-480} y={700} scale={0.85} tone={first} />,
      <Tree x={500} y={690} scale={0.9} tone={second} />,
      <Tree x={-640} y={600} tone={second} />,
      <Tree x={660} y={590} tone={first} />,
      <Tree x={-900} y={440} scale={1.2} tone={first} />,
      <Tree x={920} y={430} scale={1.2} tone={second} />,
      <Bush x={-740} y={360} flowers={flowers} tone={bush} />,
      <Bush x={760} y={350} tone={hedge} />,
      <Tree x={-960} y={90} scale={1.1} tone={second} />,
      <Tree x={970} y={80} scale={1.1} tone={first} />,
      <Bush x={-860} y={-330} tone={hedge} flowers={flowers} />,
      <Bush x={850} y={-360} tone={bush} />,
      <Log x={-830} y={-520} />,
      <Bush x={-780} y={-760} tone={bush} />,
      <Bush x={900} y={-640} tone={hedge} flowers={flowers} />,
    ];
  },
  near(level) {
    const [bush, hedge] = season(level).bushes;
    const flowers = season(level).flowers[0];
    // The closing row alternates: even places are hedges at -1520, odd ones bushes at -1540, so
    // neighbours differ in tone and height.
    return [
      <Bush x={-840} y={-1120} scale={1.6} tone={hedge} />,
      <Bush x={900} y={-1200} scale={1.5} tone={hedge} />,
      <Bush x={-660} y={-1290} scale={2} tone={hedge} />,
      <Bush x={700} y={-1310} scale={2} tone={bush} />,
      <Bush x={-430} y={-1350} scale={1.5} flowers={flowers} tone={bush} />,
      <Bush x={470} y={-1370} scale={1.5} tone={hedge} flowers={flowers} />,
      ...[-900, -560, -190, 190, 560, 900].map((x, i) => (
        <Bush x={x} y={-1520 - 20 * (i % 2)} scale={2.3} tone={i % 2 ? bush : hedge} />
      )),
      <Flyers level={level} />,
    ];
  },
});
