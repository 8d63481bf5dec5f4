/** @jsxImportSource @uikit */
// What the game does together with the platform it runs on.
import { Card, edge, font, ground, ink, Popup, PrimaryButton, rest, rim, rule, SecondaryButton, Tick } from '@theme';
import { component, emoji, type ObjectProps, pages, type Source } from '@uikit';
import { line, path, picture, stamp, tones } from '../../common_bundle/World/paint';

// Where to share to

const area = pages('AreaCtrl', 'default', 'japanese', 'korean');

/**
 * `look` is a pair of colours for the fill, not a single one. The whole card is the button; disc,
 * picture and text are only drawn on it.
 */
const Target = (p: { name: string; x: number; icon: Source; text: string; look: readonly [string, string] }) => (
  <button name={p.name} at={[p.x, 0, 372, 340]}>
    <box width={372} height={340} radius={44} fill={p.look} border={ink.white} borderWidth={6} shadow={rest} />
    <box at={[96, 30, 180, 180]} radius={90} fill={ink.white} />
    <image src={p.icon} at={[126, 60, 120, 120]} />
    <text at={[20, 226, 332, 92]} text={p.text} size={font.heading} align="center" color={ink.dark} />
  </button>
);

/**
 * Two cards of 372 with 36 between them fill the panel: the second starts at 408 and ends at 780.
 */
export const NativeShareWeChat = component(
  <Popup title="分享" host="ui://Icons/staff_1004" pages={[area]}>
    <panel width={780} height={360}>
      <Target name="btnWeChatFriend" x={0} icon={emoji('speech-balloon')} text="发给微信好友" look={ground.better} />
      <Target name="btnWeChatMoments" x={408} icon={emoji('framed-picture')} text="分享到朋友圈" look={ground.ready} />
    </panel>
  </Popup>,
);

// Once each: the sidebar, the desktop, the feed

/** A phone with a mark on what is to be tapped. */
const phone = (art: string, [x, y, radius]: readonly [number, number, number]) =>
  picture(
    [0, 0, 300, 260],
    `<rect x="54" y="8" width="192" height="270" rx="26" fill="${tones.bark[2]}"/><rect x="64" y="18" width="172" height="260" rx="18" fill="${tones.light[0]}"/>` +
      art +
      `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${tones.coral[1]}" stroke-width="8"/>` +
      path(`M${x + 14} ${y + 16}l52 22l-22 8l-8 22Z`, tones.white[0]) +
      line(`M${x + 14} ${y + 16}l52 22l-22 8l-8 22Z`, tones.bark[2], 5),
  );
/**
 * An app on the drawn desktop. `x` and `y` are its top left corner, while the mark of `phone` is
 * given by its middle.
 */
const tile = (x: number, y: number, color: string) =>
  `<rect x="${x}" y="${y}" width="44" height="44" rx="12" fill="${color}"/>`;
/**
 * The tile of this game, in coral so that it stands out from its neighbours. Half of 44 is 22,
 * which puts the tent in the middle.
 */
const game = (x: number, y: number) => tile(x, y, tones.coral[1]) + stamp(emoji('camping'), x + 22, y + 22, 34);
/**
 * Stands for a line of text, always starting at x 80; only height and length vary.
 */
const row = (y: number, width: number) => `<rect x="80" y="${y}" width="${width}" height="12" rx="6" fill="${rule}"/>`;

/**
 * The outer order has to be that of `way`: sidebar, shortcut, feed. Each pair holds the first and
 * the second step. The three numbers after a drawing are the middle and radius of the ring, and
 * they have to follow what they mark: `game(140, 50)` has its middle at 140 + 22 and 50 + 22,
 * hence the ring at 162, 72. Move the tile alone and the ring points at nothing.
 */
const steps: readonly (readonly [Source, Source])[] = [
  [
    phone(
      `${row(52, 28) + row(74, 28) + row(96, 28)}<rect x="128" y="40" width="96" height="180" rx="12" fill="${tones.cream[2]}"/>`,
      [94, 76, 36],
    ),
    phone(
      tile(84, 50, tones.blue[0]) + game(140, 50) + tile(84, 108, tones.orange[0]) + tile(140, 108, tones.grass[0]),
      [162, 72, 36],
    ),
  ],
  [
    phone(
      `<rect x="78" y="90" width="144" height="130" rx="16" fill="${tones.white[0]}" stroke="${rule}" stroke-width="4"/><rect x="96" y="170" width="108" height="32" rx="16" fill="${tones.green[1]}"/>` +
        game(128, 106),
      [150, 186, 44],
    ),
    phone(
      tile(84, 50, tones.blue[0]) + tile(140, 50, tones.orange[0]) + tile(84, 108, tones.grass[0]) + game(140, 108),
      [162, 130, 36],
    ),
  ],
  [
    phone(stamp(emoji('bell'), 150, 100, 96) + row(176, 140), [150, 100, 60]),
    phone(
      `<rect x="76" y="50" width="148" height="70" rx="14" fill="${tones.white[0]}" stroke="${rule}" stroke-width="4"/>` +
        game(84, 62) +
        stamp(emoji('wrapped-gift'), 182, 84, 44),
      [150, 84, 52],
    ),
  ],
];

/**
 * Each page shows one thing in the same place at the foot of the pop-up: `go` the button that
 * leads there, `ready` the one that collects, `over` the tick. Their panel keeps its size of 440
 * by 124, so nothing above moves when the page turns.
 */
