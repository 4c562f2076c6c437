import { GuildData } from '#app/data/GuildData';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { TextUtils } from '#app/utils/TextUtils';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { GuildLevel } from '#enums/guild';
import type { FBattleGroup } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';
import { rankLine } from '../comp/ranks';
import { GuildView } from '../GuildView';
import { Ink } from '../rows';
import type { GroupRow } from './GuildMatchRankItem';

export interface GuildMatchRankView extends Nodes<'guild/battle/GuildMatchRankView'> {}

const TEXT_RANK = 5000146;

/** The ranking of one group. */
export class GuildMatchRankView extends GuildView<{ fBattleGroup: FBattleGroup; isMyGoup: boolean }> {
  protected override onCreate(): void {
    GuildWarModel.ReqBattleMatchRank(this.viewInfo?.data?.fBattleGroup.groupId ?? 0);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveBattleMatchRank]: ({ rank, grade: league }) => {
        const place = rank.find(({ faction }) => GuildData.checkIsMyGuild(faction.id))?.rank ?? 0;
        const rise = GuildWarData.getRiseFlogName(GuildWarData.getMatchRiseFlog(league, place));
        this.list.array = rank.map((standing): GroupRow => ({ standing, league }));
        this.box_own.visible = this.viewInfo?.data?.isMyGoup ?? false;
        this.lbl_state.text = `当前状态：${TextUtils.setColorString(league === GuildLevel.King ? '王者组' : rise, Ink.Green)}`;
        this.lbl_rank.text = rankLine(place, { textId: TEXT_RANK });
      },
    };
  }
}
