import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { ThresholdFriend } from '#formats/messages/campaign';
import type { Nodes } from '#generated/nodes';

export interface HangUpLookFriend extends Nodes<'a__hangUp/HangUpLookFriend'> {}

const FRIEND = 1;

/** A friend or guild member who stands on a stage. */
export class HangUpLookFriend extends ItemBox<ThresholdFriend> {
  protected override dataChanged(): void {
    const { head, headFrame, level, name, rid, relationship } = this.item;
    this.lbl_name.text = name;
    this.com_head.setHead(head, level, name, rid);
    this.com_head.setHeadFrameId(headFrame);
    this.img_relation.src = PathMgr.getRes(`a__hangUp/${relationship === FRIEND ? 'friendIcon' : 'guil'}.png`);
  }
}
