import type { HeadComp } from '#app/components/extend/HeadComp';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { ItemBox } from '#core/component/ItemBox';
import { HeadClickType } from '#enums/common';
import type { CrossArenaChallengeLog } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { showOutcome } from '../arena/showOutcome';
import { showTeams, TeamsKind } from './showAthlete';

export interface JJCCrossMeleeRevengeListItemView extends Nodes<'jjc/cross/JJCCrossMeleeRevengeListItem'> {}

/** One melee fight: the attacker at the left, the defender at the right. */
export class JJCCrossMeleeRevengeListItemView extends ItemBox<CrossArenaChallengeLog> {
  private get sides() {
    const left = { head: this.head_left, name: this.lbl_left };
    const right = { head: this.head_right, name: this.lbl_right };
    return RoleData.checkIsMy(this.item.attackId) ? { own: left, other: right } : { own: right, other: left };
  }

  protected override onCreate(): void {
    for (const head of [this.head_left, this.head_right]) {
      head.cusClick = HeadClickType.NONE;
      head.on('click', this, this.onHead, [head]);
    }
    this.btn_replay.on('click', this, this.onReplay);
  }

  protected override dataChanged(): void {
    const { athlete } = this.item;
    const { own, other } = this.sides;
    own.head.setHead(RoleSetData.getHead(), RoleData.level);
    own.name.text = RoleData.nick;
    other.head.setHead(athlete.head, athlete.level);
    other.name.text = athlete.name;
    showOutcome(this, this.item);
  }

  private onHead(head: HeadComp): void {
    if (head === this.sides.other.head) showTeams({ info: this.item.athlete, type: TeamsKind.Player });
  }

  private onReplay(): void {
    if (VideoStudioData.checkCanPlay()) JJCCrossModel.CrossArenaPreMatchReportReq_261020(this.item.reportId);
  }
}
