/** @jsxImportSource @uikit */
// The gardener's level, and the seeds that each level brings.
import { Button, Chosen, edge, font, ground, ink, ProgressBar, rest, rim, Screen, Tick } from '@theme';
import { component, type Fill, type PageTest, pages } from '@uikit';
import { tones } from '../../common_bundle/World/paint';
import { cheer } from './moving';
import { LevelReward } from './rewards';

/**
 * 'yes' comes first here, so the first value in each pick is the look of a level that is reached:
 * green disc, green outline and the Tick. 'no' gives slate and no Tick.
 */
const reached = pages('unLockCtrl', 'yes', 'no');
/**
 * The order is the other way round than in reached: the first value in pick is the ordinary cell,
 * the second the marked one.
 */
const current = pages('choosectrl', 'no', 'yes');
/**
 * Chooses what stands right of ICON. On 'yes' it is ICON1 and ICON2, on 'no' the list of
 * LevelReward, and both use the same stretch of the cell, so they must not show together.
 */
const first = pages('levelCtrl', 'no', 'yes');

/**
 * Everything follows from size. With 188 the picture is 150.4 wide and starts 18.8 from the left;
 * the name runs 16 past the box at both sides, 220 in all. It ends at 26 + 188 + 66 = 280, just
 * inside the cell of 284, so a larger size would push it out.
 */
const Seeds = ({ name, x, size, when }: { name: string; x: number; size: number; when?: PageTest }) => (
  <panel name={name} at={[x, 26, size, size + 50]} when={when}>
    <box width={size} height={size} radius={36} fill={ground.better} border={rim.better} />
    <image name="icon" at={[size * 0.1, size * 0.08, size * 0.8, size * 0.8]} />
    <text name="lbName" at={[-16, size, size + 32, 66]} size={font.label} align="center" color={ink.dark} />
  </panel>
);

/**
 * The three controllers are independent, so a cell can be reached and current at once. The Seeds
 * stand 238 apart and their names are 220 wide, which leaves 18 between two names; keep that in
 * mind when moving one.
 */
export const WishRewardCell = component(
  <panel width={936} height={284} pages={[reached, current, first]}>
    <box
      width={936}
      height={284}
      radius={40}
      fill={current.pick<Fill>(ink.white, ground.ready)}
      border={current.pick<string>(edge, rim.ready)}
      shadow={rest}
    />
    <panel x={24} y={62}>
      <box
        width={132}
        height={132}
        radius={66}
        fill={reached.pick<Fill>(ground.green, ground.slate)}
        border={ink.white}
        borderWidth={6}
        shadow={rest}
      />
      <text
        name="lbLevel"
        at={[10, 10, 112, 108]}
        text="1"
        size={64}
        align="center"
        color={ink.white}
        outline={reached.pick<string>(rim.green, rim.slate)}
      />
      <Tick x={92} y={88} size={52} when={reached.is('yes')} />
    </panel>
    <text name="lbOpens" at={[12, 204, 160, 70]} size={font.small} align="center" color={ink.good} />
    <Seeds name="ICON" x={186} size={188} />
    <Seeds name="ICON1" x={424} size={188} when={first.is('yes')} />
    <Seeds name="ICON2" x={662} size={188} when={first.is('yes')} />
    <list
      name="list"
      item={LevelReward}
      horizontal
      at={[396, 34, 526, 228]}
      gap={10}
      margin={10}
      when={first.is('no')}
    />
    <Chosen width={936} height={284} when={current.is('yes')} />
  </panel>,
);

/**
 * 'growing' and 'ready' both show the progress and differ in the button, which is grey until
 * 'ready'. On 'top' a line of text replaces the progress.
 */
const upgrade = pages('UpgradeCtrl', 'growing', 'ready', 'top');

/**
 * The cheer starts out hidden and takes no taps. Its holder is a single point at (134, 130), close
 * to the middle (135, 125) of the picture beside it, so when that picture moves the point has to
 * move along.
 */
export const Wish = component(
  <Screen
    title="园艺等级"
    pages={[upgrade]}
    head={
      <panel width={936} height={250}>
        <box width={936} height={250} radius={40} fill={[ground.better[0], tones.grass[0]]} border={rim.better} />
        <image src="ui://Icons/furniture_56" at={[20, 10, 230, 230]} />
        <panel name="gardenLvicon" at={[270, 28, 640, 64]}>
          <text name="title" width={640} height={64} size={font.title} color={ink.dark} />
        </panel>
        <panel when={upgrade.is('growing', 'ready')}>
          <image src="ui://Icons/icon_garden_exp" at={[264, 124, 88, 88]} />
          <ProgressBar name="progress" x={362} y={142} width={280} height={52} />
        </panel>
        <text
          at={[270, 124, 640, 88]}
          text="再没有更高的等级了"
          size={font.body}
          color={ink.soft}
          when={upgrade.is('top')}
        />
        <Button
          name="btnUpgrade"
          text="升级"
          tone="orange"
          greyed={upgrade.pick(true, false)}
          x={664}
          y={112}
          width={248}
          height={112}
          dot
          moves={{ t0: { time: 0.9, scale: [1, 1.06, 1] } }}
        />
        <skeleton name="upgradeSpine" src={cheer} at={[134, 130, 1, 1]} visible={false} touchable={false} />
      </panel>
    }
    list={<list name="list" item={WishRewardCell} gap={22} margin={16} />}
  />,
);
