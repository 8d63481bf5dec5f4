/** @jsxImportSource @uikit */
import { type Children, emoji, type PageTest, type PanelProps, pages } from '@uikit';
import { Button, PriceButton } from './buttons';
import { Card } from './parts';

const cost = pages('StateCtrl', 'video', 'free');

/**
 * The head of a shop whose goods change: a clock with `children` beside it, and the button that brings new ones at once. `buttons`: where it
 * stands; `free` and `paid`: when it asks for nothing or a video, and when for gems; `below`: what is said about it.
 */
export const Restock = ({
  buttons: { x, y, height },
  free,
  paid,
  pages: more = [],
  below,
  children,
}: Pick<PanelProps, 'pages'> & {
  buttons: { x: number; y: number; height: number };
  free: PageTest;
  paid: PageTest;
  below?: Children;
  children: Children;
}) => (
  <Card width={936} height={148}>
    <image src={emoji('alarm-clock')} at={[28, 22, 52, 52]} />
    {children}
    <panel x={x} y={y}>
      <Button
        name="btnRefresh"
        text={cost.pick('刷新', '免费刷新')}
        video
        iconWhen={cost.is('video')}
        tone={cost.pick('violet', 'green')}
        width={300}
        height={height}
        pages={[cost, ...more]}
        when={free}
      />
      <PriceButton name="btnGemRefresh" icon={emoji('gem-stone')} width={300} height={height} when={paid} />
      {below}
    </panel>
  </Card>
);
