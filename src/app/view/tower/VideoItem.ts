import { VideoStudioData } from '#app/data/VideoStudioData';
import { TowerModel } from '#app/model/TowerModel';
import { AComponent } from '#core/component/AComponent';
import type { MsgClearances } from '#formats/messages/tower';
import type { Nodes } from '#generated/nodes';

export interface VideoItem extends Nodes<'tower/VideoItem'> {}

/** One replay of a floor, or an empty place. */
export class VideoItem extends AComponent {
  private floor = 0;
  private rid = 0;

  protected override onCreate(): void {
    this.btn_video.on('click', this, this.onPlay);
  }

  show(floor: number, clear?: MsgClearances): void {
    this.box_player.visible = clear !== undefined;
    this.lbl_empty.visible = !clear;
    if (!clear) return;
    this.floor = floor;
    this.rid = clear.rid;
    this.headIcon.setHead(clear.head, clear.level, clear.name, clear.rid);
    this.headIcon.setLvShow(false);
    this.m_pNick.text = clear.name;
  }

  private onPlay(): void {
    if (VideoStudioData.checkCanPlay()) TowerModel.towerLogPlay(this.floor, this.rid);
  }
}
