import { RoleData } from '#app/data/RoleData';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { alog } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { LocalData } from '#core/utils/LocalData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.CityFTipsUpdate]: { isNext: boolean };
  }
}

type Row = Cfg<'FuncpromptsCfg'>;

export enum SpeakType {
  /** Speech bubbles of heroes and bosses in the campaign. */
  Hero = 1,
  /** About the game, read in the city. */
  System = 2,
}

const BOSS = 0;
const HERO = 1;

/** The buildings that can bear the bubble. */
const PLACES = [
  EFuncType.FZ_ZhaoHuan,
  EFuncType.FZ_HeCheng,
  EFuncType.FZ_FenJie,
  EFuncType.Tower,
  EFuncType.EquipCompose,
  EFuncType.XuanShang,
  EFuncType.Totem,
  EFuncType.Shop,
  EFuncType.Fountain,
  EFuncType.WorldBoss,
  EFuncType.Daily,
  EFuncType.JJC,
  EFuncType.EMengDiGong,
  EFuncType.Dungeon,
  EFuncType.SingleMine,
];

/** The tips read today, after the time of the first one: "1700000000|12|7". */
const readKey = (): string => `${EFuncType.FunTips}_${RoleData.rid}`;
const countKey = (): string => `${EFuncType.FunTips}_1_${RoleData.rid}`;

const isForLevel = ({ minLv, maxLv }: Row): boolean => minLv <= RoleData.level && RoleData.level <= maxLv;

const rowsFor = (type: SpeakType, fits: (row: Row) => boolean = () => true): Row[] =>
  rowsOf(C.FuncpromptsCfg).filter(row => row.type === type && isForLevel(row) && fits(row));

/** Whether a hero may say a line: it names those who may, or those who may not. */
function isFor({ speakHero, noSpeakHero }: Row, heroId: number): boolean {
  return speakHero.length ? speakHero.includes(heroId) : !noSpeakHero.includes(heroId);
}

function drawOne<T>(pool: T[]): T | undefined {
  return AUtils.arrayRemoveAt(pool, AUtils.random(0, pool.length - 1));
}

/** Random texts without repeats until all were used: fighters' speech bubbles, and tips on the city's buildings. */
export class FunTipsData {
  static m_pHeroSpeaks: Row[] = [];
  static m_pBossSpeaks: Row[] = [];
  static m_pCurSpeak: Row | null = null;
  static m_pSystemTips: Row[] | null = null;
  static m_pFunIds: EFuncType[] = [];
  /** The building that bears the bubble, or 0. */
  static m_pCurFun: EFuncType | 0 = 0;

  static clear(): void {
    FunTipsData.forgetTips();
    FunTipsData.m_pCurSpeak = null;
    FunTipsData.m_pFunIds = [];
    FunTipsData.m_pCurFun = 0;
  }

  private static forgetTips(): void {
    FunTipsData.m_pSystemTips = null;
    FunTipsData.m_pHeroSpeaks = [];
    FunTipsData.m_pBossSpeaks = [];
  }

  // --- Lines of fighters -------------------------------------------------------------------

  /** A line for a hero (1) or a boss (0). Lines that the hero may not say are used up by the search. */
  static getNextSpeak(speaker: number, heroId: number): Row | null {
    const pool = speaker === BOSS ? FunTipsData.m_pBossSpeaks : FunTipsData.m_pHeroSpeaks;
    const fill = () => pool.push(...rowsFor(SpeakType.Hero, row => row.speaker === (speaker === BOSS ? BOSS : HERO)));
    // What is left may hold no line for the hero: then all are tried once more.
    for (let tries = 0; tries < 2; tries++) {
      if (!pool.length) fill();
      while (pool.length) {
        const row = drawOne(pool)!;
        if (!isFor(row, heroId)) continue;
        FunTipsData.m_pCurSpeak = row;
        return row;
      }
    }
    alog('nobody has a line for', speaker, heroId);
    return null;
  }

  static getCurSpeak(): Row | null {
    return FunTipsData.m_pCurSpeak;
  }

  // --- Tips --------------------------------------------------------------------------------

  /** The next tip for the window; the pool begins anew, with those read before, once it was empty. */
  static getSystemSpeak(): { cfg: Row | null; isLast: boolean } {
    FunTipsData.m_pSystemTips ??= rowsFor(SpeakType.System);
    const cfg = drawOne(FunTipsData.m_pSystemTips) ?? null;
    const isLast = !FunTipsData.m_pSystemTips.length;
    if (isLast) FunTipsData.m_pSystemTips = null;
    return { cfg, isLast };
  }

  /** The stored list, unless it is left over from a day at whose end the player was away. */
  private static todaysList(): string {
    const list = LocalData.getData(readKey());
    return TimeUtils.isSameDay(Number.parseInt(list, 10)) ? list : '';
  }

  /** Nothing is left to be read today, or the player has no tips yet. */
  static isCloseTips(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.FunTips)) return true;
    const read = FunTipsData.todaysList().split(LocalData.SIGN_1).slice(1).map(Number);
    FunTipsData.m_pSystemTips ??= rowsFor(SpeakType.System, ({ speakId }) => !read.includes(speakId));
    return !FunTipsData.m_pSystemTips.length;
  }

  /** No tip was read yet today. */
  static getIsFirst(): boolean {
    return !FunTipsData.todaysList();
  }
  static saveSysId(speakId: number): void {
    const list = FunTipsData.todaysList() || String(TimeUtils.getServerTime());
    LocalData.setData(readKey(), list + LocalData.SIGN_1 + speakId);
  }

  /** How often the window was opened. */
  static getShowNum(): number {
    return Number(LocalData.getData(countKey()));
  }
  static saveSysNum(count = 1): void {
    LocalData.setData(countKey(), FunTipsData.getShowNum() + count);
  }

  // --- The bubble --------------------------------------------------------------------------

  /** Chooses the next building for the bubble; 0 is none. */
  static getNextSysFun(): EFuncType | 0 {
    FunTipsData.m_pCurFun = FunTipsData.isCloseTips() ? 0 : FunTipsData.drawFun();
    return FunTipsData.m_pCurFun;
  }

  private static drawFun(): EFuncType | 0 {
    if (!FunTipsData.m_pFunIds.length) FunTipsData.m_pFunIds = PLACES.filter(id => FuncUtils.FuncOpen(id));
    return drawOne(FunTipsData.m_pFunIds) ?? 0;
  }

  static getCurSysFun(): EFuncType | 0 {
    return FunTipsData.m_pCurFun;
  }

  /** After a new level: other lines fit, and there may be tips again. */
  static updateLvCfg(): void {
    FunTipsData.forgetTips();
    if (!FunTipsData.m_pCurFun) R.notifyView(EEvent.CityFTipsUpdate, { isNext: true });
  }

  /** At midnight. */
  static reset(): void {
    LocalData.setData(readKey(), '');
    FunTipsData.updateLvCfg();
  }
}
