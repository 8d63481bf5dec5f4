import { Collider, Prefab, ref, Sprite } from '@engine';
import { Farmland } from '@/world/garden/farmland';
import { LockedComponent } from '@/world/garden/locked-component';
import { beds } from '../../common_bundle/World/garden';
import { block, Piece, tones } from '../../common_bundle/World/paint';

/** Where a finger hits a bed: its soil and what grows on it. */
const reach = [
  { x: -98, y: -58 },
  { x: 98, y: -58 },
  { x: 98, y: 64 },
  { x: -98, y: 64 },
];

/** Four beds, back row first. Code gives them their soil. */
export default new Prefab(
  <node width={420} height={256}>
    <Farmland renderer={ref('Renderer')} />
    <LockedComponent />
    <node name="Renderer">
      {beds.map(({ x, y }, index) => (
        <node name={`Skin${index}`} x={x} y={y} width={208} height={128}>
          <Sprite />
          <Collider shape={reach} />
          <Piece
            name="SelectState"
            opacity={0}
            box={[-112, -72, 224, 144]}
            art={
              block(-104, -64, 208, 122, 30, tones.white[0], 0.4) +
              `<rect x="-104" y="-64" width="208" height="122" rx="30" fill="none" stroke="${tones.white[0]}" stroke-width="12"/>`
            }
          />
        </node>
      ))}
    </node>
  </node>,
);
