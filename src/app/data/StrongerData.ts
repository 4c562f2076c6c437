import { C, rowsOf } from '#core/config/C';
import type { ProtoDef } from '#enums/ProtoDef';
import { GrowthKind } from '#enums/stronger';
import type { Reply } from '#formats/messages';
import type { IntensifyInfoData, IntensifyRankData } from '#formats/messages/stronger';
import type { Cfg } from '#formats/records';
import { GuildSkillData } from './GuildSkillData';
import type { HeroInfo } from './HeroData';

type HeroRecords = Reply<ProtoDef.IntensifyInfoResp>;

export interface Growth {
  cfg: Cfg<'StrengthyxtsCfg'>;
  /** The server's best value, where it has one, and that of `curIHeroInfo`. */
  info: Partial<IntensifyInfoData> & { myValue: number };
}

const OWN_VALUES: Record<number, ((hero: HeroInfo) => number | undefined) | undefined> = {
  [GrowthKind.Level]: ({ level }) => level,
  [GrowthKind.Rank]: ({ level }) => C.HeroUpCfg[level]?.advancenum,
  [GrowthKind.Star]: ({ cardId }) => C.HeroCfg[cardId]?.star,
  [GrowthKind.Equipment]: ({ equipId }) => equipId.reduce((sum, id) => sum + (C.EquipCfg[id]?.score ?? 0), 0),
  [GrowthKind.Crystal]: ({ crisAttrId }) => C.AttrCrisCfg[crisAttrId]?.score,
  [GrowthKind.Artifact]: ({ churingaId }) => C.ChuringaCfg[churingaId]?.score,
  [GrowthKind.GuildSkills]: ({ job }) => GuildSkillData.getSkillLevel(job).reduce((sum, level) => sum + level, 0),
};

/** The become-stronger guide: the heroes' like ranking, and the server's best growth of each hero. */
export class StrongerData {
  /** By the kind of hero. */
  static heroDataList: Record<number, HeroRecords | undefined> | null = null;
  static rankDataList: IntensifyRankData[] = [];
  /** The hero whose growth is measured. */
  static curIHeroInfo: HeroInfo | null = null;
  /** The tab that the hero's page selects when it next builds its tabs. */
  static goIndex: number | null = null;

  static clear(): void {
    StrongerData.heroDataList = StrongerData.curIHeroInfo = StrongerData.goIndex = null;
    StrongerData.rankDataList = [];
  }

  static updataHeroData(reply: HeroRecords): void {
    StrongerData.heroDataList = { ...StrongerData.heroDataList, [reply.heroId]: reply };
  }

  static updataRankData({ ranks }: Reply<ProtoDef.IntensifyRankResp>): void {
    StrongerData.rankDataList = ranks;
  }

  static getPowerById(heroId: number): number {
    return StrongerData.heroDataList?.[heroId]?.power ?? 0;
  }

  static getStrongerListById(heroId: number): Growth[] {
    const best = StrongerData.heroDataList?.[heroId]?.data ?? [];
    return rowsOf(C.StrengthyxtsCfg).map(cfg => ({
      cfg,
      info: { ...best.find(({ type }) => type === cfg.id), myValue: StrongerData.getValueById(cfg.id) },
    }));
  }

  static getValueById(kind: GrowthKind): number {
    const hero = StrongerData.curIHeroInfo;
    return (hero && OWN_VALUES[kind]?.(hero)) ?? 0;
  }
}
