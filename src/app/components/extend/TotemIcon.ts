import { TotemData } from '#app/data/TotemData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface TotemIcon extends Nodes<'totem/TotemIcon'> {}

/** A totem as somebody has it: its talents by their place. */
export interface TotemRecord {
  id: number;
  activeLv: number;
  passives: readonly { order: number; level: number }[];
}

/** A totem's icon; grey while it is not activated. */
export class TotemIcon extends AComponent {
  clickType = EItemCilckType.None;
  private totem: TotemRecord | null = null;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  setData(totem: TotemRecord): void {
    this.totem = totem;
    const { img_frame, img_icon, lbl_lv } = this;
    const quality = TotemData.getQuality(totem.activeLv);
    img_frame.src = PathMgr.getItemFrame(`item_frame_${quality || 'gray'}`);
    img_icon.src = PathMgr.getTotemIcon(TotemData.getPic(totem.id, true));
    img_icon.gray = !totem.activeLv;
    lbl_lv.text = totem.activeLv || '';
  }

  private onTap(): void {
    if (this.totem && this.clickType === EItemCilckType.Click) R.notifyView(EEvent.TotemInfoView, this.totem);
  }
}
