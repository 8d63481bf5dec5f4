// Two banks of cloud that meet in the middle of the screen and cover even the longest one.
import { Picture, Prefab, ref, Sprite } from '@engine';
import { Transaction } from '@/world/map/transaction';

/** Half of what is shown: soft shapes may be drawn small. */
const width = 520;
const height = 1400;
/** How far the foremost puffs reach over the middle. */
const overlap = 150;

/** From the deepest to the nearest; `reach` is counted from the middle of the screen. */
const layers = [
  { color: '#b9e0df', reach: 150, size: 120, begin: 0 },
  { color: '#d3edea', reach: 45, size: 125, begin: 60 },
  { color: '#e8f6f1', reach: -75, size: 112, begin: 15 },
  { color: '#f8fbf3', reach: -190, size: 125, begin: 85 },
  { color: '#fffdf6', reach: -310, size: 110, begin: 40 },
];

/** A wall of cloud with round puffs, large and small, along its right side. */
function wall({ color, reach, size, begin }: (typeof layers)[number]): string {
  const edge = width - overlap + reach;
  let puffs = '';
  for (let y = begin - size, i = 0; y < height + size; i++) {
    const radius = size * [1, 0.62, 0.84, 0.55, 0.92][i % 5]!;
    y += radius * 0.72;
    puffs += `<circle cx="${edge - Math.round(0.4 * size + 0.6 * radius)}" cy="${Math.round(y)}" r="${Math.round(radius)}"/>`;
    y += radius * 0.72;
  }
  return `<g fill="${color}"><rect width="${edge - size}" height="${height}"/>${puffs}</g>`;
}

const bank = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${layers.map(wall).join('')}</svg>`,
  width,
  height,
);

const Cloud = ({ name, mirrored = false }: { name: string; mirrored?: boolean }) => (
  <node name={name} width={2 * width} height={2 * height}>
    <node
      x={(mirrored ? 1 : -1) * (width - overlap)}
      width={width}
      height={height}
      scaleX={mirrored ? -2 : 2}
      scaleY={2}
    >
      <Sprite picture={bank} />
    </node>
  </node>
);

export default new Prefab(
  <node width={2160} height={2 * height} touchArea="box">
    <Transaction leftCloud={ref('Renderer/LeftCloud')} rightCloud={ref('Renderer/RightCloud')} />
    <node name="Renderer">
      <Cloud name="LeftCloud" />
      <Cloud name="RightCloud" mirrored />
    </node>
  </node>,
);
