/** @jsxImportSource @uikit */
// A flower that is bought: what it is, where it comes from, and the collectible that belongs to it.
import { Card, font, ink, Popup, type Quality, QualityFrame } from '@theme';
import { component, emoji, pages } from '@uikit';
import { flowerQuality } from './wanted';

/**
 * Belongs to the small cell alone. The popup has its own test on a controller that is also named
 * Quality, so the collectible and the flower can differ in quality.
 */
const fineness: Quality = pages('Quality', 6);
const bloom = flowerQuality('Quality');

/**
 * The list that holds it is 168 wide and high with a margin of 10, which is exactly one cell of
 * 148. A larger cell no longer fits.
 */
export const RelatedCell = component(
  <button width={148} height={148} pages={[fineness]}>
    <QualityFrame width={148} height={148} by={fineness} />
    <image name="Icon" at={[20, 18, 108, 108]} />
  </button>,
);

/**
 * The quality page sits on the popup itself, not on the Items button whose frame it colours. The
 * collection's name reads "暂无" until a name is set, which serves a flower that has no collectible.
 */
export const FlowerDetails = component(
  <Popup title="花卉" pages={[bloom]}>
    <button name="Items" width={480} height={440}>
      <QualityFrame width={480} height={440} by={bloom} />
      <image name="Icon" at={[60, 36, 360, 360]} />
      <image name="search" src={emoji('magnifying-glass-tilted-left')} at={[392, 352, 68, 68]} />
    </button>
    <text name="lbName" width={780} height={76} size={font.title} align="center" color={ink.dark} />
    <panel name="lbDesc" width={780} height={110}>
      <text name="lbText" width={780} height={110} size={font.body} align="center" color={ink.soft} />
    </panel>
    <Card width={780} height={184}>
      <list name="relatedList" item={RelatedCell} at={[18, 8, 168, 168]} margin={10} />
      <text at={[206, 26, 550, 46]} text="相关收藏品" size={font.label} color={ink.soft} />
      <text name="lbCollectionName" at={[206, 76, 550, 80]} text="暂无" size={font.heading} color={ink.dark} />
    </Card>
  </Popup>,
);
