import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { TextUtils } from '#app/utils/TextUtils';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { rankLine } from '../comp/ranks';
import { Ink } from '../rows';
import { LeaguePage } from './LeaguePage';

export interface GuildKingRankView extends Nodes<'guild/battle/GuildKingRankView'> {}

type Ranking = Reply<ProtoDef.BattleRankReq>;

const TEXT_OWN_LEAGUE = 5000145;

/** The ranking of one league. */
export class GuildKingRankView extends LeaguePage<Ranking> {
  protected request(league: number): void {
    GuildWarModel.ReqBattleRank(league);
  }

  protected override reactions(): Reactions {
    return { [EEvent.ReceiveBattleKingRank]: ranking => this.receive(ranking.getGgrade, ranking) };
  }

  protected draw(ranking?: Ranking): void {
    this.list.visible = this.box_own.visible = ranking !== undefined;
    if (!ranking) return;
    const league = GuildWarData.getLevelName(ranking.grade) || '无';
    this.list.array = ranking.rank;
    this.lbl_state.text = L.getLan(TEXT_OWN_LEAGUE) + TextUtils.setColorString(league, Ink.Green);
    this.lbl_rank.text = rankLine(ranking.ranking);
  }
}
