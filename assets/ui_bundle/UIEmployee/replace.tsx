/** @jsxImportSource @uikit */
// Somebody for a job: in place of who does it now, or for an empty place.
import {
  Badge,
  Card,
  Chosen,
  Empty,
  font,
  ink,
  onward,
  PrimaryButton,
  Screen,
  SecondaryButton,
  StarRow,
  Status,
} from '@theme';
import { component, emoji, pages, selected } from '@uikit';
import { Photo } from './people';

/**
 * Lays out the screen that puts somebody into a job, in two forms chosen by TypeCtrl: two people
 * side by side to compare, or one alone for an empty place. Person draws a card in the head with
 * StatRow lines on it, and Candidate is one choice in the list underneath. StateCtrl and ColorCtrl
 * recur as names, but the pages belong to the panel or component that lists them, so Person,
 * Candidate and Replace change theirs independently.
 */
const color = pages('ColorCtrl', 'equal', 'better', 'worse');

export const StatRow = component(
  <panel width={400} height={48} pages={[color]}>
    <text name="lbName" at={[8, 0, 236, 48]} size={font.label} color={ink.soft} />
    <text
      name="lbValue"
      at={[248, 0, 140, 48]}
      size={font.body}
      align="right"
      color={color.pick(ink.dark, ink.good, ink.bad)}
    />
  </panel>,
);

/**
 * Working and idle show the same details; they are kept apart because the 更强 mark asks for idle
 * together with WorkCtrl on yes.
 */
const state = pages('StateCtrl', 'none', 'working', 'idle');
const work = pages('WorkCtrl', 'no', 'yes');

/**
 * A plain function, so its parts land inside Replace under the names passed in. The stats list
 * lies outside the named panel: it is found by its own name, and the none page, which swaps the
 * details for the hint, does not hide it. Four rows of 48 with gaps of 4 take 204 of its 208,
 * ending above the note at 440.
 */
const Person = ({ name, stats, hint }: { name: string; stats: string; hint: string }) => (
  <Card width={436} height={496}>
    <panel name={name} width={436} height={496} pages={[state, work]}>
      <panel when={state.is('working', 'idle')}>
        <Photo picture="Icon" icon="icon" x={18} y={20} size={180} />
        <text name="lbName" at={[214, 24, 206, 52]} size={font.body} color={ink.dark} />
        <text name="lbType" at={[214, 78, 206, 44]} size={font.label} color={ink.soft} />
        <StarRow name="Lv" x={210} y={136} size={35} />
        <text at={[26, 440, 384, 44]} text="不含培训提升" size={font.small} align="center" color={ink.soft} />
      </panel>
      <panel when={state.is('none')}>
        <image src={emoji('bust-in-silhouette')} at={[128, 80, 180, 180]} alpha={0.35} />
        <text at={[40, 290, 356, 100]} text={hint} size={font.label} align="center" color={ink.soft} />
      </panel>
      <Status is="new" text="更强" x={20} y={-8} when={[work.is('yes'), state.is('idle')]} />
    </panel>
    <list name={stats} item={StatRow} at={[18, 228, 400, 208]} gap={4} />
  </Card>
);

const gain = pages('ColorCtrl', 'equal', 'better', 'worse');
const advice = pages('StateCtrl', 'better', 'no');

/**
 * The score takes its colour from ColorCtrl, while 推荐 hangs on StateCtrl, so one can change
 * without the other. The chosen frame follows the list's own selection.
 */
export const Candidate = component(
  <button width={296} height={372} pages={[gain, advice]}>
    <Card width={296} height={372}>
      <Photo picture="Icon" icon="icon" x={58} y={18} size={180} />
      <text name="lbName" at={[12, 200, 272, 46]} size={font.body} align="center" color={ink.dark} />
      <text name="lbType" at={[12, 240, 272, 38]} size={font.small} align="center" color={ink.soft} />
      <StarRow name="Lv" x={40} y={280} size={36} />
      <image src={emoji('bellhop-bell')} at={[70, 320, 44, 44]} />
      <text
        name="lbServiceScore"
        at={[122, 316, 120, 50]}
        size={font.heading}
        color={gain.pick(ink.dark, ink.good, ink.bad)}
      />
    </Card>
    <Chosen width={296} height={372} when={selected.is('yes')} />
    <Badge x={170} y={-12} text="推荐" tone="hot" when={advice.is('better')} />
  </button>,
);

const kind = pages('TypeCtrl', 'replace', 'fill');
const some = pages('StateCtrl', 'none', 'some');

/**
 * The numbers keep both forms centred. A lone card moves to (936 - 436) / 2 = 250; a pair stands
 * at 0 and 500, with the arrow over the gap. With nobody to choose from, the hire button sits at
 * (916 - 400) / 2 = 258; otherwise it goes to 0 and leaves 36 before the 480 wide button at 436.
 * Three candidates fill a row: 3 * 296 + 2 * 24 = 936.
 */
export const Replace = component(
  <Screen
    title={kind.pick('替换员工', '员工上岗')}
    pages={[kind, some]}
    head={
      <panel width={936} height={556}>
        <panel x={kind.pick(0, 250)}>
          <text
            width={436}
            height={48}
            text={kind.pick('当前员工', '员工详情')}
            size={font.body}
            align="center"
            color={ink.dark}
          />
          <panel y={60}>
            <Person name="CurrentStaff" stats="CurrentStats" hint="选一位员工看看" />
          </panel>
        </panel>
        <panel when={kind.is('replace')}>
          <image src={onward} at={[430, 250, 76, 68]} />
          <panel x={500}>
            <text width={436} height={48} text="新员工" size={font.body} align="center" color={ink.dark} />
            <panel y={60}>
              <Person name="ReplaceStaff" stats="ReplaceStats" hint="从下面选一位员工" />
            </panel>
          </panel>
        </panel>
      </panel>
    }
    list={
      <>
        <list name="Staffs" item={Candidate} columns={3} gap={24} margin={24} select="one" when={some.is('some')} />
        <Empty who="ui://Icons/staff_1004" text="暂无可替换的员工" when={some.is('none')} />
      </>
    }
    buttons={
      <panel width={916} height={124}>
        <SecondaryButton name="BtnHire" text="招聘" icon={emoji('megaphone')} x={some.pick(258, 0)} width={400} />
        <panel x={436} when={some.is('some')}>
          <PrimaryButton name="BtnReplace" text="替 换" width={480} when={kind.is('replace')} />
          <PrimaryButton name="BtnWorking" text="上 岗" width={480} when={kind.is('fill')} />
        </panel>
      </panel>
    }
  />,
);
