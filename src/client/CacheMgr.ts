import { miniGame } from '#adapter/miniGame';
import { addresses, timers } from '#engine';
import { GameConst } from './GameConst';
import { debug } from './log';

/** The file cache policy for a mini-game host, called by its adapter. */
export class CacheMgr {
  /** Milliseconds between two writes. */
  static writeSpan = 1000;
  static lastWriteTime = 0;
  static cacheFailCount = 0;
  static isRemoveUnused = false;
  static count = 0;
  static isForceOtherCache = true;
  static isForceImageCache = true;
  static defaultCacheOpen = false;
  static isCustomFormat = true;
  /** Set by the host. */
  static startLoadGameTime = 0;
  static endLoadGameTime = 0;

  static setWriteSpan(ms: number): void {
    CacheMgr.writeSpan = ms;
  }

  /** Call once the version table is loaded. */
  static initMd5PathMap(): void {
    if (miniGame()) timers.loop(100, CacheMgr, CacheMgr.tick);
  }

  private static tick(): void {
    const now = CacheMgr.getTime();
    const isDue = now - CacheMgr.lastWriteTime >= CacheMgr.writeSpan;
    if (CacheMgr.isOpenQueue && CacheMgr.writeSpan > 0 && isDue) CacheMgr.lastWriteTime = now;
  }

  /** The plain path of a published file, and the way back. */
  static getUserPath(path: string): string {
    return addresses.plain(path);
  }
  static getRealPath(path: string): string {
    return addresses.published(path);
  }
  /** An address without the resource base. */
  static getRelativePath(address: string): string {
    if (!/https?:\/\//.test(address)) return address;
    return address.split(GameConst.RES_SERVER_CNF)[1] || address;
  }
  static isCacheFilter(path: string): boolean {
    return path.includes('a__');
  }

  static get IsOtherCache(): boolean {
    return CacheMgr.isForceOtherCache && CacheMgr.defaultCacheOpen;
  }
  static get isOpenQueue(): boolean {
    return CacheMgr.IsOtherCache;
  }

  /** Counts a failed cache write: first frees space, and after more failures turns the cache off. */
  static addCacheFailCount(info = ''): void {
    CacheMgr.cacheFailCount++;
    console.warn(`缓存失败计数：${CacheMgr.cacheFailCount}:${info}`);
    if (CacheMgr.cacheFailCount === 2) CacheMgr.removeUnusedCache();
    else if (CacheMgr.cacheFailCount === 3) CacheMgr.setCacheEnable(false);
  }

  static removeUnusedCache(): void {
    const host = miniGame();
    if (CacheMgr.isRemoveUnused || !host) return;
    CacheMgr.isRemoveUnused = true;
    console.warn('移除未使用缓存');
    host.removeUnusedFiles();
  }

  static setCacheEnable(on: boolean): void {
    console.warn(on ? '开启缓存' : '关闭缓存');
    const host = miniGame();
    if (host) host.autoCache = CacheMgr.isForceOtherCache = CacheMgr.isForceImageCache = on;
  }

  static addCacheCount(): void {
    CacheMgr.count++;
  }
  static showCacheNum(): void {
    debug('缓存数量:', CacheMgr.count);
  }
  static showTime(): void {
    debug('加载时间：', CacheMgr.endLoadGameTime - CacheMgr.startLoadGameTime);
  }
  static getTime(): number {
    return Date.now();
  }
}
