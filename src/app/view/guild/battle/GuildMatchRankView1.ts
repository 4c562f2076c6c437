import { GuildWarModel } from '#app/model/GuildWarModel';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import type { GroupCell } from './GuildMatchRankItem1';
import { LeaguePage } from './LeaguePage';

export interface GuildMatchRankView1 extends Nodes<'guild/battle/GuildMatchRankView1'> {}

type Groups = Reply<ProtoDef.onFBattleAllGroupReq_128056>;

/** The groups of one league. */
export class GuildMatchRankView1 extends LeaguePage<Groups> {
  protected request(league: number): void {
    GuildWarModel.FBattleAllGroupReq_128056(league);
  }

  protected override reactions(): Reactions {
    return { [EEvent.GuildCtrl_128056]: groups => this.receive(groups.grade, groups) };
  }

  protected draw(reply?: Groups): void {
    this.list.visible = reply !== undefined;
    if (!reply) return;
    this.list.array = reply.groups.map(
      (group): GroupCell => ({ fBattleGroup: group, isMyGoup: group.groupNum === reply.groupNum }),
    );
  }
}
