/** @jsxImportSource @uikit */
// The hiring board: who asks for work today, and how to see others.
import { Button, Card, font, ground, ink, PrimaryButton, paper, Screen, Status, VideoButton } from '@theme';
import { component, emoji, pages, sizeOf } from '@uikit';
import { Applicant, Look, PricedButton } from './people';

/**
 * The portrait stays for "open" and "hired", and only "locked" swaps it for a plain card. The
 * résumé button lies over all of it and has no condition of its own; just the label inside it
 * follows the state.
 */
const state = pages('TypeControl', 'open', 'hired', 'locked');
/**
 * The labels are nested in a panel for "open", so advice left over from before does not show on
 * somebody already hired. Both stand in the same place, and "none" shows neither.
 */
const advice = pages('SuggestionsControl', 'vacancy', 'better', 'none');

/** The whole card opens the résumé. */
export const ResumeCell = component(
  <panel width={456} height={508} pages={[state, advice]}>
    <panel
      width={456}
      height={508}
      when={state.is('open', 'hired')}
      moves={{ t0: { time: 0.35, scale: [0.8, 1.04, 1], alpha: [0, 1, 1] } }}
    >
      <Applicant width={456} height={508} photo={288} />
      <panel when={state.is('open')}>
        <Status is="used" text="有空岗位" x={24} y={26} when={advice.is('vacancy')} />
        <Status is="new" text="比在岗更强" x={24} y={26} when={advice.is('better')} />
      </panel>
    </panel>
    <panel when={state.is('locked')}>
      <Card width={456} height={508}>
        <image src={emoji('locked')} at={[158, 120, 140, 140]} />
        <text
          name="lbUnlockLvl"
          at={[48, 288, 360, 100]}
          text="猎头{count=4}级解锁"
          size={font.body}
          align="center"
          color={ink.soft}
        />
      </Card>
    </panel>
    <button name="btnCheckResume" width={456} height={508}>
      <Look text="看简历" x={98} y={400} width={260} when={state.is('open')} />
      <Status is="used" text="已录用" width={220} x={118} y={424} when={state.is('hired')} />
    </button>
  </panel>,
);

/**
 * The three sentences share one place, and one is shown at a time. The button stays on every page:
 * only "ready" makes it orange and offers the upgrade, the other two offer details.
 */
const upgrade = pages('UpgradeState', 'waiting', 'ready', 'highest');

/**
 * The level follows straight after the title, so its place is measured from the title's width when
 * the module loads. The text and font size here must match those in HeadHunter. If the title
 * measured 200, this would be 436: the title's box would be 206 wide and end at 422, leaving 14
 * before the number.
 */
const levelAt = 236 + sizeOf(<text text="猎头等级" size={font.heading} />).width;

/** The head-hunter: her level, and what it still takes. */
const HeadHunter = () => (
  <Card width={936} height={180}>
    <button name="hrTips" width={936} height={180} pages={[upgrade]}>
      <image src="ui://Icons/diner_28" at={[16, -8, 180, 180]} />
      <text at={[216, 24, levelAt - 230, 56]} text="猎头等级" size={font.heading} color={ink.dark} />
      <text
        name="n67"
        at={[216, 88, 430, 68]}
        text="再刷新{num=1}次简历即可升级"
        size={font.label}
        color={ink.soft}
        when={upgrade.is('waiting')}
      />
      <text
        at={[216, 88, 430, 68]}
        text="猎头可以升级了！"
        size={font.label}
        color={ink.good}
        when={upgrade.is('ready')}
      />
      <text
        at={[216, 88, 430, 68]}
        text="已达最高等级"
        size={font.label}
        color={ink.soft}
        when={upgrade.is('highest')}
      />
      <Button
        name="btnHrLvl"
        tone={upgrade.pick('cream', 'orange', 'cream')}
        text={upgrade.pick('详情', '升级', '详情')}
        x={682}
        y={38}
        width={226}
        height={104}
        dot="staff.hr.upgrade"
      />
    </button>
    <text name="lbHrLvl" at={[levelAt, 20, 120, 64]} text="1" size={font.title} color={ink.good} />
  </Card>
);

/**
 * The free button and the label with what is left of it appear together; "coins" replaces both
 * with the priced button.
 */
const refresh = pages('RefreshType', 'free', 'coins');

/**
 * The free and the paid button take turns in one panel of 450, so the video button next to it does
 * not move. The label with the count comes after the buttons to lie on top, and it is not
 * touchable, so a tap on it is not caught there. Two résumé cards and the gap are as wide as the
 * head-hunter's card: 2 * 456 + 24 = 936.
 */
export const Recruitment = component(
  <Screen
    title="招聘员工"
    pages={[refresh]}
    buttons={
      <>
        <panel width={450} height={124}>
          <PrimaryButton name="btnFreeRefresh" text="免费刷新" width={450} when={refresh.is('free')} />
          <PricedButton
            name="btnCoinRefresh"
            text="刷新简历"
            price="nums"
            width={450}
            height={124}
            when={refresh.is('coins')}
          />
          <panel x={290} y={-30} touchable={false} when={refresh.is('free')}>
            <box width={150} height={60} radius={30} fill={paper} border={ground.orange[1]} />
            <text
              name="n95"
              at={[14, 0, 122, 58]}
              text="剩{count=3}次"
              size={font.label}
              align="center"
              color={ink.dark}
            />
          </panel>
        </panel>
        <VideoButton name="btnAdRefresh" text="刷新简历" width={450} />
      </>
    }
    head={<HeadHunter />}
    list={<list name="List" item={ResumeCell} columns={2} gap={24} margin={22} />}
  />,
);
