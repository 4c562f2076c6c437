import { MoneyMgr } from '#app/manager/MoneyMgr';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import { WAR_SPIRIT_PARTS, WarSpiritSetting } from '#enums/warSpirits';
import type { Reply } from '#formats/messages';
import type { MsgSpiritPagodaLevelStar, MsgWinningRecord, WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';
import * as pieces from './warSpiritPieces';

export type RiskData = Required<Reply<ProtoDef.onWarSpiritRiskData>>;
/** Both logs hold the newest entry first. */
export type PrayData = Required<Reply<ProtoDef.onWarSpiritPrayData>>;

interface Wearer {
  warSpirits: readonly WarSpiritInfo[];
}

const MAX_LOG_LENGTH = 100;
const prepend = <T>(log: readonly T[], batch: readonly T[]): T[] =>
  [...[...batch].reverse(), ...log].slice(0, MAX_LOG_LENGTH);

const wornOn = (hero: Wearer, part: number): WarSpiritInfo | undefined =>
  hero.warSpirits.find(({ tid }) => pieces.getPart(tid) === part);

/** The player's war spirit pieces, and the state of the war spirit trial and prayer. */
export class HeroWarSpiritData {
  static readonly MinQuality_3 = 3;
  static readonly MaxQuality_5 = 5;

  /** Worn and unworn, by instance id. */
  static data: Record<number, WarSpiritInfo | undefined> = {};
  static riskData: RiskData | null = null;
  static prayData: PrayData | null = null;

  static readonly clear = fresh(HeroWarSpiritData);

  static readonly getCfg = pieces.getCfg;
  static readonly getSuitId = pieces.getSuitId;
  static readonly getStar = pieces.getStar;
  static readonly getPart = pieces.getPart;
  static readonly getQuality = pieces.getQuality;
  static readonly getEquipAttr = pieces.getEquipAttr;
  static readonly getEquipName = pieces.getEquipName;
  static readonly getSuitCfg = pieces.getSuitCfg;
  static readonly getSuitPic = pieces.getSuitPic;
  static readonly getAttrValue = pieces.getAttrValue;
  static readonly getAttrName = pieces.getAttrName;
  static readonly checkAttrMax = pieces.checkAttrMax;
  static readonly getTotalAttr = pieces.getTotalAttr;
  static readonly checkSuitActivate2 = pieces.checkSuitActivate2;
  static readonly checkSuitActivate4 = pieces.checkSuitActivate4;

  // --- Pieces ------------------------------------------------------------------------------

  static initWarSpirit(list: readonly WarSpiritInfo[]): void {
    HeroWarSpiritData.addWarSpirit(list);
  }
  static addWarSpirit(list: readonly WarSpiritInfo[]): void {
    for (const piece of list) HeroWarSpiritData.data[piece.id] = piece;
  }
  /** Ignores pieces that are not stored. */
  static updateWarSpirit(list: readonly WarSpiritInfo[]): void {
    HeroWarSpiritData.addWarSpirit(list.filter(({ id }) => HeroWarSpiritData.data[id]));
  }
  static removeWarSpirit(list: readonly WarSpiritInfo[]): void {
    for (const { id } of list) delete HeroWarSpiritData.data[id];
  }

  static getInfoById(id: number): WarSpiritInfo | undefined {
    return HeroWarSpiritData.data[id];
  }

  static getInfoByQuailty(quality: number, part: number, excludeWorn = true): WarSpiritInfo[] {
    return (Object.values(HeroWarSpiritData.data) as WarSpiritInfo[]).filter(
      ({ tid, use }) =>
        !(excludeWorn && use) && part > 0 && pieces.getPart(tid) === part && pieces.getQuality(tid) === quality,
    );
  }

  /** The unworn pieces of a part from a quality upwards, the best quality first. */
  private static spareFrom(lowest: number, part: number): WarSpiritInfo[] {
    const found: WarSpiritInfo[] = [];
    for (let quality = HeroWarSpiritData.MaxQuality_5; quality >= lowest; quality--)
      found.push(...HeroWarSpiritData.getInfoByQuailty(quality, part));
    return found;
  }

  /** The quality at which the choice for a part opens: the best unworn one from `lowest`, else the lowest there is. */
  static getMaxQuality(part: number, lowest: number = HeroWarSpiritData.MinQuality_3): number {
    const [best] = HeroWarSpiritData.spareFrom(lowest, part);
    return best ? pieces.getQuality(best.tid) : HeroWarSpiritData.MinQuality_3;
  }

  static getChangeMaxQuality(hero: Wearer, part: number): number {
    const worn = wornOn(hero, part);
    return worn ? HeroWarSpiritData.getMaxQuality(part, pieces.getQuality(worn.tid)) : HeroWarSpiritData.MinQuality_3;
  }

  // --- Red points --------------------------------------------------------------------------

  static checkWarSpiritShowRed(hero: Wearer): boolean {
    return WAR_SPIRIT_PARTS.some(part => HeroWarSpiritData.checkPartRed(hero, part));
  }

  static checkPartRed(hero: Wearer, part: number): boolean {
    return HeroWarSpiritData.checkWarSpiritUseRed(hero, part) || HeroWarSpiritData.checkWarSpiritXiLianRed(hero, part);
  }

  /** An unworn piece is better in star or quality, and worse in neither. */
  static checkWarSpiritUseRed(hero: Wearer, part: number): boolean {
    const worn = wornOn(hero, part);
    if (!worn) return HeroWarSpiritData.checkWarSpiritUseRed2(part);
    const star = pieces.getStar(worn.tid);
    const quality = pieces.getQuality(worn.tid);
    return HeroWarSpiritData.spareFrom(quality, part).some(
      ({ tid }) => pieces.getStar(tid) > star || (pieces.getStar(tid) === star && pieces.getQuality(tid) > quality),
    );
  }

  static checkWarSpiritUseRed2(part: number): boolean {
    return HeroWarSpiritData.spareFrom(HeroWarSpiritData.MinQuality_3, part).length > 0;
  }

  static checkWarSpiritXiLianRed(hero: Wearer, part: number): boolean {
    const worn = wornOn(hero, part);
    return worn !== undefined && HeroWarSpiritData.checkWarSpiritXiLianRed2(worn);
  }

  static checkWarSpiritXiLianRed2({ tid, extraAttr }: WarSpiritInfo): boolean {
    if (extraAttr.every(({ id, num }) => pieces.checkAttrMax(id, num))) return false;
    const cost = pieces.getBaptizeCost(tid);
    return cost !== undefined && MoneyMgr.checkJsonList(cost);
  }

  // --- Trial -------------------------------------------------------------------------------

  static setRiskData(reply: Reply<ProtoDef.onWarSpiritRiskData>): void {
    const { msgSpiritPagodaLevelStar, starRew } = reply;
    HeroWarSpiritData.riskData = { ...reply, msgSpiritPagodaLevelStar, starRew };
  }

  static getChapterStars(chapter: number): number {
    return HeroWarSpiritData.getRiskLevels(chapter).flatMap(HeroWarSpiritData.getRiskLvStars).length;
  }

  static getRiskCurMaxChapter(): number {
    const { riskData } = HeroWarSpiritData;
    if (!riskData) return 0;
    const chapter = C.WarSpiritTryCfg[riskData.level]?.page ?? 1;
    const next = C.WarSpiritTryCfg[riskData.level + 1]?.page ?? chapter;
    const needed = setting(WarSpiritSetting.NextChapterStars);
    return HeroWarSpiritData.getChapterStars(chapter) >= needed ? next : chapter;
  }

  static getRiskLevels(chapter: number): number[] {
    return rowsOf(C.WarSpiritTryCfg).flatMap(({ page, level }) => (page === chapter ? [level] : []));
  }

  static getRiskLvStars(stage: number): number[] {
    return HeroWarSpiritData.riskData?.msgSpiritPagodaLevelStar.find(({ level }) => level === stage)?.star ?? [];
  }

  static getStarRewards(chapter: number): Cfg<'WarSpiritTryStarRewardCfg'>[] {
    return rowsOf(C.WarSpiritTryStarRewardCfg).filter(({ page }) => page === chapter);
  }

  /** Whether a star reward is claimed. */
  static checkStarState(rewardId: number): boolean {
    return HeroWarSpiritData.riskData?.starRew.includes(rewardId) ?? false;
  }

  static canClaimStars({ page, star, rewardId }: Cfg<'WarSpiritTryStarRewardCfg'>): boolean {
    return HeroWarSpiritData.getChapterStars(page) >= star && !HeroWarSpiritData.checkStarState(rewardId);
  }

  static checkChapterStarRed(chapter: number): boolean {
    return HeroWarSpiritData.getStarRewards(chapter).some(HeroWarSpiritData.canClaimStars);
  }

  static updateRiskLevel(stage: number): void {
    const { riskData } = HeroWarSpiritData;
    if (riskData) riskData.level = Math.max(riskData.level, stage);
  }

  static updateRiskLevelStar(record: MsgSpiritPagodaLevelStar): void {
    const records = HeroWarSpiritData.riskData?.msgSpiritPagodaLevelStar;
    const old = records?.find(({ level }) => level === record.level);
    if (old) old.star = record.star;
    else records?.push(record);
  }

  static updateRiskTimes(fightsLeft: number, bought = 0): void {
    const { riskData } = HeroWarSpiritData;
    if (!riskData) return;
    riskData.surplusBattleNum = fightsLeft;
    if (bought) riskData.buyNum = bought;
  }

  static updateRiskStarRew(rewardId: number): void {
    HeroWarSpiritData.riskData?.starRew.push(rewardId);
  }

  // --- Prayer ------------------------------------------------------------------------------

  static setPrayData(reply: Reply<ProtoDef.onWarSpiritPrayData>): void {
    const { recJewelBox, msgWinningRecord, luckDrawList } = reply;
    HeroWarSpiritData.prayData = {
      ...reply,
      recJewelBox,
      msgWinningRecord: prepend([], msgWinningRecord),
      luckDrawList: prepend([], luckDrawList),
    };
  }

  static updatePrayData({
    totalLuckNum,
    surplusLuckNum,
    floorsNum,
    luckDrawList,
  }: Reply<ProtoDef.onWarSpiritPray>): void {
    const { prayData } = HeroWarSpiritData;
    if (prayData) Object.assign(prayData, { totalLuckNum, surplusLuckNum, floorsNum });
    HeroWarSpiritData.updatePersonLogList(luckDrawList);
  }

  static updatePrayBoxData({ surplusLuckNum, recJewelBox }: Reply<ProtoDef.onWarSpiritPrayBox>): void {
    const { prayData } = HeroWarSpiritData;
    if (prayData) Object.assign(prayData, { surplusLuckNum, recJewelBox });
  }

  static updatePrayLog(records: readonly MsgWinningRecord[]): void {
    const { prayData } = HeroWarSpiritData;
    if (prayData) prayData.msgWinningRecord = prepend(prayData.msgWinningRecord, records);
  }

  static updatePersonLogList(prizeIds: readonly number[]): void {
    const { prayData } = HeroWarSpiritData;
    if (prayData) prayData.luckDrawList = prepend(prayData.luckDrawList, prizeIds);
  }
}
