/** @jsxImportSource @uikit */
// A flower that is bought: what it is, where it comes from, and the collectible that belongs to it.
import { Card, ink, Popup, type Quality, QualityFrame, type } from '@theme';
import { component, emoji, pages } from '@uikit';

const fineness: Quality = pages('Quality', 6);

export const RelatedCell = component(
  <button width={148} height={148} pages={[fineness]}>
    <QualityFrame width={148} height={148} by={fineness} />
    <image name="Icon" x={20} y={18} width={108} height={108} />
  </button>,
);

export const FlowerDetails = component(
  <Popup title="花卉" pages={[fineness]}>
    <button name="Items" width={480} height={440}>
      <QualityFrame width={480} height={440} by={fineness} />
      <image name="Icon" x={60} y={36} width={360} height={360} />
      <image name="search" src={emoji('magnifying-glass-tilted-left')} x={392} y={352} width={68} height={68} />
    </button>
    <text name="lbName" width={780} height={76} size={type.title} align="center" color={ink.dark} />
    <panel name="lbDesc" width={780} height={110}>
      <text name="lbText" width={780} height={110} size={type.body} align="center" color={ink.soft} />
    </panel>
    <Card width={780} height={184}>
      <list name="relatedList" item={RelatedCell} x={18} y={8} width={168} height={168} margin={10} />
      <text x={206} y={26} width={550} height={46} text="相关收藏品" size={type.label} color={ink.soft} />
      <text
        name="lbCollectionName"
        x={206}
        y={76}
        width={550}
        height={80}
        text="暂无"
        size={type.heading}
        color={ink.dark}
      />
    </Card>
  </Popup>,
);
