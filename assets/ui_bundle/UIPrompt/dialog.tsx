/** @jsxImportSource @uikit */
import { CloseButton, Frame, font, groove, ink, TitleSign, Veil } from '@theme';
import { type Children, component, emoji, type PageTest, type PanelProps, type Source, selected, sizeOf } from '@uikit';

const WIDTH = 880;

/**
 * A question to the player. A tap beside it answers nothing; the cross, if there is one, is a button like the others. `leaveWhen`: a
 * cross that leaves without an answer.
 */
export function Dialog(p: {
  title: string;
  /** Who asks, looking over the edge. */
  host?: Source;
  cross?: string;
  crossWhen?: PageTest;
  leaveWhen?: PageTest;
  pages?: PanelProps['pages'];
  children: Children;
}) {
  const contents = (
    <column x={22} y={98} width={WIDTH - 44} gap={32}>
      {p.children}
    </column>
  );
  const height = sizeOf(contents).height + 98 + 72;
  return (
    <panel width={1080} height={1920} pages={p.pages}>
      <Veil />
      <panel at={[(1080 - WIDTH) / 2, (1920 - height) / 2, WIDTH, height]} pinX="center" pinY="center">
        {p.host && <image src={p.host} at={[24, -184, 200, 200]} touchable={false} />}
        <Frame width={WIDTH} height={height} />
        {contents}
        <TitleSign name="lbTitle" x={(WIDTH - 460) / 2} y={-52} text={p.title} />
        {p.cross && (
          <panel x={WIDTH - 74} y={-24} when={p.crossWhen}>
            <CloseButton name={p.cross} x={0} y={0} />
          </panel>
        )}
        {p.leaveWhen && (
          <panel x={WIDTH - 74} y={-24} when={p.leaveWhen}>
            <CloseButton x={0} y={0} />
          </panel>
        )}
      </panel>
    </panel>
  );
}

const noTip = '今日不再提示';
const tipWidth = 64 + sizeOf(<text text={noTip} size={font.body} />).width;

/** Not to be asked again today. */
export const TodayNoTip = component(
  <panel width={tipWidth} height={56}>
    <button name="btnNoTip" width={tipWidth} height={56} toggle>
      <box at={[0, 4, 48, 48]} radius={14} fill={ink.white} border={groove.rim} />
      <image src={emoji('check-mark')} at={[8, 12, 32, 32]} when={selected.is('yes')} />
      <text at={[64, 0, tipWidth - 64, 54]} text={noTip} size={font.body} color={ink.soft} />
    </button>
  </panel>,
);
