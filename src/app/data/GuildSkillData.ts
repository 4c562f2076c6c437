import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { fresh } from '#core/utils/fresh';
import { EAttrUnitType } from '#enums/common';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { FSkillInfo } from '#formats/messages/guild';
import type { Gain, GItem, SkillGain } from '#formats/records';

type SkillList = Reply<ProtoDef.SkillInfoReq>;

/** A gain as it is shown: a whole number, or a number of percent. */
interface ShownGain {
  type: EAttrUnitType;
  value: number;
}

/** The guild skills that the player has learned. `GuildData.clear` empties it. */
export class GuildSkillData {
  /** By skill id. */
  private static IGSkillDic: Record<number, FSkillInfo> = {};
  /** The jobs whose free reset is used. */
  private static IGSkillResetList: number[] = [];

  static readonly clear = fresh(GuildSkillData);

  static setSkillInfoDic(reply: SkillList): void {
    GuildSkillData.IGSkillDic = {};
    GuildSkillData.updateSkillInfo(reply);
  }

  /** Skills that the reply does not name stay. */
  static updateSkillInfo({ skill, resetType }: SkillList): void {
    GuildSkillData.IGSkillResetList = resetType;
    for (const one of skill) GuildSkillData.addSkillInfo(one);
  }

  static addSkillInfo(skill: FSkillInfo): void {
    GuildSkillData.IGSkillDic[skill.id] = skill;
  }

  static getSkillInfo(id: number): FSkillInfo | undefined {
    return GuildSkillData.IGSkillDic[id];
  }

  static levelOf(id: number): number {
    return GuildSkillData.getSkillInfo(id)?.lv ?? 0;
  }

  static getSkillIsReset(job: number): boolean {
    return GuildSkillData.IGSkillResetList.includes(job);
  }

  /** The cost of reaching `level`. It depends on the place in the chain, not on the job. */
  static getUpLevelCost(sort: number, level: number): readonly GItem[] {
    return rowsOf(C.SociatySkillCostCfg).find(row => row.skillLv === level && row.skillSort === sort)?.cost ?? [];
  }

  static getSkillIsUnlock(job: number, sort: number): boolean {
    const row = ConfigUtils.getGuildSkillCfg(job, sort);
    if (!row) return false;
    if (!row.unlockLv) return true;
    const previous = ConfigUtils.getGuildSkillCfg(job, Math.max(1, sort - 1));
    return previous !== undefined && GuildSkillData.levelOf(previous.skillId) >= row.unlockLv;
  }

  /** The sort of the last open skill before the first locked one, or 0. */
  static getCanUpLvSortByType(job: number): number {
    let last = 0;
    for (const { skillSort } of ConfigUtils.getGuildSkillCfgsByType(job)) {
      if (!GuildSkillData.getSkillIsUnlock(job, skillSort)) break;
      last = skillSort;
    }
    return last;
  }

  static getAllSkillFull(job: number): boolean {
    return ConfigUtils.getGuildSkillCfgsByType(job).every(row => GuildSkillData.levelOf(row.skillId) >= row.levelMax);
  }

  /** What `times` levels add. Percentages stand in the table as ten-thousandths. */
  static getSkillAddAttr({ type, attr, upNum }: SkillGain, times = 1): ShownGain | undefined {
    const unit = type === EAttrUnitType.Int ? C.RoleAttributeCfg[attr]?.unitType : type;
    if (unit === EAttrUnitType.Int) return { type: unit, value: times * upNum };
    return unit === EAttrUnitType.Percentage ? { type: unit, value: (times * upNum) / 100 } : undefined;
  }

  /** What every hero of the job gains. Entries of one attribute are not merged. */
  static getSkillAttrByJob(job: number): Gain[] {
    return GuildSkillData.learnedOf(job).flatMap(({ id, lv }) =>
      C.SociatySkillCfg[id]!.skillAttr.map(({ type, attr, upNum }) => ({ type, attr, num: upNum * lv })),
    );
  }

  /** The levels of the job's learned skills. */
  static getSkillLevel(job: number): number[] {
    return GuildSkillData.learnedOf(job).map(({ lv }) => lv);
  }

  private static learnedOf(job: number): FSkillInfo[] {
    return Object.values(GuildSkillData.IGSkillDic).filter(({ id }) => C.SociatySkillCfg[id]?.skillType === job);
  }
}
