import { RoleData } from '#app/data/RoleData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AUtils } from '#app/utils/AUtils';
import { LEADER_CARD } from '#app/view/friend/FriendRoleInfoView';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { subjects } from '#engine';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { MemberInfo } from '#formats/messages/teamDungeon';
import type { Nodes } from '#generated/nodes';

export interface TeamPlayer extends Nodes<'teamCopy/TeamPlayer'> {}

const OWN_NAME = '#D86601';
const OTHER_NAME = '#614725';

const picture = (name: string): string => PathMgr.getRes(`teamCopy/${name}.png`);

/** One of the team's three places: a member, or a button that calls for one. */
export class TeamPlayer extends AComponent {
  private member: MemberInfo | null = null;

  protected override onCreate(): void {
    this.box_empty.on('click', this, () => R.notifyView(EEvent.team_playerView, TeamCopyData.copyId));
    this.btn_kick.on('click', this, () => TeamCopyModel.kickOut(this.member!.rid));
    this.com_head.on('click', this, this.onHead);
  }

  setInfo(member: MemberInfo): void {
    const { rid, nick, head, headFrame = 0, level, power, isLeader, isHire, isReady } = member;
    this.member = member;
    subjects.set(this, rid);
    this.box_empty.visible = false;
    this.box_member.visible = true;
    this.com_head.setHead(head);
    this.com_head.setHeadFrameId(headFrame);
    this.lbl_level.text = `Lv.${level ?? 0}`;
    this.lbl_power.text = AUtils.numberFormat(power);
    this.lbl_name.text = nick;
    this.lbl_name.color = RoleData.checkIsMy(rid) ? OWN_NAME : OTHER_NAME;
    this.img_mark.visible = isLeader || Boolean(isHire);
    this.img_mark.src = picture(isLeader ? 'mark_leader' : 'mark_hire');
    this.img_ready.src = picture(isReady ? 'ready' : 'not_ready');
    this.btn_kick.visible = !isLeader && TeamCopyData.isLeader;
  }

  clearInfo(): void {
    this.member = null;
    this.box_empty.visible = true;
    this.box_member.visible = false;
  }

  private onHead(): void {
    const { rid, head, level = 0, nick: name, headFrame, isHire, power } = this.member!;
    if (RoleData.checkIsMy(rid)) return;
    const type = TeamCopyData.isLeader ? LEADER_CARD : HeadClickType.JJC;
    R.notifyView(EEvent.Friend_RoleInfo, { roleInfo: { rid, head, level, name, headFrame, isHire }, type, power });
  }
}
