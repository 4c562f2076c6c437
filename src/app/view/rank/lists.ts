import type { RankingEntry } from '#app/components/ranking/RankingRow';
import { HangUpData } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { HangUpModel } from '#app/model/HangUpModel';
import { RankModel } from '#app/model/RankModel';
import { TowerModel } from '#app/model/TowerModel';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ThresholdRankItem } from '#formats/messages/campaign';
import { stageId } from '#formats/stage';
import { JJCRankView } from './JJCRankView';
import { RankTable, TEXT_CAMPAIGN_RANK } from './RankTable';
import { TeamCopyRankView } from './TeamCopyRankView';

/** The stage before the row's own; for a passed one, the stage before that. */
export function stageText({ value, isPass }: Pick<ThresholdRankItem, 'value' | 'isPass'>): string {
  if (!value) return '';
  return HangUpData.getPassString(isPass ? stageId(...HangUpData.getPassString(value)) : value).join('-');
}

/** The campaign. Its rows come from the store, in the server's order. */
export class ThresHoldRankView extends RankTable {
  protected override request(): void {
    HangUpModel.goGetRankItemsReq();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.HangUpRankData];
  }

  override handleMessage(): void {
    this.show(HangUpData.rankData.map(item => ({ ...item, score: stageText(item) })));
  }

  protected override showOwn(entries: readonly RankingEntry[]): void {
    const own = entries.findLast(({ name }) => name === RoleData.nick);
    if (own) this.lbl_own.text = L.getLanFM(TEXT_CAMPAIGN_RANK, own.rank);
  }
}

/** The endless tower. */
export class TowerRankView extends RankTable {
  protected override request(): void {
    TowerModel.getTowerRankReq(note => {
      const { msgRank } = note.getBody();
      this.showByRank(msgRank.map(row => ({ ...row.roleBase, rank: row.ranking, score: row.checkpoint })));
    }, this);
  }
}

export class EternityTowerRankView extends RankTable {
  protected override request(): void {
    TowerModel.getTowerEternityRank(note => {
      const { msgEternalRank } = note.getBody();
      this.showByRank(msgEternalRank.map(row => ({ ...row.roleBase, rank: row.ranking, score: row.level })));
    }, this);
  }
}

export class WarSpiritRiskRankView extends RankTable {
  protected override request(): void {
    WarSpiritModel.WarSpiritRiskRank(note => {
      const { msgSpiritPagodaRank } = note.getBody();
      this.showByRank(msgSpiritPagodaRank.map(row => ({ ...row.roleBase, rank: row.ranking, score: row.level })));
    }, this);
  }
}

export class RoleLvRankView extends RankTable {
  protected override get isByLevel(): boolean {
    return true;
  }

  protected override request(): void {
    RankModel.getLvRank(note => {
      const { ranks } = note.getBody();
      this.showByRank(ranks.map(({ role, rank }) => ({ ...role, rank, score: role.level })));
    }, this);
  }
}

/** The current list of each function, 630 wide. A function without an entry gets no tab. */
export const RANK_LISTS: Partial<Record<number, new () => Node>> = {
  [EFuncType.ThresHold]: ThresHoldRankView,
  [EFuncType.Tower]: TowerRankView,
  [EFuncType.EternityTower]: EternityTowerRankView,
  [EFuncType.EMengDiGong]: TeamCopyRankView,
  [EFuncType.JJC_ARENA]: JJCRankView,
  [EFuncType.WarSpiritRisk]: WarSpiritRiskRankView,
  [EFuncType.RoleLevel]: RoleLvRankView,
};
