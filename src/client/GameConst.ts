import { nativeRuntime } from '#adapter/nativeRuntime';
import { DESIGN, stage } from '#engine';
import { HOSTS } from '../../page/conf/settings';
import { debug } from './log';
import { TUtils } from './tools/TUtils';

/** Which kind of client this is, as the platform counts them. */
export enum ClientEnum {
  H5 = 0,
  App = 1,
  Wx = 2,
  Oppo = 3,
  TikTok = 4,
}

/** The usual height of a mini-game host's own buttons, where its adapter does not tell. */
const HOST_BUTTONS = 102;

/** The launch query of a shared link, as the mini-game host hands it over. */
export type LaunchQuery = Partial<Record<'I' | 'R' | 'N' | 'T' | 'S' | 'O' | 'C' | 'P' | 'E' | 'channel', string>>;

export interface LaunchOptions {
  query?: LaunchQuery;
  referrerInfo?: { appId?: string };
  platformOther?: Record<string, unknown>;
}

/**
 * The global settings. Later sources override earlier ones: these defaults; the page's address or a build's
 * configuration; the native shell or mini-game host; the platform login; the server choice.
 */
export class GameConst {
  static readonly ClientEnum = ClientEnum;

  // --- Build -------------------------------------------------------------------------------

  static VERSION = '20191129';
  /** The installed package's version, shown on the loading screen. */
  static Packaged_Version = '20200819';
  /** Where the mini-game host finds the resources. */
  static RES_SERVER_CNF = 'resource/';
  /** Empty where the shell or host logs the player in. */
  static platformHost = '';
  static platform = 'temp';
  static platformSign = 'temp';
  static configFile = '';
  static configUrl = HOSTS.archives;
  /** A whole path, which wins over the name in `loadBgImg`. */
  static loadBgPath = '';
  static loadBgImg = '';
  static logoImg = '';
  static DotReportHost = HOSTS.reports;
  static login_type = 1;
  /** The package of the Android shell's bridge class. */
  static nativePkgPath = 'demo';
  /** The file that names all resources. Each published release has its own. */
  static versionTable = 'version.json';
  /** Loaded once the player has chosen a server: core, then views. */
  static asynchScripts = ['libs/core.js', 'js/bundle.js'];

  // --- Flags -------------------------------------------------------------------------------

  static DEBUG = false;
  /** The operator's console. */
  static showGM = false;
  /** Message bodies as protocol buffers instead of JSON. */
  static isProto = false;
  static isHttps = false;
  static isEncrypt = true;
  /** The loading screen shows an editable account, for tests. */
  static isShowAccount = false;
  /** A new account enters the game without a tap. */
  static isAutoLogin = false;
  static _isShare = true;
  static _isPay = true;
  /** A screen that was ever more than twice as high as wide. Layouts that need the height ask `isTall`. */
  static isIphoneX = false;
  /** Height of the stage divided by its width. */
  static sizeRatio = 0;
  static readonly isNative = nativeRuntime() !== undefined;
  static client = ClientEnum.H5;

  // --- Device ------------------------------------------------------------------------------

  static device_type = -1;
  /** A slow device, which runs with fewer effects. */
  static isLow = false;
  static os = '';
  static idfa = '';
  static MacId = '';
  static Model = '';
  static Brand = '';
  static Sysver = '';
  static token = '';
  static channel = '';
  static platformOther?: Record<string, unknown>;

  // --- Platform login and chosen server ----------------------------------------------------

  static openId: string | null = null;
  /** The user's id at the shell. */
  static uId?: string;
  static sign = '';
  static loginTime = 0;
  static extra?: unknown;
  /** The platform as its server names it. */
  static splatform = '';
  /** May enter servers that are full or under maintenance. */
  static IsWhite = false;
  /** A build under review, which hides paid and shared content. */
  static IsTrial = false;
  static IsNewAccount = false;
  static IsNewRole = false;
  static serverId = 9991;
  static serverIp = '';
  static serverPort = 0;
  static serverName = '';

  // --- The inviter, from a shared link -----------------------------------------------------

