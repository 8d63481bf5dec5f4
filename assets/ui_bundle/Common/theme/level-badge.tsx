/** @jsxImportSource @uikit */
// The restaurant's level.
import { Picture } from '@engine';
import { emoji, type Fill, type ObjectProps, pages, type Source } from '@uikit';
import { lift, rim } from './ink';
import { litStar } from './marks';

/** What each group of three levels is named after, and the colours of its badge. */
const levelGroups: readonly [picture: Source, top: string, bottom: string][] = [
  [emoji('hot-dog'), '#ffe3b0', '#f3b562'],
  [emoji('minibus'), '#ffd2a8', '#ef8f4e'],
  [emoji('sunflower'), '#d9f0a6', '#8cc152'],
  [emoji('fire'), '#ffc6a4', '#e0663f'],
  [emoji('tulip'), '#ffd0e4', '#ea84b4'],
  [emoji('meat-on-bone'), '#ffdf9a', '#e59a2d'],
  [emoji('crescent-moon'), '#c2d4ff', '#6f8fe8'],
  [emoji('party-popper'), '#e0ccff', '#9a78e0'],
  [emoji('crown'), '#ffc2b8', '#d9534a'],
  [emoji('glowing-star'), '#b8f0ee', '#3fa9b8'],
];
/**
 * Takes its page count from the table, and the badge's colours and picture are both picked by
 * mapping that table in order. A row's position is therefore its page: adding or moving a row
 * shifts all three together.
 */
const levelGroup = pages('Lv', levelGroups.length);
/**
 * `none` must stay first and the rest ascend, since the stars are lit by `from`, which counts a
 * page and those after it.
 */
const levelStar = pages('StarLv', 'none', 'one', 'two', 'three');
/** Whether the scores suffice for the next level. */
const levelUp = pages('UpgradeCtrl', 'ready', 'waiting');

/**
 * Has no condition of its own: it stays in place under each lit star and shows wherever that one
 * is hidden.
 */
const emptyStar = new Picture(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><path d="M16 3.5l3.9 8 8.7 1.2-6.3 6.1 1.5 8.7-7.8-4.1-7.8 4.1 1.5-8.7-6.3-6.1 8.7-1.2z" fill="#8f6238" stroke="#6b3a17" stroke-width="2.5" stroke-linejoin="round"/></svg>`,
  64,
  64,
);

/** The restaurant's level: a picture for each group of three levels, and a star for each level in it. See `showLevel`. */
export function LevelBadge({ size = 168, ...place }: ObjectProps & { size?: number }) {
  // At the default 168 a star is 50.4 wide, so the three start at 8.4, 58.8 and 109.2, centred.
  // The middle one sits lower and ends at 1.04 of the size, a little below the badge's edge.
  const star = size * 0.3;
  // From left to right: on page `two` the first two are lit. The index also sets the delay, 0.6,
  // 0.76 and 0.92.
  const stars = [levelStar.from('one'), levelStar.from('two'), levelStar.from('three')];
  // `size` comes after `place`, so it wins over a width or height passed in.
  return (
    <button {...place} width={size} height={size} pages={[levelGroup, levelStar, levelUp]}>
      <panel width={size} height={size} moves={{ UpGrade: { time: 1.2, scale: [1, 1.08, 1, 1.08, 1] } }}>
        <box
          width={size}
          height={size}
          radius={size / 2}
          fill={['#d99a58', '#9c5c2b']}
          border={rim.wood}
          borderWidth={5}
          shadow={lift}
        />
        <box
          at={[size * 0.07, size * 0.07, size * 0.86, size * 0.86]}
          radius={size * 0.43}
          fill={levelGroup.pick(...levelGroups.map(([, top, bottom]): Fill => [top, bottom]))}
          border={levelUp.pick('#ffd34d', '#fff3dc')}
          borderWidth={6}
        />
        <image
          src={levelGroup.pick(...levelGroups.map(([picture]) => picture))}
          at={[size * 0.24, size * 0.16, size * 0.52, size * 0.52]}
        />
        {stars.map((isShown, index) => (
          <panel x={size / 2 + (index - 1.5) * star} y={size * (index === 1 ? 0.74 : 0.68)}>
            <image src={emptyStar} width={star} height={star} />
            <image
              src={litStar}
              width={star}
              height={star}
              when={isShown}
              moves={{ arrive: { delay: 0.6 + 0.16 * index, time: 0.4, scale: [0, 1.9, 0.9, 1], angle: [-80, 0, 0] } }}
            />
          </panel>
        ))}
      </panel>
    </button>
  );
}
