import { fresh } from '#core/utils/fresh';
import { EActTierState } from '#enums/activity';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';

/** The last replies of the activities that reward summoning and raising heroes. */
export class ActHeroData {
  static highDraw: Reply<ProtoDef.HighDrawReq> | null = null;
  static vacantDraw: Reply<ProtoDef.VacantDrawReq> | null = null;
  static assignDraw: Reply<ProtoDef.AssignDrawReq> | null = null;
  static heroMiracle: Reply<ProtoDef.HeroMiracleInfoReq> | null = null;
  static composeHero: Reply<ProtoDef.ComposeHeroInfoReq> | null = null;
  /** By activity id. */
  static heroUp: Record<number, Reply<ProtoDef.HeroUpActData> | undefined> = {};

  static readonly clear = fresh(ActHeroData);

  static getHeroMiracleValue(camp: number, star: number): number {
    return ActHeroData.heroMiracle?.hs?.find(each => each.camp === camp && each.star === star)?.num ?? 0;
  }

  static getComposeHeroValue(tid: number): number {
    return ActHeroData.composeHero?.info?.find(each => each.tid === tid)?.num ?? 0;
  }

  static getHeroUpActTaskStatus(aid: number, tid: number): EActTierState {
    return ActHeroData.heroUp[aid]?.task?.find(each => each.tid === tid)?.status ?? EActTierState.Unreached;
  }

  static isHeroUpRed(rows: Cfg<'StarUpRewardCfg'>[], aid: number): boolean | null {
    if (!ActHeroData.heroUp[aid]) return null;
    return rows.some(({ id }) => ActHeroData.getHeroUpActTaskStatus(aid, id) === EActTierState.Ready);
  }
}
