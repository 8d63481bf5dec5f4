/** @jsxImportSource @uikit */
// What the makers of the game have to tell.
import { font, ink, Popup, Tab, Writing } from '@theme';
import { component, pages } from '@uikit';

/**
 * Marks the chosen tab and nothing else: no text below tests it.
 */
const kind = pages('TabCtrl', 'official', 'update', 'activity');

/**
 * Three tabs of 260 and two gaps of 16 fill the 812 of the row exactly. lbTitle and lbContent
 * serve all three kinds, so both have to be written again when the tab changes.
 */
export const Main = component(
  <Popup title="公告" host="ui://Icons/staff_1" pages={[kind]}>
    <row width={812} gap={16}>
      <Tab name="btnOfficial" text="官方" width={260} selects={kind.is('official')} dot="notice.official" />
      <Tab name="btnUpdate" text="更新" width={260} selects={kind.is('update')} dot="notice.update" />
      <Tab name="btnActivity" text="活动" width={260} selects={kind.is('activity')} dot="notice.activity" />
    </row>
    <text name="lbTitle" width={788} height={84} size={font.heading} align="center" color={ink.dark} />
    <Writing name="lbContent" lines={15} />
  </Popup>,
);
