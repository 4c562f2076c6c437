import { showHead } from '#app/components/extend/playerRow';
import { ChatData } from '#app/data/ChatData';
import { FriendModel } from '#app/model/FriendModel';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { ChatTemplateUtils } from '#app/utils/ChatTemplateUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { LuckySummon } from '#enums/friends';
import { JumpType } from '#enums/JumpType';
import type { OuQiData } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface FriendLuckyItem extends Nodes<'friend/FriendLuckyItem'> {}

const TEXT_LINE = 1820090;
const LINK_PAUSE_MS = 500;
const SUMMON_NAMES: Partial<Record<number, string>> = {
  [LuckySummon.Normal]: '普通召唤',
  [LuckySummon.Senior]: '高级召唤',
  [LuckySummon.Heart]: '爱心召唤',
  [LuckySummon.Void]: '虚空召唤',
};

const isExpired = ({ endTime }: OuQiData): boolean => endTime <= TimeUtils.getServerTime();

/** As a segment, a player's name is neither markup nor a placeholder. */
const textSegment = (text: string): string => `${JumpType.Str}_${text.replaceAll('_', '＿')}`;

/** An entry of the good news. */
export class FriendLuckyItem extends ItemBox<OuQiData> {
  protected override onCreate(): void {
    this.btn_gift.on('click', this, this.onGift);
    this.lbl_line.linkHandler = link => {
      if (ChatData.admitLinkTap(LINK_PAUSE_MS)) ChatJumpUtils.doJump(link);
    };
  }

  protected override dataChanged(): void {
    const { roleBase, type, content, state, rew } = this.item;
    const segments = [textSegment(roleBase.name), textSegment(SUMMON_NAMES[type] ?? ''), ...content.slice(0, 1)];
    showHead(this.com_head, roleBase);
    this.lbl_line.text = ChatTemplateUtils.fill(L.getLan(TEXT_LINE), segments, { senderId: roleBase.rid });
    this.com_share.visible = state;
    if (state) {
      const [attr, id, num] = rew.split('_').slice(2).map(Number);
      this.com_share.setItem(attr, id, num);
      this.showGift('opened', false);
    } else this.showGift(isExpired(this.item) ? 'expired' : 'closed', true);
  }

  private showGift(look: 'closed' | 'opened' | 'expired', takesTaps: boolean): void {
    this.btn_gift.src = PathMgr.getRes(`friend/gift_${look}.png`);
    this.btn_gift.mouseEnabled = takesTaps;
  }

  private onGift(): void {
    if (isExpired(this.item)) this.showGift('expired', false);
    else FriendModel.getOuQiRew(this.item.id);
  }
}
