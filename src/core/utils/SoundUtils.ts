import { GameConst } from '#client/GameConst';
import { type Channel, type Handler, type Node, sound, touch } from '#engine';
import { Setting } from '#enums/settings';
import { SoundIds, SoundTypes } from '#enums/sound';
import { sayError } from '../common/log';
import { C } from '../config/C';
import { ConfigUtils } from '../config/ConfigUtils';
import { setting } from '../config/setting';
import { ports } from '../ports';
import { R } from '../R';
import { PathMgr } from './PathMgr';
import { TimeUtils } from './TimeUtils';

/** What the click hook reads of a clicked node. */
interface Clickable {
  soundClose?: boolean;
  soundId?: number;
}

/** Music and effects by the id of their row. In each group of effects the newest silences the one before. */
export class SoundUtils {
  /** Set by a click and cleared by a view that opens, so that the opening click is silent. */
  static isPlayBtnSound = false;

  private static m_bMusic = true;
  private static m_bSound = true;
  /** The music last asked for, kept also while music is off. */
  private static m_iBgId = 0;
  private static m_pChannel: Channel | null = null;
  private static readonly m_pGroups = new Map<number, number>();
  private static readonly m_pTimes = new Map<number, number>();

  /** At each entry into the game; the switches are the player's own. */
  static init(): void {
    const { closeMusic, closeSound } = ports.settings;
    // The former account's choice may have left the music playing, or silent.
    const isMusicOn = !closeMusic;
    if (SoundUtils.m_bMusic !== isMusicOn) SoundUtils.musicSwitch = isMusicOn;
    SoundUtils.m_bSound = !closeSound;
    SoundUtils.m_pGroups.clear();
    SoundUtils.m_pTimes.clear();
    touch.onClick = SoundUtils.allClick;
  }

  static get musicSwitch(): boolean {
    return SoundUtils.m_bMusic;
  }
  static set musicSwitch(on: boolean) {
    SoundUtils.m_bMusic = on;
    if (on) {
      if (SoundUtils.m_iBgId) SoundUtils.play(SoundUtils.m_iBgId);
      return;
    }
    SoundUtils.m_pChannel?.stop();
    SoundUtils.m_pChannel = null;
  }

  static get soundSwitch(): boolean {
    return SoundUtils.m_bSound;
  }
  static set soundSwitch(on: boolean) {
    SoundUtils.m_bSound = on;
    if (!on) sound.stopEffects();
  }

  static get curBgId(): number {
    return SoundUtils.m_iBgId;
  }
  static checkIsPlayBgId(id: number): boolean {
    return SoundUtils.m_iBgId === id;
  }

  private static fileOf({ type, res }: { type: number; res: string }): string {
    const isEffect = type !== SoundTypes.Music;
    return PathMgr.getSound(`${res}.${isEffect && GameConst.isNative ? 'ogg' : 'mp3'}`);
  }

  /** Plays a sound; without a volume of its own it takes that of the row. */
  static play(id: number, volume = -1, handler: Handler | null = null): void {
    const row = C.SoundCfg[id];
    if (!row) {
      sayError('音乐ID错误，配置为空：', id);
      return;
    }
    const loudness = volume === -1 ? (row.volume || 100) / 100 : volume;
    if (row.type === SoundTypes.Music) SoundUtils.playMusic(id, SoundUtils.fileOf(row), loudness, handler);
    else SoundUtils.playEffect(id, row.type1, SoundUtils.fileOf(row), loudness, handler);
  }

  private static playMusic(id: number, file: string, volume: number, handler: Handler | null): void {
    SoundUtils.m_iBgId = id;
    SoundUtils.m_pChannel = SoundUtils.m_bMusic ? sound.playMusic(file, handler) : null;
    if (SoundUtils.m_pChannel) SoundUtils.m_pChannel.volume = volume;
    else if (SoundUtils.m_bMusic) SoundUtils.waitForFocus();
  }

  private static playEffect(id: number, group: number, file: string, volume: number, handler: Handler | null): void {
    if (!SoundUtils.m_bSound || SoundUtils.isCooling(group)) return;
    const former = group >= 1 ? SoundUtils.m_pGroups.get(group) : undefined;
    if (former) SoundUtils.stop(former);
    SoundUtils.m_pGroups.set(group, id);
    const channel = sound.play(file, handler);
    if (channel) channel.volume = volume;
  }

  /** Rate limit: one group, named by a setting, plays at most one effect per interval. */
  private static isCooling(group: number): boolean {
    const now = TimeUtils.getServerTime();
    const last = SoundUtils.m_pTimes.get(group);
    const cools = group === ConfigUtils.getGlobalInt(Setting.LimitedSoundGroup);
    if (last !== undefined && cools && now - last <= setting(Setting.LimitedSoundPause)) return true;
    if (last === undefined || cools) SoundUtils.m_pTimes.set(group, now);
    return false;
  }

  static stop(id: number): void {
    const row = C.SoundCfg[id];
    if (row) sound.stop(SoundUtils.fileOf(row));
  }

  /** The browser blocked autoplay: starts the main music at the first press, or when the page gets the focus again. */
  private static waitForFocus(): void {
    const { stage } = R.app;
    sound.whenOpen(SoundUtils, SoundUtils.onFocus);
    stage.on('shown', SoundUtils, SoundUtils.onFocus);
    stage.on('focus', SoundUtils, SoundUtils.onFocus);
  }

  private static onFocus(): void {
    const { stage } = R.app;
    stage.off('shown', SoundUtils, SoundUtils.onFocus);
    stage.off('focus', SoundUtils, SoundUtils.onFocus);
    if (!SoundUtils.m_pChannel && !ports.battle.isInBattle) SoundUtils.play(SoundIds.Music_Main);
  }

  /** Called for every click, after its handlers. */
  static allClick(node: Node & Clickable): void {
    if (SoundUtils.isPlayBtnSound && !node.soundClose) {
      if (node === R.app.stage) return;
      const own = node.soundId ?? 0;
      SoundUtils.play(own > 0 ? own : SoundIds.Sound_1001);
    }
    SoundUtils.isPlayBtnSound = true;
  }
}
