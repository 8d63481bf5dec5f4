/** @jsxImportSource @uikit */
// Who surfed how far.
import { edge, font, ground, ink, Line, rest, Screen, sand } from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';

/**
 * `pick` takes its values in this order, so moving a name would hand out the wrong medals and
 * frames. The first three show a medal, 'later' shows the number in `lbRank`, and 'none' the fixed
 * words for not being ranked.
 */
const place = pages('RankCtrl', 'first', 'second', 'third', 'later', 'none');
/**
 * Used at two levels: the tabs of the screen select it, and each row picks its sign by it, a wave
 * for the distance and a shell for the shells.
 */
const board = pages('TypeCtrl', 'distance', 'shells');

/**
 * One's own row differs from the others in `mood` alone, so the two line up. The underscore leaves
 * the plain name free for the component made from it.
 */
const RankRow_ = (p: { mine?: boolean }) => (
  <Line
    pages={[place, board]}
    height={132}
    mood={p.mine ? 'ready' : 'open'}
    picture={
      <panel width={214} height={104}>
        <image
          src={place.pick(emoji('1st-place-medal'), emoji('2nd-place-medal'), emoji('3rd-place-medal'))}
          at={[0, 6, 92, 92]}
          when={place.is('first', 'second', 'third')}
        />
        <text
          name="lbRank"
          at={[2, 18, 88, 68]}
          size={font.heading}
          align="center"
          color={ink.soft}
          when={place.is('later')}
        />
        <text
          at={[0, 18, 92, 68]}
          text="未上榜"
          size={font.label}
          align="center"
          color={ink.soft}
          when={place.is('none')}
        />
        <panel name="avatar" at={[106, 0, 104, 104]}>
          <box
            width={104}
            height={104}
            radius={30}
            fill={place.pick<Fill>(ground.gold, ground.silver, ground.bronze, sand)}
            border={ink.white}
            borderWidth={5}
            shadow={rest}
          />
          <image name="head" src="ui://Icons/diner_34" at={[10, 8, 84, 90]} />
        </panel>
      </panel>
    }
    title="lbName"
    plain
    end={
      <panel width={240} height={72}>
        <box width={240} height={72} radius={36} fill={ground.cream} border={edge} />
        <image src={board.pick(emoji('water-wave'), emoji('spiral-shell'))} at={[12, 8, 56, 56]} />
        <text name="lbDistance" at={[72, 0, 156, 70]} text="0" size={font.heading} align="center" color={ink.dark} />
      </panel>
    }
  />
);
export const RankRow = component(<RankRow_ />);
export const OwnRank = component(<RankRow_ mine />);

/**
 * One's own rank is the foot of the screen and not an item of `rankList`, so it has to be filled
 * separately, and it can be shown even for someone who is not in the list.
 */
export const RankSummer = component(
  <Screen
    title="冲浪排行"
    dress="summer"
    pages={[board]}
    tabs={[
      { name: 'tabDistance', text: '最远距离', selects: board.is('distance') },
      { name: 'tabShells', text: '最多贝壳', selects: board.is('shells') },
    ]}
    list={<list name="rankList" item={RankRow} gap={14} margin={8} />}
    foot={<OwnRank name="compMe" />}
  />,
);
