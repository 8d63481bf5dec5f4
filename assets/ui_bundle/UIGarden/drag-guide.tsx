/** @jsxImportSource @uikit */
// How one stroke of the finger serves many beds.
import { Card, font, ink, Popup } from '@theme';
import { component, emoji, type Source } from '@uikit';
import { bloom, flowerBox } from '../../common_bundle/World/flowers';
import { inBloom, soilBed, sprouts } from '../../common_bundle/World/garden';
import { group, picture, sum } from '../../common_bundle/World/paint';
import { pictures } from './pictures';

/**
 * Only the markup is kept, not the picture around it, because beds joins it as a string to the
 * markup of the soil.
 */
const sunflowers = inBloom(picture(flowerBox, bloom(2))).art;

/** Three beds in a row, and the way of the finger over them: 600 × 230. */
const beds = (...contents: readonly string[]) =>
  picture(
    [0, 0, 600, 230],
    sum(3, (i) => group(104 + i * 196, 150, 0.88, soilBed(2).art + (contents[i] ?? ''))) +
      `<path d="M40 92Q300 -10 548 150" fill="none" stroke="${ink.white}" stroke-width="16" stroke-linecap="round" stroke-dasharray="2 30"/>`,
  );

/**
 * The layers follow the order of the images, so the hand lies over the beds. The dashed stroke
 * ends at (548, 150) in the ground, which is (738, 166) on the card and thus under the hand at 686
 * to 786. Move both together.
 */
const Step = ({ tool, text, ground }: { tool: Source; text: string; ground: Source }) => (
  <Card width={800} height={330}>
    <image src={tool} at={[20, 72, 180, 180]} />
    <image src={ground} at={[190, 16, 600, 230]} />
    <image src={emoji('backhand-index-pointing-up')} at={[686, 136, 100, 100]} />
    <text at={[24, 252, 752, 64]} text={text} size={font.body} align="center" color={ink.dark} />
  </Card>
);

/**
 * A bed without contents stays bare soil. Planting passes two sprouts, so the third bed is still
 * to be sown; harvesting passes an empty first bed, already picked.
 */
export const DragGuide = component(
  <Popup title="一拖一大片" gap={20}>
    <Step tool={pictures.drag_plant!} text="拖着种子划过空地，一路种下" ground={beds(sprouts.art, sprouts.art)} />
    <Step
      tool={pictures.drag_water!}
      text="拖着水壶划过幼苗，一路浇水"
      ground={beds(sprouts.art, sprouts.art, sprouts.art)}
    />
    <Step tool={pictures.drag_harvest!} text="拖着花篮划过花丛，一路收花" ground={beds('', sunflowers, sunflowers)} />
  </Popup>,
);
