import { entryOfRole } from '#app/components/ranking/RankingRow';
import { RoleData } from '#app/data/RoleData';
import { ActCountModel } from '#app/model/ActCountModel';
import type { MsgOperateRank } from '#formats/messages/activityGoals';
import type { Nodes } from '#generated/nodes';
import { RaceRankPopup } from './RaceRankPopup';

export interface ActRankView6230 extends Nodes<'activity/act6230/ActRankView6230'> {}

/** The ranking of a counting activity, with a podium. */
export class ActRankView6230 extends RaceRankPopup {
  protected override onCreate(): void {
    this.ranking.list.emptyText = '榜单上还没有玩家';
    this.onRefresh();
  }

  override onRefresh(): void {
    ActCountModel.getActRank6230(this.activityId);
  }

  protected showRanking(entries: MsgOperateRank[], own?: MsgOperateRank): void {
    const { rid, nick, level, head, headFrame } = RoleData;
    const me = { rid, name: nick, level, head, headFrame };
    this.ranking.show({
      entries: entries.map(({ roleBase, ranking, operateNum }) => entryOfRole(roleBase, ranking, operateNum)),
      own: entryOfRole(me, own?.ranking ?? 0, own?.operateNum ?? ''),
    });
    const podium = [
      [this.rank1, this.head1, this.lbl_name1],
      [this.rank2, this.head2, this.lbl_name2],
      [this.rank3, this.head3, this.lbl_name3],
    ] as const;
    for (const [i, [box, head, name]] of podium.entries()) {
      const role = entries[i]?.roleBase;
      box.visible = role !== undefined;
      if (!role) continue;
      head.setHead(role.head, role.level, role.name, role.rid);
      head.setHeadFrameId(role.headFrame);
      name.text = role.name;
    }
  }
}
