import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { Derived } from '#core/config/Derived';
import { L } from '#core/config/L';
import { fresh } from '#core/utils/fresh';
import { CAMPS } from '#enums/camps';
import type { ProtoDef } from '#enums/ProtoDef';
import { TrialSetting } from '#enums/trials';
import type { Reply } from '#formats/messages';
import type { HalidomCamp } from '#formats/messages/relics';
import type { Cfg, Gain, GItem } from '#formats/records';
import { shareOf, sumItemCount } from './hero/refunds';

/** The maxima of tables without rows. */
const DEFAULT_MAX_LEVEL = 50;
const DEFAULT_MAX_GRADE = 30;

const keyOf = (camp: number, level: number): string => `${camp}_${level}`;

const index = <Row extends { camp: number; level: number }>(rows: readonly Row[]) => ({
  rows: new Map(rows.map(row => [keyOf(row.camp, row.level), row])),
  max: Math.max(0, ...rows.map(({ level }) => level)),
});

const mapLevelUpConfig = new Derived('HalidomCfg', index<Cfg<'HalidomCfg'>>);
const mapAdvanceConfig = new Derived('HalidomAdvanceCfg', index<Cfg<'HalidomAdvanceCfg'>>);

/** A fresh list in which entries of one attribute and type are added up. */
export function mergeGains(...lists: (readonly Gain[] | null | undefined)[]): Gain[] {
  const merged: Gain[] = [];
  for (const list of lists) AUtils.CombineAttrArr(merged, list ?? []);
  return merged;
}

/** The six camp relics. Each adds its attributes to every hero of its camp. */
export class ShengWuData {
  /** Null until the server has sent them. */
  static data: HalidomCamp[] | null = null;

  static readonly clear = fresh(ShengWuData);

  static init(): void {
    ShengWuData.clear();
  }

  static setData({ camp }: Reply<ProtoDef.onHalidomInfoReq_1359001>): void {
    ShengWuData.data = camp;
  }

  static updateData({ camp: changed }: Reply<ProtoDef.onUpdateHalidomCampResp_1359002>): void {
    ShengWuData.data &&= ShengWuData.data.map(relic => (relic.camp === changed.camp ? changed : relic));
  }

  static getDataByCamp(camp: number): HalidomCamp | null {
    return ShengWuData.data?.find(relic => relic.camp === camp) ?? null;
  }

  // --- Tables ------------------------------------------------------------------------------

  static getMaxLv(): number {
    return mapLevelUpConfig.value.max || DEFAULT_MAX_LEVEL;
  }

  static getMaxGrade(): number {
    return mapAdvanceConfig.value.max || DEFAULT_MAX_GRADE;
  }

  static getLevelUpConfig(camp: number, level: number): Cfg<'HalidomCfg'> | null {
    return mapLevelUpConfig.value.rows.get(keyOf(camp, level)) ?? null;
  }

  static getAdvanceConfig(camp: number, grade: number): Cfg<'HalidomAdvanceCfg'> | null {
    return mapAdvanceConfig.value.rows.get(keyOf(camp, grade)) ?? null;
  }

  static getNameByCamp(camp: number): string {
    const row = ShengWuData.getLevelUpConfig(camp, 0);
    return row ? L.getLan(row.name) : '';
  }

  // --- Attributes and refund -----------------------------------------------------------------

  /** What the level gives, with each experience step inside it. */
  static getLevelAttr(camp: number): Gain[] | null {
    const relic = ShengWuData.getDataByCamp(camp);
    const row = relic && ShengWuData.getLevelUpConfig(camp, relic.lv);
    if (!row) return null;
    const steps = relic.exp && row.onceExp ? Math.ceil(relic.exp / row.onceExp) : 0;
    return mergeGains(row.attr, ...Array<Gain[]>(steps).fill(row.onceAttr));
  }

  static getAdvanceAttr(camp: number): Gain[] | null {
    const relic = ShengWuData.getDataByCamp(camp);
    return relic && mergeGains(ShengWuData.getAdvanceConfig(camp, relic.grade)?.attr);
  }

  static getTotalAttr(camp: number): Gain[] {
    return mergeGains(ShengWuData.getLevelAttr(camp), ShengWuData.getAdvanceAttr(camp));
  }

  /** What a reset of that grade gives back. */
  static getResetCostReturn(camp: number, grade: number): GItem[] {
    const costs = Array.from({ length: grade }, (_, lower) => ShengWuData.getAdvanceConfig(camp, lower)?.cost ?? []);
    return sumItemCount(costs.flat()).flatMap(item => {
      const percent = shareOf(TrialSetting.RelicRefund, item);
      return percent ? [{ ...item, num: (item.num * percent) / 100 }] : [];
    });
  }

  // --- Red points --------------------------------------------------------------------------

  static checkLevelRed(camp: number): boolean {
    const relic = ShengWuData.getDataByCamp(camp);
    if (!relic || relic.lv >= ShengWuData.getMaxLv()) return false;
    return MoneyMgr.checkJsonList(ShengWuData.getLevelUpConfig(camp, relic.lv)?.cost ?? []);
  }

  /** Only the relics that lead among those below the top grade are marked. */
  static checkGradeRed(camp: number): boolean {
    const relic = ShengWuData.getDataByCamp(camp);
    const top = ShengWuData.getMaxGrade();
    if (!relic || relic.grade >= top) return false;
    if (ShengWuData.data!.some(({ grade }) => grade > relic.grade && grade !== top)) return false;
    return MoneyMgr.checkJsonList(ShengWuData.getAdvanceConfig(camp, relic.grade)?.cost ?? []);
  }

  static checkCampRed(camp: number): boolean {
    return ShengWuData.checkLevelRed(camp) || ShengWuData.checkGradeRed(camp);
  }

  static checkRed(): boolean {
    return CAMPS.some(ShengWuData.checkCampRed);
  }
}
