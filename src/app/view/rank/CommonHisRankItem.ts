import { MsgTips } from '#app/components/pop/MsgTips';
import { claimState } from '#app/components/rewards/ClaimButton';
import { RankData } from '#app/data/RankData';
import { RankModel } from '#app/model/RankModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RankFuncType } from '#enums/rank';
import type { Cfg } from '#formats/records';
import { chapterOf } from '#formats/stage';
import type { Nodes } from '#generated/nodes';

export interface CommonHisRankItem extends Nodes<'rank/HistoryRankItem'> {}

const TEXT_CLAIM = 1002009;
const TEXT_UNREACHED = 1002011;
const TEXT_NOBODY_YET = 1002018;

/** A milestone with its first achiever and its reward. */
export class CommonHisRankItem extends ItemBox<Cfg<'ListRewardCfg'>> {
  protected override onCreate(): void {
    this.btn_claim.on('claim', this, () => RankModel.getRankRew(this.item.type, this.item.value));
    this.img_search.on('click', this, this.onSearch);
  }

  protected override dataChanged(): void {
    const { type, value, des, reward } = this.item;
    const record = RankData.getRecord(type, value);
    const role = record?.role;
    const isClaimed = Boolean(record?.status);
    this.lbl_title.text = L.getLanFM(des, type === RankFuncType.ThresHold ? chapterOf(value) : value);
    this.lbl_name.text = role?.name ?? '无';
    this.img_nobody.visible = !role;
    this.head.visible = Boolean(role);
    if (role) {
      this.head.setHead(role.head, role.level, role.name, role.rid);
      this.head.setHeadFrameId(role.headFrame);
    }
    this.rewards.show(reward, isClaimed);
    this.img_claimed.visible = isClaimed;
    this.btn_claim.state = claimState(record !== undefined, isClaimed);
    this.btn_claim.button.lan = record ? TEXT_CLAIM : TEXT_UNREACHED;
  }

  private onSearch(): void {
    const { type, value } = this.item;
    if (RankData.getRecord(type, value)) R.notifyView(EEvent.openRankRoleView, { type, subtype: value });
    else MsgTips.tipsError2Tag(TEXT_NOBODY_YET);
  }
}
