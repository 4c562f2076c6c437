import { MsgTips } from '#app/components/pop/MsgTips';
import { PassState } from '#app/data/HangUpData';
import { HangUpModel } from '#app/model/HangUpModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Node } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import type { Cfg } from '#formats/records';
import { chapterOf, isLord, levelOf } from '#formats/stage';
import type { Nodes } from '#generated/nodes';

export interface HangUpRewardItem extends Nodes<'a__hangUp/HangUpRewardItem'> {}

/** A stage whose passing pays, and how far the player has come. */
export interface Milestone extends Cfg<'CustomrRewardCfg'> {
  passCp: number;
  passLv: number;
  state: PassState;
}

const TEXT_STAGE = 1898001;
const TEXT_CHAPTER = 1898006;
const TEXT_PROGRESS = 1898007;
const TEXT_NOT_YET = 1898004;

/** The reward for one stage. */
export class HangUpRewardItem extends ItemBox<Milestone> {
  protected override onCreate(): void {
    this.btn_get.on('click', this, this.onClaim);
  }

  protected override dataChanged(): void {
    const { id, reward, passCp, passLv, state } = this.item;
    const chapter = chapterOf(id);
    const level = levelOf(id);
    this.lbl_title.text = isLord(id) ? L.getLanFM(TEXT_CHAPTER, chapter) : L.getLanFM(TEXT_STAGE, chapter, level);
    this.lbl_progress.text = `${L.getLanFM(TEXT_PROGRESS, passCp, passLv, chapter, level)}  `;
    for (const [i, icon] of [this.icon0, this.icon1].entries()) {
      icon.visible = reward[i] !== undefined;
      if (reward[i]) icon.setItemJSON(reward[i]);
    }
    this.btn_get.visible = state !== PassState.Claimed;
    this.btn_get.currentState = state === PassState.Ready ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.img_done.visible = state === PassState.Claimed;
  }

  private onClaim(): void {
    if (this.state === PassState.Ready) HangUpModel.ThresholdRewRecReq(this.item.id);
    else MsgTips.tipsError2Tag(TEXT_NOT_YET);
  }

  // --- The guide ---------------------------------------------------------------------------

  get state(): PassState | undefined {
    return this.itemData?.state;
  }
  get getBtnNode(): Node {
    return this.btn_get;
  }
}
