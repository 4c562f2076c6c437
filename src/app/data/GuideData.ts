import { RoleData } from '#app/data/RoleData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { objectLength } from '#app/utils/records';
import { GameConst } from '#client/GameConst';
import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { setting } from '#core/config/setting';
import { EFuncType } from '#enums/EFuncType';
import { type GuideId, GuideStartType } from '#enums/guide';
import { Setting } from '#enums/settings';
import { BattleData } from './BattleData';
import { BattleSetData } from './BattleSetData';
import { DungeonData } from './DungeonData';
import { HangUpData } from './HangUpData';
import { HeroData } from './HeroData';
import { VipData } from './VipData';
import { WorldBossData } from './WorldBossData';
import { YuanZhengData } from './YuanZhengData';

/** The campaign, as a kind of battle and as a kind of formation. */
const CAMPAIGN = 10;

const heroes = (): number => objectLength(HeroData.heroData);
const teamSize = (): number => BattleSetData.getBattleTeamData(CAMPAIGN).team.filter(hero => hero > 0).length;
function isCampaignLost(): boolean {
  const battle = BattleData.doingBattle;
  return battle?.fightTypeId === CAMPAIGN && !battle.isWin;
}

/** The start condition of a guide, by `startType`; `start` is the threshold. */
const STARTS: Partial<Record<number, (start: number) => boolean>> = {
  [GuideStartType.Level]: start => RoleData.level >= start,
  [GuideStartType.GuanKa]: start => HangUpData.maxMainLine.id > start,
  [GuideStartType.HeroNum]: start => heroes() >= start,
  [GuideStartType.TeamNum]: start => teamSize() >= start,
  [GuideStartType.VipLevel]: start => RoleData.vipLv >= start,
  [GuideStartType.BattleFail]: isCampaignLost,
  [GuideStartType.TaskRoad]: start => VipData.taskGroupNum() > start,
};

/** These functions are open at certain times only. */
const OPEN_NOW: Partial<Record<number, () => boolean>> = {
  [EFuncType.YuanZheng]: () => YuanZhengData.checkOpen(false),
  // The temple's guide leads to the choice of heroes.
  [EFuncType.Dungeon]: () => DungeonData.getOpenEndDiffTime() > 0 && !DungeonData.getOnStageHeros().length,
  [EFuncType.WorldBoss]: () => WorldBossData.checkOpen(false),
};

/** What the player has finished of the guides, and which guide comes next. */
export class GuideData {
  private static readonly m_pFnsGuideIds = new Set<number>();
  private static readonly m_pFnsStepIds = new Set<number>();

  /** Adds the server's finished guides and steps. */
  static initData(guides: readonly number[], steps: readonly number[]): void {
    for (const id of guides) GuideData.m_pFnsGuideIds.add(id);
    for (const id of steps) GuideData.m_pFnsStepIds.add(id);
  }

  static clear(): void {
    GuideData.m_pFnsGuideIds.clear();
    GuideData.m_pFnsStepIds.clear();
  }

  /** The guide that should run now, or 0. */
  static get curGuideId(): GuideId | 0 {
    const rows = rowsOf(C.GuideCfg).sort((a, b) => a.sort - b.sort);
    return rows.find(({ id }) => GuideData.isDue(id))?.id ?? 0;
  }

  static get guidedHeroLevel(): number {
    return setting(Setting.GuidedHeroLevel);
  }

  /** Whether a guide belongs to the first ones: every new player may begin it. */
  static isFirst(id: GuideId): boolean {
    const { startType, start } = C.GuideCfg[id]!;
    return startType === GuideStartType.Level && start <= 1;
  }

  static isDue(id: GuideId): boolean {
    return (
      GuideData.isCanGuide(id) &&
      GuideData.checkGuideFun(id) &&
      !GuideData.isGuideIdFinsh(id) &&
      GuideData.isHasGuideCfg(id)
    );
  }

  /** Whether the player has come far enough for a guide, and not too far. */
  static isCanGuide(guideId: number): boolean {
    const row = C.GuideCfg[guideId];
    if (!row || (!row.show && GameConst.IsTrial) || RoleData.level >= row.end) return false;
    return STARTS[row.startType]?.(row.start) ?? false;
  }

  /** Whether the function that a guide leads to is open at this time. Shows no tip. */
  static checkGuideFun(guideId: number): boolean {
    const func = C.GuideCfg[guideId]?.funType ?? 0;
    const isOpenNow = OPEN_NOW[func];
    return !isOpenNow || (FuncUtils.FuncOpen(func) && isOpenNow());
  }

  static isGuideIdFinsh(guideId: number): boolean {
    if (GuideData.m_pFnsGuideIds.has(guideId)) return true;
    const last = ConfigUtils.doSelect('GuideStepCfg', { guideId }).at(-1);
    return last !== undefined && GuideData.isFinshStep(last.id);
  }

  /** Whether a guide has a script: `GuideConfig` answers. */
  static isHasGuideCfg: (guideId: GuideId) => boolean = () => false;

  static isFinshStep(stepId: number): boolean {
    return GuideData.m_pFnsStepIds.has(stepId);
  }

  /** Takes a step as finished, and with its last step the whole guide. */
  static fnisStepIds(stepId: number): void {
    GuideData.m_pFnsStepIds.add(stepId);
    const row = C.GuideStepCfg[stepId];
    if (!row) return;
    const { guideId, guideNum } = row;
    if (guideNum >= ConfigUtils.doSelect('GuideStepCfg', { guideId }).length) GuideData.fnisGuideId(guideId);
  }

  static fnisGuideId(guideId: number): void {
    GuideData.m_pFnsGuideIds.add(guideId);
  }
}
