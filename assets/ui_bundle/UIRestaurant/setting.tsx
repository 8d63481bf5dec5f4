/** @jsxImportSource @uikit */
import { Card, edge, font, groove, ground, ink, Popup, PrimaryButton, paper, rest, rim, sand } from '@theme';
import { component, emoji, type Fill, pages, type Source, selected } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

/** What the platform wants to be there. */
const state = pages('StateCtrl', 'review', 'usual', 'native');
/**
 * The order counts, since spare just below picks its numbers by position and the sixth is for
 * 'fixed'. Another language needs a page before 'fixed', one more 0 in spare, a place in isChoice
 * and a row in languages.
 */
const language = pages('LanguageCtrl', 'zh', 'zh-tw', 'en', 'ja', 'ko', 'fixed');
/**
 * True on each page but 'fixed', where the five language buttons are hidden and the player gets no
 * choice.
 */
const isChoice = language.is('zh', 'zh-tw', 'en', 'ja', 'ko');
/** The height of the languages, with the gap below them. */
const spare = language.pick(0, 0, 0, 0, 0, 104);

/** Selected: off. */
const Switch = (p: { name: string; text: string; icon: Source }) => (
  <button name={p.name} width={378} height={112} toggle>
    <box width={378} height={112} radius={40} fill={sand} />
    <image src={p.icon} at={[24, 22, 68, 68]} greyed={selected.pick(false, true)} />
    <text at={[100, 0, 126, 110]} text={p.text} size={font.label} color={ink.dark} />
    <box
      at={[238, 28, 116, 56]}
      radius={28}
      fill={selected.pick<Fill>(ground.green, [groove.fill, tones.dusk[0]])}
      border={selected.pick(rim.green, rim.cream)}
      borderWidth={3}
    />
    <box at={[selected.pick(302, 242), 32, 48, 48]} radius={24} fill={paper} shadow={rest} />
  </button>
);

/** A tap copies what is written on it. */
const Copied = (p: { name: string; text?: string; icon: Source; width?: number }) => (
  <button name={p.name} width={p.width ?? 378} height={84}>
    <box width={p.width ?? 378} height={84} radius={32} fill={paper} border={edge} borderWidth={3} />
    <image src={p.icon} at={[20, 16, 52, 52]} />
    <text
      name="title"
      at={[84, 0, (p.width ?? 378) - 148, 82]}
      text={p.text}
      size={font.label}
      color={ink.dark}
      plain
    />
    <image src={emoji('clipboard')} at={[(p.width ?? 378) - 58, 22, 40, 40]} />
  </button>
);

/** Each in its own language. */
const languages = [
  ['简体中文', language.is('zh')],
  ['繁體中文', language.is('zh-tw')],
  ['English', language.is('en')],
  ['日本語', language.is('ja')],
  ['한국어', language.is('ko')],
] as const;

/**
 * On 'fixed' the language row is hidden, so spare is 104: the pop-up is told of the unused height,
 * and btnLogout moves from y 0 to -104 to close the gap. On the other pages both stay at 0. The
 * redeem card and the tent of 'review' share a panel 132 high, so changing between them moves
 * nothing below. Rows are made for a width of 780: two halves are 378 + 24 + 378, and five
 * languages are 5 * 146 + 4 * 12 = 778. btnUserId gets no text here, as the id has to be put into
 * its title at run time. The language buttons have no names because each changes the page itself
 * through selects.
 */
export const Setting = component(
  <Popup title="设置" pages={[state, language]} spare={spare}>
    <Copied name="btnUserId" icon={emoji('identification-card')} width={780} />
    <row gap={24}>
      <Switch name="btnBGM" text="音乐" icon={emoji('musical-notes')} />
      <Switch name="btnAudio" text="音效" icon={emoji('speaker-high-volume')} />
    </row>
    <panel width={780} height={132}>
      <image src={emoji('camping')} at={[320, 0, 140, 132]} when={state.is('review')} />
      <Card name="RedeemCode" width={780} height={132} when={state.is('usual', 'native')}>
        <box at={[24, 24, 500, 84]} radius={30} fill={ink.white} border={groove.rim} borderWidth={3} />
        <input
          name="lbRedeemCode"
          at={[48, 24, 452, 84]}
          placeholder="输入兑换码"
          maxLength={32}
          size={font.body}
          color={ink.dark}
        />
        <PrimaryButton name="btnGet" x={540} y={18} width={216} height={100} text="兑换" />
      </Card>
    </panel>
    <panel width={780} height={52}>
      <text at={[12, 0, 440, 52]} text="来和其他店长聊聊天" size={font.label} color={ink.soft} />
      <button name="btnRSS" at={[460, 0, 308, 52]}>
        <text width={308} height={52} text="订阅更新提醒" size={font.label} align="right" color={ink.good} />
      </button>
    </panel>
    <row gap={24}>
      <Copied name="btnQQ" text="露营餐车玩家群" icon={emoji('busts-in-silhouette')} />
      <Copied name="btnXiaoHongShu" text="露营餐车小记" icon={emoji('notebook')} />
    </row>
    <row gap={12}>
      {languages.map(([text, test]) => (
        <button width={146} height={76} selects={test} when={isChoice}>
          <box
            width={146}
            height={76}
            radius={28}
            fill={selected.pick<Fill>(ground.cream[1], ground.orange)}
            border={selected.pick(edge, rim.orange)}
            borderWidth={3}
          />
          <text
            at={[8, 0, 130, 74]}
            text={text}
            size={font.small}
            align="center"
            color={selected.pick(ink.soft, ink.white)}
          />
        </button>
      ))}
    </row>
    <button name="btnLogout" at={[0, spare.map((height) => -height), 378, 64]}>
      <text width={378} height={64} text="注销账号" size={font.label} align="center" color={ink.bad} />
    </button>
  </Popup>,
);
