import { GuildData } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { GuildHandleViewFrom, GuildPosition, GuildRedPointType } from '#enums/guild';
import type { GFactoinMember } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { ask, askToDissolve, TEXT_CONFIRM_DISSOLVE } from '../checks';

export interface GuildHomepageView extends Nodes<'guild/hall/GuildHomepageView'> {}

const TEXT_CONFIRM_LEAVE = 5000019;
const TEXT_NAME = 5000062;
const TEXT_COUNT = 5000064;
const TEXT_LEAVE = 5000067;
const TEXT_DISSOLVE = 5000072;

const isPresident = (): boolean => GuildData.getPosition() === GuildPosition.President;

/** The hall's first page: flag, name, notice and members. */
export class GuildHomepageView extends AView {
  private members: readonly GFactoinMember[] = [];

  protected override reactions(): Reactions {
    return {
      // Unrequested, it contains new posts.
      [EEvent.ReceiveGuildHall]: () => {
        this.showHeader();
        this.showMembers(GuildData.getGuildDetail()?.member ?? this.members);
      },
      [EEvent.UpdateGuildInfo]: () => this.showHeader(),
      [EEvent.UpdateGuildName]: () => this.showHeader(),
      [EEvent.UpdateMemberList]: () => GuildModel.ReqFactionMemberList(),
      [EEvent.ReceiveMemberList]: members => this.showMembers(members),
      [EEvent.UpdateGuildRedPoint]: () => this.showRedPoint(),
    };
  }

  protected override onCreate(): void {
    this.btn_applications.on('click', this, () => R.notifyView(EEvent.GuildApplyListOpen));
    this.btn_leave.on('click', this, this.onLeave);
    this.showHeader();
    GuildModel.ReqFactionHall();
  }

  override onRefresh(afterPopup?: unknown): void {
    this.showRedPoint();
    if (!afterPopup) GuildModel.ReqFactionMemberList();
  }

  private get isAlone(): boolean {
    return isPresident() && this.members.length === 1;
  }

  private showHeader(): void {
    const detail = GuildData.getGuildDetail();
    if (!detail?.faction) return;
    this.flag.setFlog(detail.faction.flagId);
    this.lbl_name.text = L.getLanFM(TEXT_NAME, detail.faction.factionName);
    this.lbl_level.text = `${detail.level}级`;
    this.lbl_notice.text = detail.notice;
    this.showFooter();
  }

  private showMembers(members: readonly GFactoinMember[]): void {
    this.members = members;
    this.list.update(GuildData.getMemberList(GuildHandleViewFrom.HomePage, members));
    this.showFooter();
  }

  private showFooter(): void {
    const { length } = this.members;
    this.lbl_count.text = length ? L.getLanFM(TEXT_COUNT, length, GuildData.getCurGuildLvCfg()?.num ?? 0) : '';
    this.btn_leave.lan = this.isAlone ? TEXT_DISSOLVE : TEXT_LEAVE;
  }

  private showRedPoint(): void {
    this.img_red.visible = GuildData.getRedPointByType(GuildRedPointType.APPLY_JOIN_GUILD);
  }

  private onLeave(): void {
    if (this.isAlone) {
      askToDissolve();
      return;
    }
    const wasPresident = isPresident();
    // The same request dissolves the guild if a president sends it.
    const leave = () => (isPresident() === wasPresident ? GuildModel.ReqQuitFaction() : this.onLeave());
    ask(L.getLan(wasPresident ? TEXT_CONFIRM_DISSOLVE : TEXT_CONFIRM_LEAVE), leave);
  }
}
