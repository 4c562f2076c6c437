import { GuildData } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuildHandleViewFrom, GuildInputType, GuildPermiss, RECRUIT_PAUSE_SECONDS } from '#enums/guild';
import type { GFactoinMember } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { askToDissolve, checkRights } from '../checks';

export interface GuildManageView extends Nodes<'guild/hall/GuildManageView'> {}

const TEXT_RECRUIT = 5000068;

const TICK_MS = 250;

/** The hall's page of the officers' tools. */
export class GuildManageView extends AView {
  private members: readonly GFactoinMember[] | null = null;

  protected override onCreate(): void {
    this.btn_recruit.on('click', this, this.onRecruit);
    this.btn_notice.on('click', this, () => {
      if (checkRights(GuildPermiss.Notice)) GuildData.sendOpenInputTipNotify(GuildInputType.Notice);
    });
    this.btn_settings.on('click', this, () => {
      if (checkRights(GuildPermiss.FixName, GuildPermiss.JoinLevel)) R.notifyView(EEvent.GuildSettingViewOpen);
    });
    this.btn_dissolve.on('click', this, askToDissolve);
  }

  override onRefresh(afterPopup?: unknown): void {
    this.showRecruitPause();
    if (!afterPopup) GuildModel.ReqFactionMemberList();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveMemberList]: members => this.showMembers(members),
      [EEvent.UpdateHomePage]: () => this.showMembers(this.members),
      // An unrequested hall reply contains new posts, or an impeachment that began or ended.
      [EEvent.ReceiveGuildHall]: () => this.showMembers(GuildData.getGuildDetail()?.member ?? this.members),
    };
  }

  private showMembers(members: readonly GFactoinMember[] | null): void {
    this.members = members;
    if (members) this.list.update(GuildData.getMemberList(GuildHandleViewFrom.Manage, members));
  }

  private onRecruit(): void {
    const now = TimeUtils.getServerTime();
    if (!checkRights(GuildPermiss.Recruit) || now < GuildData.recruitCoolTime) return;
    GuildModel.ReqFRecruit();
    GuildData.recruitCoolTime = now + RECRUIT_PAUSE_SECONDS;
    this.showRecruitPause();
  }

  private showRecruitPause(): void {
    const { btn_recruit } = this;
    const left = GuildData.recruitCoolTime - TimeUtils.getServerTime();
    const isPaused = left > 0;
    btn_recruit.text = L.getLan(TEXT_RECRUIT) + (isPaused ? `(${left})` : '');
    btn_recruit.currentState = isPaused ? 'gray_small' : 'yellow_small';
    btn_recruit.mouseEnabled = !isPaused;
    if (isPaused) timers.once(TICK_MS, this, this.showRecruitPause);
  }
}
