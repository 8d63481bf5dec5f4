/** @jsxImportSource @uikit */
// What makes business livelier for a while.
import { Button, edge, font, ground, ink, Popup, rest, rim, SecondaryButton, Status, sand, VideoButton } from '@theme';
import { component, emoji, type Fill, pages } from '@uikit';
import { diners, staff } from '../../common_bundle/World/cast';
import { portrait } from '../../common_bundle/World/figures';
import { AdTrack } from './ad-track';

/**
 * Both portraits are drawn once while the module loads, and the rows share them.
 */
const guest = portrait(diners[25]!, { crop: 'head', mood: 'joy' });
/**
 * Reading look throws if staff has no entry 1004, and then the whole window fails to load.
 */
const cashier = portrait(staff[1004]!.look, { crop: 'head', mood: 'joy' });

/**
 * Independent of run and price: it greys the picture and swaps the buttons for the locked sign.
 */
const lock = pages('UnlockCtrl', 'locked', 'open');
const run = pages('StateCtrl', 'idle', 'running');
/**
 * Three buttons share one place, and this shows exactly one of them.
 */
const price = pages('LookCtrl', 'free', 'video', 'gems');
/**
 * Sits on btnGem and not on the row, so code has to set it on the button. 'no' keeps the button
 * orange and turns just the number to the bad colour; 'over' makes the button slate as well.
 */
const enough = pages('EnoughCtrl', 'yes', 'no', 'over');
const kind = pages('TypeCtrl', 'guests', 'staff');

/**
 * While it runs, name and description move up by 24 to make room for the time: the description
 * then ends at 192 and the clock starts at 200, whereas at rest it would reach 216 and run into
 * it. The buttons do not depend on run, so an open row keeps its button while the time counts
 * down.
 */
export const BuffItem = component(
  <panel width={896} height={280} pages={[lock, run, price, kind]}>
    <box
      width={896}
      height={280}
      radius={40}
      fill={run.pick<Fill>(ink.white, ground.ready)}
      border={run.pick(edge, rim.ready)}
      shadow={rest}
    />
    <panel greyed={lock.pick(true, false)}>
      <box at={[22, 30, 220, 220]} radius={110} fill={sand} />
      <image src={kind.pick(guest, cashier)} at={[42, 50, 180, 180]} />
    </panel>
    <text name="lbName" at={[268, run.pick(44, 20), 284, 70]} size={font.heading} color={ink.dark} />
    <text name="lbDesc" at={[268, run.pick(116, 92), 284, 100]} size={font.label} color={ink.soft} />
    <panel x={268} y={200} when={run.is('running')}>
      <image src={emoji('alarm-clock')} at={[0, 4, 46, 46]} />
      <text name="lbTime" at={[58, 0, 240, 54]} text="00:00:00" size={font.body} color={ink.good} />
    </panel>
    <panel x={590} y={82} when={lock.is('open')}>
      <SecondaryButton name="btnFree" text="免费开启" width={284} height={116} when={price.is('free')} />
      <VideoButton name="btnBuy" text="+10" width={284} height={116} when={price.is('video')} />
      <Button
        name="btnGem"
        icon={emoji('gem-stone')}
        tone={enough.pick('orange', 'orange', 'slate')}
        width={284}
        height={116}
        pages={[enough]}
        when={price.is('gems')}
      >
        <panel x={170} y={-28} touchable={false}>
          <box width={110} height={52} radius={26} fill={ink.white} border={ground.orange[1]} />
          <text
            name="nums"
            at={[8, 0, 94, 50]}
            text="10"
            size={font.body}
            align="center"
            color={enough.pick(ink.dark, ink.bad, ink.soft)}
          />
        </panel>
      </Button>
    </panel>
    <panel when={lock.is('locked')}>
      <Status is="locked" x={640} y={92} />
      <text name="lbLocked" at={[268, 212, 604, 50]} size={font.small} color={ink.dark} />
    </panel>
  </panel>,
);

/**
 * Two rows and their gap take 580 of the list's 616. The track below gets the width of a row, 896,
 * in place of its default 936.
 */
export const Buff = component(
  <Popup title="生意兴隆">
    <list name="list" item={BuffItem} width={916} height={616} gap={20} margin={12} />
    <AdTrack text="今日观看奖励" width={896} />
  </Popup>,
);
