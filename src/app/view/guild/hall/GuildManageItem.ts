import { GuildData, type MemberRow } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import { numberFormat } from '#app/utils/numbers';
import { ItemBox } from '#core/component/ItemBox';
import { setting } from '#core/config/setting';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Pointer } from '#engine';
import { GuildPosition, GuildSetting } from '#enums/guild';
import { HOUR } from '#enums/time';
import type { GFactoinMember } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { openMemberCard, showMember } from '../rows';

export interface GuildManageItem extends Nodes<'guild/hall/GuildManageItem'> {}

function canBeImpeached({ post, lastOfflineTime }: GFactoinMember): boolean {
  if (post !== GuildPosition.President || !lastOfflineTime) return false;
  return TimeUtils.getServerTime() - lastOfflineTime >= setting(GuildSetting.AbsenceHours) * HOUR;
}

/** A member on the management page. The row of an absent president offers the impeachment. */
export class GuildManageItem extends ItemBox<MemberRow> {
  protected override onCreate(): void {
    this.on('click', this, () => openMemberCard(this.item));
    this.btn_impeach.on('click', this, (pointer: Pointer) => {
      pointer.stopPropagation();
      GuildModel.ReqFAccuse();
    });
  }

  protected override dataChanged(): void {
    const { member } = this.item;
    showMember(this, member);
    this.lbl_donated.text = `总捐献值:${numberFormat(member.donateSum)}`;
    this.showImpeachment(canBeImpeached(member));
  }

  private showImpeachment(isOffered: boolean): void {
    const { btn_impeach, lbl_time } = this;
    const end = GuildData.getAccuseTime();
    btn_impeach.visible = isOffered && !end;
    lbl_time.visible = isOffered && end > TimeUtils.getServerTime();
    lbl_time.stop();
    if (!lbl_time.visible) return;
    const onEnd = () => {
      lbl_time.visible = false;
    };
    lbl_time.start(end, { format: left => `弹劾中 ${TimeUtils.format2(left, true)}`, onEnd });
  }
}
