/** @jsxImportSource @uikit */
// Who somebody is, or what something can do: the whole figure before the colours of its quality, and a sheet with all there is to
// know and to do.
import {
  type Children,
  type Description,
  emoji,
  type ObjectProps,
  type Paged,
  type PanelProps,
  type Source,
  sizeOf,
} from '@uikit';
import { CloseButton } from './buttons';
import { dresses } from './dress';
import { Safe, TitleSign } from './frames';
import { rays } from './glory';
import { edge, font, ink, lift, paper, quality, rest, rim, rule } from './ink';
import { Bar, Podium } from './moment';
import { type DotName, RedDot } from './parts';
import { Medal, type Quality, qualityScene } from './quality';
import { Roof } from './windows';

const margin = 44;
const width = 1080 - margin * 2;

/** Beside the hero: his stories, his wardrobe. `shake`: the transition that calls for a tap. */
export const SideButton = ({
  name,
  icon,
  text,
  shake,
  dot,
  children,
  ...place
}: Pick<PanelProps, 'pages'> &
  ObjectProps & { name: string; icon: Source; text: string; shake?: string; dot?: DotName; children?: Children }) => (
  <button name={name} {...place} width={132} height={160}>
    <panel
      width={132}
      height={132}
      moves={shake ? { [shake]: { time: 1.4, angle: [0, -9, 8, -6, 4, 0, 0, 0, 0] } } : undefined}
    >
      <box at={[8, 0, 116, 116]} radius={58} fill={paper} border={edge} borderWidth={6} shadow={lift} />
      <image src={icon} at={[28, 20, 76, 76]} />
    </panel>
    <text at={[0, 112, 132, 46]} text={text} size={font.label} align="center" color={ink.white} outline={ink.dark} />
    {children}
    <RedDot of={dot} x={96} y={-6} />
  </button>
);

/**
 * The sheet is as high as its contents, the hero has the rest. `by`: the controller that counts the quality. `beside`: what stands
 * at the left and the right of the hero, 1080 × 600.
 */
/**
 * Somebody who leaps for joy in a light full of stars whenever the transition "FXUpgrade" plays. Until then its child `Glory` is
 * hidden. `name`: of the panel with the figure.
 */
export function Leaper({ name, children }: { name?: string; children: Description }) {
  const { width, height } = sizeOf(children);
  const away = (angle: number, reach: number) => [0, 0.8 * reach * angle, reach * angle];
  return (
    <panel width={width} height={height}>
      <panel name="Glory" visible={false} touchable={false}>
        <panel
          at={[width / 2, height / 2, 1, 1]}
          moves={{ FXUpgrade: { time: 1.8, alpha: [0, 1, 1, 1, 0], scale: [0.3, 0.62, 0.66, 0.7, 0.74] } }}
        >
          <skeleton src={rays} play="turn" />
        </panel>
        {Array.from({ length: 10 }, (_, index) => (
          <image
            src={emoji('star')}
            at={[width / 2 - 36, height / 2 - 36, 72, 72]}
            moves={{
              FXUpgrade: {
                delay: 0.15,
                time: 1,
                x: away(Math.cos(0.63 * index), 400),
                y: away(Math.sin(0.63 * index), 330),
                alpha: [0, 1, 0],
                angle: [0, 90, 180],
              },
            }}
          />
        ))}
      </panel>
      <panel
        name={name}
        width={width}
        height={height}
        moves={{ FXUpgrade: { time: 0.9, y: [0, -90, 0, -26, 0], scale: [1, 1.05, 0.96, 1.02, 1] } }}
      >
        {children}
      </panel>
    </panel>
  );
}

