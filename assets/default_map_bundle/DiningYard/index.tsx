import { yardFar, yardGround } from '../../common_bundle/World/dining-yard';
import { Bush, Tree } from '../../common_bundle/World/places';
import { Backdrop, room, season } from '../../common_bundle/World/scenery';

/** Nobody walks behind these: whoever is in the yard is drawn in front of them. */
export default room({
  ground: (level) => <Backdrop {...yardGround(level)} />,
  far(level) {
    const [first, second] = season(level).trees;
    const flowers = season(level).flowers[0];
    return [
      <Backdrop {...yardFar(level)} />,
      <Tree x={610} y={850} scale={0.6} tone="haze" />,
      <Tree x={-60} y={840} scale={0.55} tone="haze" />,
      <Tree x={720} y={810} scale={0.8} tone="haze" />,
      <Tree x={-700} y={800} scale={0.75} tone="haze" />,
      <Tree x={-900} y={780} scale={0.8} tone="haze" />,
      <Tree x={270} y={720} scale={0.7} tone={second} />,
      <Tree x={-170} y={700} scale={0.7} tone={first} />,
      <Tree x={400} y={650} scale={0.95} tone={first} />,
      <Tree x={-330} y={640} scale={0.9} tone={second} />,
      <Bush x={-500} y={420} scale={0.9} tone="green" flowers={flowers} />,
      <Bush x={500} y={430} scale={0.9} />,
      <Tree x={-800} y={380} scale={1.2} tone={second} />,
      <Tree x={815} y={370} scale={1.2} tone={first} />,
      <Tree x={-980} y={200} tone={first} />,
      <Tree x={990} y={180} tone={second} />,
      <Bush x={-860} y={90} scale={1.1} flowers={flowers} />,
      <Bush x={840} y={60} tone="green" />,
      <Bush x={-725} y={-190} />,
      <Bush x={735} y={-130} tone="green" flowers={flowers} />,
      <Bush x={-735} y={-600} tone="green" flowers={flowers} />,
      <Bush x={-930} y={-640} scale={1.1} />,
      <Bush x={735} y={-650} />,
      <Bush x={940} y={-600} scale={1.1} tone="green" />,
    ];
  },
  near(level) {
    const flowers = season(level).flowers[0];
    return [
      <Bush x={-940} y={-1180} scale={1.5} tone="green" />,
      <Bush x={940} y={-1180} scale={1.5} tone="green" />,
      <Bush x={-700} y={-1290} scale={2} tone="green" />,
      <Bush x={700} y={-1290} scale={2} tone="green" />,
      <Bush x={-480} y={-1350} scale={1.5} flowers={flowers} />,
      <Bush x={480} y={-1350} scale={1.5} flowers={flowers} />,
      ...[-900, -560, -190, 190, 560, 900].map((x, i) => (
        <Bush x={x} y={-1520 - 20 * (i % 2)} scale={2.3} tone={i % 2 ? 'leaf' : 'green'} />
      )),
    ];
  },
});
