/** @jsxImportSource @uikit */
import { Card, edge, groove, ground, ink, Popup, PrimaryButton, paper, rest, rim, sand, type } from '@theme';
import { component, emoji, type Fill, pages, type Source, selected } from '@uikit';
import { tones } from '../../common_bundle/World/paint';

/** What the platform wants to be there. */
const state = pages('StateCtrl', 'review', 'usual', 'native');
const language = pages('LanguageCtrl', 'zh', 'zh-tw', 'en', 'ja', 'ko', 'fixed');
const isChoice = language.is('zh', 'zh-tw', 'en', 'ja', 'ko');
/** The height of the languages, with the gap below them. */
const spare = language.pick(0, 0, 0, 0, 0, 104);

/** Selected: off. */
const Switch = (p: { name: string; text: string; icon: Source }) => (
  <button name={p.name} width={378} height={112} toggle>
    <box width={378} height={112} radius={40} fill={sand} />
    <image src={p.icon} x={24} y={22} width={68} height={68} greyed={selected.pick(false, true)} />
    <text x={100} width={126} height={110} text={p.text} size={type.label} color={ink.dark} />
    <box
      x={238}
      y={28}
      width={116}
      height={56}
      radius={28}
      fill={selected.pick<Fill>(ground.green, [groove.fill, tones.dusk[0]])}
      border={selected.pick(rim.green, rim.cream)}
      borderWidth={3}
    />
    <box x={selected.pick(302, 242)} y={32} width={48} height={48} radius={24} fill={paper} shadow={rest} />
  </button>
);

/** A tap copies what is written on it. */
const Copied = (p: { name: string; text?: string; icon: Source; width?: number }) => (
  <button name={p.name} width={p.width ?? 378} height={84}>
    <box width={p.width ?? 378} height={84} radius={32} fill={paper} border={edge} borderWidth={3} />
    <image src={p.icon} x={20} y={16} width={52} height={52} />
    <text
      name="title"
      x={84}
      width={(p.width ?? 378) - 148}
      height={82}
      text={p.text}
      size={type.label}
      color={ink.dark}
      plain
    />
    <image src={emoji('clipboard')} x={(p.width ?? 378) - 58} y={22} width={40} height={40} />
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

export const Setting = component(
  <Popup title="设置" pages={[state, language]} spare={spare}>
    <Copied name="btnUserId" icon={emoji('identification-card')} width={780} />
    <row gap={24}>
      <Switch name="btnBGM" text="音乐" icon={emoji('musical-notes')} />
      <Switch name="btnAudio" text="音效" icon={emoji('speaker-high-volume')} />
    </row>
    <panel width={780} height={132}>
      <image src={emoji('camping')} x={320} width={140} height={132} when={state.is('review')} />
      <Card name="RedeemCode" width={780} height={132} when={state.is('usual', 'native')}>
        <box x={24} y={24} width={500} height={84} radius={30} fill={ink.white} border={groove.rim} borderWidth={3} />
        <input
          name="lbRedeemCode"
          x={48}
          y={24}
          width={452}
          height={84}
          placeholder="输入兑换码"
          maxLength={32}
          size={type.body}
          color={ink.dark}
        />
        <PrimaryButton name="btnGet" x={540} y={18} width={216} height={100} text="兑换" />
      </Card>
    </panel>
    <panel width={780} height={52}>
      <text x={12} width={440} height={52} text="来和其他店长聊聊天" size={type.label} color={ink.soft} />
      <button name="btnRSS" x={460} width={308} height={52}>
        <text width={308} height={52} text="订阅更新提醒" size={type.label} align="right" color={ink.good} />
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
            x={8}
            width={130}
            height={74}
            text={text}
            size={type.small}
            align="center"
            color={selected.pick(ink.soft, ink.white)}
          />
        </button>
      ))}
    </row>
    <button name="btnLogout" y={spare.map((height) => -height)} width={378} height={64}>
      <text width={378} height={64} text="注销账号" size={type.label} align="center" color={ink.bad} />
    </button>
  </Popup>,
);