const state = pages('StateCrtl', 'go', 'ready', 'over');
/**
 * Independent of `state`. The title, the pictures and the captions all pick by this order, so
 * another way needs a value in each of them, a pair in `steps` and a `Gain` of its own.
 */
const way = pages('Type', 'sidebar', 'shortcut', 'feed');

/**
 * `steps.map` takes the picture at `index` out of every pair, which gives `pick` one for each page
 * of `way`. The number in the corner is `index + 1`, so index 0 reads 1.
 */
const Step = (p: { x: number; index: 0 | 1; text: readonly [string, string, string] }) => (
  <panel x={p.x}>
    <Card width={396} height={400}>
      <image src={way.pick(...steps.map((pair) => pair[p.index]))} at={[48, 18, 300, 260]} />
      <box at={[-8, -8, 64, 64]} radius={32} fill={ground.sign} border={ink.white} />
      <text at={[-8, -8, 64, 62]} text={`${p.index + 1}`} size={font.heading} align="center" color={ink.white} />
      <text at={[20, 290, 356, 98]} text={way.pick(...p.text)} size={font.body} align="center" color={ink.dark} />
    </Card>
  </panel>
);

/**
 * `place` carries whatever else the caller sets, here `when`, on to the panel. The size comes
 * after it and therefore wins over a size passed in.
 */
const Gain = ({ name, ...place }: ObjectProps & { name: string }) => (
  <panel {...place} name={name} width={320} height={130}>
    <image name="icon" at={[30, 5, 120, 120]} />
    <text name="title" at={[164, 0, 150, 130]} text="x10" size={font.title} color={ink.dark} />
  </panel>
);

/**
 * The two cards fill the width, 420 + 396 = 816. The three `Gain` panels lie on the same spot and
 * `way` lets one through at a time; each has its own name, so code must fill the one that belongs
 * to the page.
 */
export const Sidebar = component(
  <Popup title={way.pick('侧边栏奖励', '桌面奖励', '订阅奖励')} host="ui://Icons/staff_1002" pages={[state, way]}>
    <panel width={816} height={400}>
      <Step x={0} index={0} text={['点击侧边栏图标', '在平台弹窗中点击标出的位置', '点击开启订阅']} />
      <Step x={420} index={1} text={['再点击本游戏', '从桌面进入游戏', '有好消息就告诉你']} />
    </panel>
    <panel width={320} height={130}>
      <Gain name="SidebarRewards" when={way.is('sidebar')} />
      <Gain name="ShortcutRewards" when={way.is('shortcut')} />
      <Gain name="FeedRewards" when={way.is('feed')} />
    </panel>
    <panel width={440} height={124}>
      <PrimaryButton name="btnGo" text="前往" width={440} when={state.is('go')} />
      <SecondaryButton name="btnGet" text="领取" width={440} when={state.is('ready')} />
      <panel when={state.is('over')}>
        <Tick x={90} y={26} size={68} />
        <text at={[176, 0, 240, 120]} text="已领取" size={font.heading} color={ink.soft} />
      </panel>
    </panel>
  </Popup>,
);

// The game's own pages elsewhere

const visit = pages('StateCtrl', 'due', 'taken');

/**
 * `visit` is set on each button, so one page can be `taken` while the others are still `due`. The
 * `y` that `Community` passes arrives through `place`: rows stand 196 apart, 168 and a gap of 28,
 * and the last ends at 392 + 168 = 560, the panel's height. On `japanese` Twitter and Facebook
 * change places and Instagram stays in the middle.
 */
const Visit = ({ name, icon, text, ...place }: ObjectProps & { name: string; icon: Source; text: string }) => (
  <button {...place} name={name} width={816} height={168} pages={[visit]}>
    <box width={816} height={168} radius={40} fill={ink.white} border={edge} shadow={rest} />
    <box at={[24, 24, 120, 120]} radius={34} fill={ground.ready} />
    <image src={icon} at={[42, 42, 84, 84]} />
    <text at={[176, 0, 340, 166]} text={text} size={font.heading} color={ink.dark} />
    <panel x={560} y={34} when={visit.is('due')}>
      <box width={226} height={100} radius={50} fill={ground.green} />
      <image src={emoji('gem-stone')} at={[24, 16, 68, 68]} />
      <text
        name="nums"
        at={[98, 0, 116, 98]}
        text="x{nums=10}"
        size={font.heading}
        align="center"
        color={ink.white}
        outline={rim.green}
      />
    </panel>
    <Tick x={640} y={50} size={68} when={visit.is('taken')} />
  </button>
);

/** The page that most players of a language use stands first. */
export const Community = component(
  <Popup title="社区" host="ui://Icons/staff_1004" pages={[area]}>
    <text
      width={816}
      height={64}
      text="关注我们，每个页面都有一份见面礼"
      size={font.body}
      align="center"
      color={ink.soft}
    />
    <panel width={816} height={560}>
      <Visit name="btnFacebook" y={area.pick(0, 392, 0)} icon={emoji('thumbs-up')} text="Facebook" />
      <Visit name="btnInstagram" y={196} icon={emoji('camera')} text="Instagram" />
      <Visit name="btnTwitter" y={area.pick(392, 0, 392)} icon={emoji('bird')} text="Twitter" />
    </panel>
  </Popup>,
);
