/** @jsxImportSource @uikit */
// A week of visits.
import { Day, Popup } from '@theme';
import { component } from '@uikit';

/**
 * A component of its own because the list below needs one to make its rows from.
 */
export const SignInDay = component(<Day />);

/**
 * The list makes its days from SignInDay, with 14 between them.
 */
export const SignIn7Days = component(
  <Popup title="七日签到" host="ui://Icons/staff_1">
    <list name="list" item={SignInDay} width={812} height={1104} gap={14} margin={6} />
  </Popup>,
);
