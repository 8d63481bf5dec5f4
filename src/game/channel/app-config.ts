import { host } from '@engine/host';
import { buildSetting as given } from './build-setting';

export interface ShareCard {
  title: string | null;
  url: string | null;
  urlId: string;
}

export interface ChannelParameters {
  /** The game's id on its platform. */
  appId: string;
  /** Native builds only. */
  appToken?: string;
  /** Ad unit of the rewarded videos. */
  adUnitId: string;
  /** Templates of the messages that the player can subscribe to. */
  tmplIds: string[];
  /** One of them is drawn for each share. */
  shareList: ShareCard[];
  serverIp: string;
}

export interface LoggerParameters {
  accessToken: string;
  adUnitId: string;
  version: string;
  debugMode: string;
  /** The next three are known after the login. */
  clientId?: string;
  openid?: string;
  name?: string;
}

interface Build {
  /** Four whole numbers. */
  versions: string;
  /** Address of the game server, without a slash at its end. */
  serverIP: string;
  channelParams?: Omit<ChannelParameters, 'serverIp'>;
  accessToken?: string;
}

export interface AppConfiguration {
  versions: string;
  serverIP: string;
  logicServerGroupId: number;
  /** Absent in the development build, like the next. */
  channelParams?: ChannelParameters;
  loggerParams?: LoggerParameters;
}

const gate = (name: string) => given(`${name}_GATE`) || `https://${name.toLowerCase()}.game.example`;

/** Where the game's circle on TapTap is, if the tables do not say: its home, its sign-in and its lottery. */
export const communityLinks = ['HOME', 'SIGN_IN', 'LOTTERY'].map((page) => given(`TAPTAP_${page}_LINK`));

/** The languages for which each of the game's pages elsewhere exists; all others get the last one. */
const communityPages = [
  ['FACEBOOK', ['ko', 'ja', 'en', 'zh-tw']],
  ['INSTAGRAM', ['en', 'zh-tw']],
  ['TWITTER', ['ja']],
] as const;

/** `site`: Facebook, Instagram or Twitter. */
export function communityPage(site: number, language: string) {
  const [name, languages] = communityPages[site]!;
  const page = languages.find((code) => code === language) ?? languages.at(-1)!;
  return given(`${name}_PAGE_${page.toUpperCase().replace('-', '_')}`);
}

const wechatShareTitles = [
  '你不看看顾客的心愿单嘛？',
  '期待厨力满满的你！！',
  '叮叮叮！出餐啦，快来取餐？',
  '欢迎光临Pimolino~',
  '和我们一起露营呀~',
  '和我们一起烧烤吧~',
  '这里是温暖治愈的露营餐车~',
];

function nativeBuild(adUnitId: string): Build {
  return {
    versions: '1.0.0.0',
    serverIP: gate('NATIVE'),
    channelParams: {
      appId: given('TAPTAP_CLIENT_ID'),
      appToken: given('TAPTAP_CLIENT_TOKEN'),
      adUnitId,
      tmplIds: [],
      shareList: [],
    },
    accessToken: '',
  };
}

const builds: Record<typeof host.platform.runtime, () => Build> = {
  bytedance: () => ({
    versions: '1.0.0.1',
    serverIP: gate('DOUYIN'),
    channelParams: {
      appId: given('DOUYIN_APP_ID'),
      adUnitId: given('DOUYIN_AD_UNIT'),
      tmplIds: [given('DOUYIN_MESSAGE_1')],
      shareList: [1, 2].map((number) => ({ title: null, url: null, urlId: given(`DOUYIN_SHARE_${number}`) })),
    },
    accessToken: given('DOUYIN_ANALYTICS_TOKEN'),
  }),
  wechat: () => ({
    versions: '1.0.0.1',
    serverIP: gate('WECHAT'),
    channelParams: {
      appId: given('WECHAT_APP_ID'),
      adUnitId: given('WECHAT_AD_UNIT'),
      tmplIds: [given('WECHAT_MESSAGE_1'), given('WECHAT_MESSAGE_2')],
      shareList: wechatShareTitles.map((title, index) => ({
        title,
        url: given(`WECHAT_SHARE_${index + 1}_URL`),
        urlId: given(`WECHAT_SHARE_${index + 1}`),
      })),
    },
    accessToken: given('WECHAT_ANALYTICS_TOKEN'),
  }),
  ios: () => nativeBuild(given('IOS_AD_UNIT')),
  android: () => nativeBuild(given('ANDROID_AD_UNIT')),
  browser: () => ({ versions: '1.0.0.1', serverIP: globalThis.location?.origin ?? 'http://127.0.0.1:5173' }),
};

/** What differs between the game's builds. */
export const AppConfig = configure(builds[host.platform.runtime]());

function configure({ versions, serverIP, channelParams, accessToken = '' }: Build): AppConfiguration {
  const common = { versions, serverIP, logicServerGroupId: 0 };
  if (!channelParams) return common;
  const { adUnitId } = channelParams;
  return {
    ...common,
    channelParams: { ...channelParams, serverIp: serverIP },
    loggerParams: { accessToken, adUnitId, version: versions, debugMode: 'none' },
  };
}