export function Profile({
  title,
  counters,
  by = quality,
  hero,
  stand,
  beside,
  name,
  job,
  stars,
  medal,
  children,
  buttons,
  sunk = 0,
  ...own
}: Pick<PanelProps, 'pages'> & {
  title: Paged<string>;
  counters?: Children;
  /** How much lower everything stands, on pages whose contents leave the end of the sheet free. */
  sunk?: Paged<number>;
  by?: Quality;
  hero: Description;
  /** A guest looks over it. */
  stand?: 'counter';
  beside?: Children;
  /** Of the text with the name; or what stands in its place. */
  name: string | Description;
  /** Of the text below it; or what stands in its place. */
  job?: string | Description;
  stars?: Description;
  /** Where its quality is counted otherwise than by the ground's controller. */
  medal?: Description;
  /** Everything there is to know, one below the other. */
  children: Children;
  buttons?: Children;
}) {
  const { awning, beam } = dresses.everyday;
  const figure = sizeOf(hero);
  const marks = stars ? sizeOf(stars).width : 0;
  const room = width - 140 - (marks && marks + 16);
  const sheet = (
    <column x={margin} y={46} width={width} gap={20}>
      <panel width={width} height={124}>
        <panel y={-4}>{medal ?? <Medal by={by} size={124} />}</panel>
        {typeof name === 'string' ? (
          <text name={name} at={[140, job ? 0 : 26, room, 68]} size={54} color={ink.dark} />
        ) : (
          <panel x={140}>{name}</panel>
        )}
        {typeof job === 'string' ? (
          <text name={job} at={[140, 68, width - 140, 56]} size={font.label} color={ink.soft} />
        ) : (
          job && (
            <panel x={140} y={70}>
              {job}
            </panel>
          )
        )}
        {stars && (
          <panel x={width - marks} y={job ? 10 : 34}>
            {stars}
          </panel>
        )}
      </panel>
      {children}
      {buttons && (
        <row width={width} height={132} justify="center" gap={32}>
          {buttons}
        </row>
      )}
    </column>
  );
  const height = sizeOf(sheet).height + 46 + 40;
  const top = 1920 - height;
  // Where the sheet leaves much room, the hero stands in the middle of it.
  const spare = top - 96 - 330 - Math.min(figure.height, 640);
  const feet = top - 96 - Math.max(0, Math.min(110, spare / 2));
  return (
    <panel width={1080} height={1920} pages={own.pages}>
      <box width={1080} height={1920} pinX="stretch" pinY="stretch" fill={qualityScene(by)} />
      <Safe>
        <panel width={1080} height={1920 - height} pinX="center" pinY="center">
          <panel y={sunk}>
            <skeleton src={rays} play="turn" at={[540, feet - 330, 1, 1]} alpha={0.7} touchable={false} />
            {!stand && <Podium by={by} x={190} y={feet - 70} />}
            <panel x={(1080 - figure.width) / 2} y={feet - figure.height}>
              {hero}
            </panel>
            {stand && <Bar x={110} y={feet - 40} />}
            <panel y={feet - 560}>{beside}</panel>
          </panel>
        </panel>
        <panel at={[0, top, 1080, height + 40]} pinX="center" pinY="end">
          <panel y={sunk}>
            <box
              at={[-540, 0, 2160, height + 200]}
              radius={[60, 0]}
              fill={['#d99a58', '#b06e37']}
              border={rim.wood}
              shadow={lift}
            />
            <box at={[-530, 10, 2140, height + 200]} radius={[50, 0]} border={edge} />
            <box at={[-518, 22, 2116, height + 200]} radius={[38, 0]} fill={paper} border="#8f5528" shadow={rest} />
            {sheet}
          </panel>
        </panel>
        <Roof awning={awning} beam={beam}>
          {counters}
        </Roof>
        <panel width={1080} pinX="center">
          <TitleSign x={310} y={186} text={title} />
          <CloseButton x={958} y={222} />
        </panel>
      </Safe>
    </panel>
  );
}

/** A heading on the sheet with what belongs to it. */
export const Section = ({ title, children }: { title: string; children: Children }) => {
  const letters = sizeOf(<text text={title} size={font.body} />).width + 6;
  return (
    <column gap={10}>
      <row width={width} height={44} gap={16}>
        <text width={letters} height={44} text={title} size={font.body} color={ink.dark} />
        <box width={width - letters - 16} height={4} radius={2} fill={rule} />
      </row>
      {children}
    </column>
  );
};
