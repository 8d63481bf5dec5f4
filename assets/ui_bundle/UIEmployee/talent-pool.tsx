/** @jsxImportSource @uikit */
// Everybody who has no job at present, and saying goodbye.
import { Card, Empty, font, ink, Popup, PrimaryButton, Prize, Screen, SecondaryButton } from '@theme';
import { component, emoji, pages } from '@uikit';
import { Applicant, Look } from './people';

/**
 * Shows the people without a job in a grid, or a friendly word when there are none, and asks
 * before dismissing one or all. PoolCell lays a button over the applicant's card, so a press
 * anywhere on it opens the résumé; the 查看 sign is part of that button. Refund is the item of the
 * list in Dismissal that shows what comes back.
 */
export const PoolCell = component(
  <panel width={296} height={424}>
    <Applicant width={296} height={424} photo={220} />
    <button name="btnCheckResume" width={296} height={424}>
      <Look text="查看" x={48} y={330} width={200} height={76} />
    </button>
  </panel>,
);

const type_ = pages('TypeCtrl', 'some', 'none');

/**
 * List, note and dismiss button all hang on the some page, so an empty pool offers nothing to
 * dismiss. Three cells fill a row: 3 * 296 + 2 * 24 = 936. The note colours single words with tags
 * inside the text, over the soft colour of the rest.
 */
export const TalentPool = component(
  <Screen
    title="人才库"
    pages={[type_]}
    list={
      <>
        <list name="List" item={PoolCell} columns={3} gap={24} margin={20} when={type_.is('some')} />
        <Empty who="ui://Icons/staff_1004" text="大家都在岗位上忙着呢" when={type_.is('none')} />
      </>
    }
    foot={
      <Card width={936} height={76} when={type_.is('some')}>
        <text
          at={[24, 0, 888, 74]}
          text="解雇返还部分[color=#50B448]金币[/color]和全部[color=#50B448]员工培训书[/color]"
          size={font.label}
          align="center"
          color={ink.soft}
        />
      </Card>
    }
    buttons={
      <SecondaryButton
        name="BtnDismiss"
        text="一键解雇"
        icon={emoji('waving-hand')}
        width={460}
        when={type_.is('some')}
      />
    }
  />,
);

/**
 * Wraps the theme's prize in a component of its own, which is what a list takes as its item.
 */
export const Refund = component(
  <panel width={180} height={180}>
    <Prize size={180} />
  </panel>,
);

const state = pages('StateCtrl', 'one', 'several');

/**
 * Two texts share one place and the page picks between them. The one for a single person has a
 * name and a parameter; count starts as the word 员工, not as a number. Four refunds fill the row
 * exactly: 4 * 180 + 3 * 20 = 780.
 */
export const Dismissal = component(
  <Popup title="解雇提示" pages={[state]}>
    <panel width={780} height={120}>
      <text
        name="lbContent"
        width={780}
        height={120}
        text="解雇{count=员工}将返还下列培训资源"
        size={font.heading}
        align="center"
        color={ink.dark}
        when={state.is('one')}
      />
      <text
        width={780}
        height={120}
        text="一键解雇将返还下列培训资源"
        size={font.heading}
        align="center"
        color={ink.dark}
        when={state.is('several')}
      />
    </panel>
    <list name="List" item={Refund} horizontal center width={780} height={190} gap={20} />
    <PrimaryButton name="BtnDismissal" text="解 雇" width={440} />
  </Popup>,
);
