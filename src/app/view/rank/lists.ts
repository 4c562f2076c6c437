import type { RankingEntry } from '#app/components/ranking/RankingRow';
import { HangUpData } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { HangUpModel } from '#app/model/HangUpModel';
import { RankModel } from '#app/model/RankModel';
import { TowerModel } from '#app/model/TowerModel';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ThresholdRankItem } from '#formats/messages/campaign';
import { stageId } from '#formats/stage';
import { JJCRankView } from './JJCRankView';
import { type RankSource, RankTable } from './RankTable';
import { TeamCopyRankView } from './TeamCopyRankView';

const byRank = (entries: RankingEntry[]): RankingEntry[] => entries.sort((a, b) => a.rank - b.rank);

/** The stage before the row's own; for a passed one, the stage before that. */
export function stageText({ value, isPass }: Pick<ThresholdRankItem, 'value' | 'isPass'>): string {
  if (!value) return '';
  return HangUpData.getPassString(isPass ? stageId(...HangUpData.getPassString(value)) : value).join('-');
}

export const campaignRanking: RankSource = {
  request: () => HangUpModel.goGetRankItemsReq(),
  feed: {
    notification: EEvent.HangUpRankData,
    read: () => HangUpData.rankData.map(item => ({ ...item, score: stageText(item) })),
  },
  findOwn: entries => entries.findLast(({ name }) => name === RoleData.nick),
};

const towerRanking: RankSource = {
  request: table =>
    TowerModel.getTowerRankReq(note => {
      const { msgRank } = note.getBody();
      table.show(byRank(msgRank.map(row => ({ ...row.roleBase, rank: row.ranking, score: row.checkpoint }))));
    }, table),
};

const eternityRanking: RankSource = {
  request: table =>
    TowerModel.getTowerEternityRank(note => {
      const { msgEternalRank } = note.getBody();
      table.show(byRank(msgEternalRank.map(row => ({ ...row.roleBase, rank: row.ranking, score: row.level }))));
    }, table),
};

const warSpiritRanking: RankSource = {
  request: table =>
    WarSpiritModel.WarSpiritRiskRank(note => {
      const { msgSpiritPagodaRank } = note.getBody();
      table.show(byRank(msgSpiritPagodaRank.map(row => ({ ...row.roleBase, rank: row.ranking, score: row.level }))));
    }, table),
};

const levelRanking: RankSource = {
  isByLevel: true,
  request: table =>
    RankModel.getLvRank(note => {
      const { ranks } = note.getBody();
      table.show(byRank(ranks.map(({ role, rank }) => ({ ...role, rank, score: role.level }))));
    }, table),
};

/** Makes the current list of each function, 630 wide. A function without an entry gets no tab. */
export const RANK_LISTS: Partial<Record<number, () => Node>> = {
  [EFuncType.ThresHold]: () => RankTable.of(campaignRanking),
  [EFuncType.Tower]: () => RankTable.of(towerRanking),
  [EFuncType.EternityTower]: () => RankTable.of(eternityRanking),
  [EFuncType.EMengDiGong]: () => new TeamCopyRankView(),
  [EFuncType.JJC_ARENA]: () => new JJCRankView(),
  [EFuncType.WarSpiritRisk]: () => RankTable.of(warSpiritRanking),
  [EFuncType.RoleLevel]: () => RankTable.of(levelRanking),
};
