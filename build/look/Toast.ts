import { MsgKind, UIMsg } from '#app/components/pop/UIMsg';

/** A toast that does not fade, for sample sheets. */
export class Toast extends UIMsg {
  constructor() {
    super(MsgKind.Debug, { lbl1_msg: '获得金币 <color=fbeb9f>12.34万</color>', lbl1_color: '#41E62E' });
    this.visible = true;
    this.setPivot(0, 0);
    this.moveTo(0, 0);
  }
}
