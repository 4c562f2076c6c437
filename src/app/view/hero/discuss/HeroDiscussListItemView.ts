import { RoleData } from '#app/data/RoleData';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { DisscussionInfo } from '#formats/messages/album';
import type { Nodes } from '#generated/nodes';

export interface HeroDiscussListItemView extends Nodes<'hero/HeroDiscussListItem'> {}

export interface CommentEntry {
  info: DisscussionInfo;
  /** The board's key. */
  heroId: number;
  /** Plays the "+1" once. */
  isAddLike: boolean;
}

const PLUS_ONE = { y: 60, rise: 50, ms: 500 };

export class HeroDiscussListItemView extends ItemBox<CommentEntry> {
  protected override onCreate(): void {
    this.btn_like.on('click', this, this.onLike);
    this.btn_report.on('click', this, this.onReport);
  }

  protected override dataChanged(): void {
    const entry = this.item;
    const { head, level, name, rid, commont, timestamp, like, islike, accusation } = entry.info;
    this.com_head.setHead(head, level, name, rid);
    this.lbl_name.text = name;
    this.lbl_text.text = commont;
    this.lbl_time.text = `[${TimeUtils.dateFormat('yyyy-MM-dd hh:mm', timestamp)}]`;
    this.img_heart.src = PathMgr.getComUiPath(islike ? 'com_heart' : 'com_heart_empty');
    this.lbl_like.text = like;
    this.lbl_like.color = islike ? '#ffffff' : '#d6c0c0';
    this.btn_report.visible = !accusation && !RoleData.checkIsMy(rid);
    if (entry.isAddLike) this.showPlusOne();
    entry.isAddLike = false;
  }

  private showPlusOne(): void {
    const label = Object.assign(this.lbl_plus, { y: PLUS_ONE.y, visible: true });
    const done = () => {
      label.visible = false;
    };
    tweens.to(label, { y: PLUS_ONE.y - PLUS_ONE.rise }, PLUS_ONE.ms, { done });
  }

  private onLike(): void {
    const { info, heroId } = this.item;
    if (!info.islike && FuncUtils.FuncOpen(EFuncType.HeroDiscussLike, true))
      HeroModel.DisscussionLikeDisscussionReq_263001(heroId, info.id);
  }

  private onReport(): void {
    const { info, heroId } = this.item;
    if (FuncUtils.FuncOpen(EFuncType.HeroDiscussAcc, true))
      R.notifyView(EEvent.HeroDiscussAccusationView, { id: info.id, heroId, commont: info.commont });
  }
}
