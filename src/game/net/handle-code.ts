import { host } from '@engine/host';
import { I18n } from '@/game/common/i18n';
import { ErrorCode, NetHttpApi } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';

interface Outcome {
  code: number | undefined;
  path: string;
  statusText?: string;
  /** Whether the player has entered the game. */
  hasEntered: boolean;
}

const TIMEOUT = -1;
const NETWORK_ERROR = -2;
const PARSE_ERROR = -3;

const connectionLost = 'KEY_TIPS_DESC_40';
const loginFailed = 'Event_LogFailed_Name';

/** Box with a button that starts the game again: title and message. */
const networkBoxes: Record<number, (outcome: Outcome) => [title: string, message: string]> = {
  [TIMEOUT]: (outcome) => [I18n.t(connectionLost), `${I18n.t('连接服务器超时')}, ${details(outcome)}`],
  [NETWORK_ERROR]: (outcome) => {
    const message = I18n.t('KEY_TIPS_DESC_41');
    return [I18n.t(connectionLost), outcome.hasEntered ? message : `${message}, ${details(outcome)}`];
  },
  [PARSE_ERROR]: (outcome) => [I18n.t(connectionLost), `Failed to process response from, ${details(outcome)}`],
  [ErrorCode.DISCONNECT_CODE]: () => [I18n.t(connectionLost), I18n.t('KEY_TIPS_DESC_41')],
  [ErrorCode.PUSH_OFFCODE]: () => [I18n.t(connectionLost), I18n.t('Event_LogFailed_Content_02')],
  [ErrorCode.ACCOUNT_LOGIN_FAILED]: () => [I18n.t(loginFailed), I18n.t('Event_LogFailed_Content')],
  [ErrorCode.SERVER_DOWN]: () => [I18n.t(loginFailed), I18n.t('KEY_ERRORCODE_1001')],
};

/** Callers retry these themselves and report a failure in the end, so no error is shown here. */
const repeated: readonly string[] = [NetHttpApi.SHOP_ORDER_REWARD, NetHttpApi.SHOP_QUERY_ORDER_STATUS];

/** Whether the code means success; for any other the player is shown what has happened. */
export function handleCode(outcome: Outcome): boolean {
  const { code } = outcome;
  if (code === undefined || code === ErrorCode.NONE) return true;

  const networkBox = networkBoxes[code];
  if (networkBox) messages.networkError(...networkBox(outcome));
  else if (code === ErrorCode.ACCOUNT_BAN) messages.box(I18n.t(loginFailed), I18n.t('KEY_ERRORCODE_1002'));
  else if (code === ErrorCode.PAYMENT_UNDER_WAY) messages.notice(I18n.t('KEY_ERRORCODE_214'));
  else if (!repeated.includes(outcome.path)) messages.toast(I18n.t(`KEY_ERRORCODE_${code}`));
  return false;
}

function details({ statusText = '', path }: Outcome) {
  return [statusText, path, host.clock.now()].join(',');
}