  static ivtImgId = 0;
  static ivtRid = 0;
  static ivtNick = '';
  static ivtType = 0;
  static ivtSid = 0;
  static ivtOpenId = '';
  static ivtChannel = '';
  static ivtPlatform = '';
  static ivtExt = '';

  // --- What a publication must show --------------------------------------------------------

  static ISBN = '';
  static GameWord = '';
  static TecAndNum = '';
  static Copyright = '';
  static Publisher = '';
  static AgeTips = '';
  /** The user agreement; without one the loading screen asks for no consent. */
  static DealContent = '';

  /** How much lower the upper parts of a view stand: below a camera, and below the buttons of a mini-game host. */
  static get notch(): number {
    return stage.topInset || GameConst.usualNotch + (GameConst.isClient(ClientEnum.Wx) ? HOST_BUTTONS : 0);
  }

  /** The same for the main screen, which keeps its upper right corner free for a mini-game host's buttons. */
  static get mainNotch(): number {
    return GameConst.isClient(ClientEnum.Wx) ? GameConst.usualNotch : GameConst.notch;
  }

  /**
   * Where the host does not tell, a very high screen is taken to have a camera at the top: also when a browser's bar
   * makes it a little lower, but not when the phone is unfolded.
   */
  private static get usualNotch(): number {
    return GameConst.isIphoneX && GameConst.sizeRatio > DESIGN.height / DESIGN.width ? 60 : 0;
  }

  /** Whether the screen is more than twice as high as wide now: phones unfold, and windows change. */
  static get isTall(): boolean {
    return GameConst.sizeRatio > 2;
  }

  static deviceType(): number {
    if (GameConst.device_type !== -1) return GameConst.device_type;
    const os = nativeRuntime()?.os;
    if (os === 'android') return 1;
    return os === 'ios' ? 2 : 3;
  }

  /** The address of a data archive. */
  static configHost(file: 'config' | 'language'): string {
    const { platformHost, serverId, VERSION, configUrl, configFile } = GameConst;
    if (!configFile) return `${platformHost}/?action=game.h5Download&file=${file}&sid=${serverId}&v=${VERSION}`;
    const query = `file=${file}&sid=${serverId}&channel=${configFile}&v=${VERSION}`;
    return `${configUrl}/${configFile}/h5Download2.php?${query}`;
  }

  static isIos(): boolean {
    return GameConst.os === 'ios';
  }
  static isShare(): boolean {
    return !GameConst.IsTrial && GameConst._isShare;
  }
  static isPay(): boolean {
    return GameConst._isPay;
  }
  static isIosTrial(): boolean {
    return GameConst.isIos() && GameConst.IsTrial;
  }
  static isCanPayAct(): boolean {
    return !GameConst.IsTrial;
  }
  static isClient(kind: ClientEnum): boolean {
    return GameConst.client === kind;
  }

  // --- Launch options of the mini-game host ------------------------------------------------

  static initWx(options?: LaunchOptions): void {
    debug('initWx', options);
    GameConst.parseChannel(options);
    GameConst.parseQuery(options?.query);
  }

  /** Writes its results back into the options: the host may pass the same object as login options. */
  static parseChannel(options?: LaunchOptions): void {
    if (!options) return;
    GameConst.channel = options.query?.channel || 'official';
    const learned: Record<string, unknown> = {};
    if (options.referrerInfo?.appId) learned.appId = options.referrerInfo.appId;
    if (options.query) learned.path = JSON.stringify(options.query);
    if (TUtils.objectLength(learned)) options.platformOther = { ...options.platformOther, ...learned };
  }

  static parseQuery(query?: LaunchQuery): void {
    if (!query) return;
    GameConst.ivtImgId = Number(query.I) || 0;
    GameConst.ivtRid = Number(query.R) || 0;
    GameConst.ivtNick = decodeText(query.N ?? '');
    GameConst.ivtType = Number(query.T) || 0;
    GameConst.ivtSid = Number(query.S) || 0;
    GameConst.ivtOpenId = query.O ?? '';
    GameConst.ivtChannel = query.C ?? '';
    GameConst.ivtPlatform = query.P ?? '';
    GameConst.ivtExt = query.E ?? '';
  }
}

/** Decodes a URI component. A malformed one is returned unchanged. */
function decodeText(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
