import { fresh } from '#core/utils/fresh';
import { EActTierState } from '#enums/activity';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';

/** The last replies of the activities that reward summoning and raising heroes. */
export class ActHeroData {
  private static IGHighDraw: Reply<ProtoDef.HighDrawReq> | null = null;
  private static IGVacantDraw: Reply<ProtoDef.VacantDrawReq> | null = null;
  private static IGAssignDraw: Reply<ProtoDef.AssignDrawReq> | null = null;
  private static IGHeroMiracle: Reply<ProtoDef.HeroMiracleInfoReq> | null = null;
  /** The completions by row id. */
  private static IGComposeHeroDic: Record<number, number | undefined> = {};
  /** By activity id. */
  private static heroUpActData: Record<number, Reply<ProtoDef.HeroUpActData> | undefined> = {};

  static readonly clear = fresh(ActHeroData);

  static setHighDraw(body: Reply<ProtoDef.HighDrawReq>): void {
    ActHeroData.IGHighDraw = body;
  }

  static getHighDraw(): Reply<ProtoDef.HighDrawReq> | null {
    return ActHeroData.IGHighDraw;
  }

  static setVacantDraw(body: Reply<ProtoDef.VacantDrawReq>): void {
    ActHeroData.IGVacantDraw = body;
  }

  static getVacantDraw(): Reply<ProtoDef.VacantDrawReq> | null {
    return ActHeroData.IGVacantDraw;
  }

  static setAssignDraw(body: Reply<ProtoDef.AssignDrawReq>): void {
    ActHeroData.IGAssignDraw = body;
  }

  static getAssignDraw(): Reply<ProtoDef.AssignDrawReq> | null {
    return ActHeroData.IGAssignDraw;
  }

  static setHeroMiracle(body: Reply<ProtoDef.HeroMiracleInfoReq>): void {
    ActHeroData.IGHeroMiracle = body;
  }

  static getHeroMiracle(): Reply<ProtoDef.HeroMiracleInfoReq> | null {
    return ActHeroData.IGHeroMiracle;
  }

  static getHeroMiracleValue(camp: number, star: number): number {
    return ActHeroData.IGHeroMiracle?.hs.find(each => each.camp === camp && each.star === star)?.num ?? 0;
  }

  static setComposeHeroDic(info: readonly { tid: number; num: number }[]): void {
    ActHeroData.IGComposeHeroDic = Object.fromEntries(info.map(({ tid, num }) => [tid, num]));
  }

  static getComposeHeroValue(tid: number): number {
    return ActHeroData.IGComposeHeroDic[tid] ?? 0;
  }

  static setHeroUpActData(body: Reply<ProtoDef.HeroUpActData>): void {
    ActHeroData.heroUpActData[body.aid] = body;
  }

  static getHeroUpActData(aid: number): Reply<ProtoDef.HeroUpActData> | null {
    return ActHeroData.heroUpActData[aid] ?? null;
  }

  static getHeroUpActTaskStatus(aid: number, tid: number): EActTierState {
    return ActHeroData.heroUpActData[aid]?.task.find(each => each.tid === tid)?.status ?? EActTierState.Unreached;
  }

  static isHeroUpRed(rows: Cfg<'StarUpRewardCfg'>[], aid: number): boolean | null {
    if (!ActHeroData.heroUpActData[aid]) return null;
    return rows.some(({ id }) => ActHeroData.getHeroUpActTaskStatus(aid, id) === EActTierState.Ready);
  }
}
