/*
 * Lays out the scenery of the dining yard: a ground, a far layer with trees and bushes, and a near
 * layer along the lower edge. All three are called with `level`, and `season` turns it into tones
 * and flowers, so a new look needs no change to the positions here.
 */
import { yardFar, yardGround } from '../../common_bundle/World/dining-yard';
import { Bush, Tree } from '../../common_bundle/World/places';
import { Backdrop, Flyers, room, season } from '../../common_bundle/World/scenery';

/** Nobody walks behind these: whoever is in the yard is drawn in front of them. */
export default room({
  ground: (level) => <Backdrop {...yardGround(level)} />,
  // Trees from 780 upwards take the haze tone and scales of 0.8 or less. Below them the two tree
  // tones take turns, so that neighbours can be told apart. Bushes further down keep to the sides,
  // at least 725 from the middle, which leaves the yard itself free.
  far(level) {
    const [first, second] = season(level).trees;
    const [bush, hedge] = season(level).bushes;
    const flowers = season(level).flowers[0];
    return [
      <Backdrop {...yardFar(level)} />,
      <Tree x={610} y={850} scale={0.6} tone={season(level).haze} />,
      <Tree x={-60} y={840} scale={0.55} tone={season(level).haze} />,
      <Tree x={720} y={810} scale={0.8} tone={season(level).haze} />,
      <Tree x={-700} y={800} scale={0.75} tone={season(level).haze} />,
      <Tree x={-900} y={780} scale={0.8} tone={season(level).haze} />,
      <Tree x={270} y={720} scale={0.7} tone={second} />,
      <Tree x={-170} y={700} scale={0.7} tone={first} />,
      <Tree x={400} y={650} scale={0.95} tone={first} />,
      <Tree x={-330} y={640} scale={0.9} tone={second} />,
      <Bush x={-500} y={420} scale={0.9} tone={hedge} flowers={flowers} />,
      <Bush x={500} y={430} scale={0.9} tone={bush} />,
      <Tree x={-800} y={380} scale={1.2} tone={second} />,
      <Tree x={815} y={370} scale={1.2} tone={first} />,
      <Tree x={-980} y={200} tone={first} />,
      <Tree x={990} y={180} tone={second} />,
      <Bush x={-860} y={90} scale={1.1} flowers={flowers} tone={bush} />,
      <Bush x={840} y={60} tone={hedge} />,
      <Bush x={-725} y={-190} tone={bush} />,
      <Bush x={735} y={-130} tone={hedge} flowers={flowers} />,
      <Bush x={-735} y={-600} tone={hedge} flowers={flowers} />,
      <Bush x={-930} y={-640} scale={1.1} tone={bush} />,
      <Bush x={735} y={-650} tone={bush} />,
      <Bush x={940} y={-600} scale={1.1} tone={hedge} />,
    ];
  },
  near(level) {
    const [bush, hedge] = season(level).bushes;
    const flowers = season(level).flowers[0];
    // The first six bushes are three mirrored pairs, so a bush moved on one side needs its partner
    // moved too. In the row behind them, `i % 2` switches both tone and height: -900 is a hedge at
    // -1520, -560 a bush at -1540.
    return [
      <Bush x={-940} y={-1180} scale={1.5} tone={hedge} />,
      <Bush x={940} y={-1180} scale={1.5} tone={hedge} />,
      <Bush x={-700} y={-1290} scale={2} tone={hedge} />,
      <Bush x={700} y={-1290} scale={2} tone={hedge} />,
      <Bush x={-480} y={-1350} scale={1.5} flowers={flowers} tone={bush} />,
      <Bush x={480} y={-1350} scale={1.5} flowers={flowers} tone={bush} />,
      ...[-900, -560, -190, 190, 560, 900].map((x, i) => (
        <Bush x={x} y={-1520 - 20 * (i % 2)} scale={2.3} tone={i % 2 ? bush : hedge} />
      )),
      <Flyers level={level} />,
    ];
  },
});
