import { Base3dModel } from '#app/components/model/Base3dModel';
import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { loadGroup, type Method, resources, timers } from '#engine';
import { type ModelTemplate, models } from '#engine/three';
import { LoadResType } from '#enums/battle';

/** The effect with which fighters enter. */
export const ENTRANCE_EFFECT = 2004;
/** Addresses of fighters and effects, as opposed to the field. */
const FIGURES = /\/model3d\/(hero|effect)\//;

const fileOf = (address: string): string => address.slice(address.lastIndexOf('/') + 1);

/** Loads a battle's resources, reports the progress, and releases them afterwards. */
export class BattleResLoad {
  /** Milliseconds that any part may take to load. The battle goes on without what is late. */
  static loadMaxTime = 60_000;
  /** How much of each part (`LoadResType`) is there, 0 to 1. */
  static readonly loadTypes = new Map<LoadResType, number>();
  /** Files that stay in memory. */
  private static readonly cacheBaseUrl = new Set<string>();
  private static m_pComHandler: (() => void) | null = null;

  // --- How far it is -----------------------------------------------------------------------

  private static ready: (() => void) | null = null;

  /** Calls back once when all parts are there. */
  static begin(ready: () => void): void {
    BattleResLoad.loadTypes.clear();
    BattleResLoad.ready = ready;
  }

  /** A part never falls back: files may still arrive after its time limit. */
  static setCompleteProgress(part: LoadResType, share: number): void {
    BattleResLoad.loadTypes.set(part, Math.max(share, BattleResLoad.loadTypes.get(part) ?? 0));
    const shares = [...BattleResLoad.loadTypes.values()];
    LoadResView.updateProgress(shares.reduce((sum, each) => sum + Math.floor((100 * each) / LoadResType.Max), 0));
  }

  static setComplete(part: LoadResType): void {
    BattleResLoad.setCompleteProgress(part, 1);
    const shares = [...BattleResLoad.loadTypes.values()];
    if (shares.filter(share => share >= 1).length < LoadResType.Max) return;
    const { ready } = BattleResLoad;
    BattleResLoad.ready = null;
    ready?.();
  }

  // --- Effects -----------------------------------------------------------------------------

  /** Loads all effects of the present battle. One request at a time: another one counts as done. */
  static loadBattleRes(done: () => void, progress: (share: number) => void): void {
    if (BattleResLoad.m_pComHandler) {
      done();
      return;
    }
    const names = new Set(BattleData.doingBattle?.effResList);
    names.add(C.SkilleffectCfg[ENTRANCE_EFFECT]?.source ?? '');
    BattleResLoad.m_pComHandler = done;
    const reportProgress = (share: number) => {
      if (BattleResLoad.m_pComHandler) progress(share);
    };
    const finish = () => {
      timers.clear(BattleResLoad, finish);
      reportProgress(1);
      const handler = BattleResLoad.m_pComHandler;
      BattleResLoad.m_pComHandler = null;
      handler?.();
    };
    timers.once(BattleResLoad.loadMaxTime, BattleResLoad, finish);
    loadGroup([...names].filter(Boolean).map(PathMgr.get3DBattleEff), BattleResLoad, {
      progress: reportProgress,
      done: finish,
    });
  }

  /** The battle is over before it began. */
  static cancel(): void {
    resources.withdraw(BattleResLoad);
    timers.clearAll(BattleResLoad);
    BattleResLoad.m_pComHandler = BattleResLoad.ready = null;
    BattleResLoad.loadTypes.clear();
  }

  // --- Models in memory --------------------------------------------------------------------

  /** Preloads a model. */
  static loadSpite(address: string): void {
    models.load(address, BattleResLoad, () => {});
  }
  static getSprite(address: string): ModelTemplate | null {
    return models.get(address);
  }

  /** A holder that shows the model at once if it is in memory, and otherwise when it comes. */
  static create3dSprite(address: string, caller: unknown = null, callback: Method | null = null): Base3dModel {
    const template = models.get(address);
    const holder = Base3dModel.createByPool(address, caller, callback, template !== null);
    if (template) holder.loadToComplete(template);
    return holder;
  }

  static addCacheBase(address: string): void {
    BattleResLoad.cacheBaseUrl.add(fileOf(address));
  }
  static removeCacheBase(address: string): void {
    BattleResLoad.cacheBaseUrl.delete(fileOf(address));
  }

  /** Releases all models except the pinned ones and the campaign's, which the idle fight uses. */
  static clearSprite(): void {
    const kept = new Set([...BattleSetData.mainBattleRes(), ...BattleResLoad.cacheBaseUrl]);
    for (const { address } of resources.all)
      if (FIGURES.test(address) && !kept.has(fileOf(address))) resources.release(address);
  }
}
