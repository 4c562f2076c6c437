import { headPicture } from '#app/components/icon/heads';
import { ItemData } from '#app/data/ItemData';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { Owned, type SpHeadEntry, spHeadEntries } from './headEntries';

export interface SpHeadDetailView extends Nodes<'roleSet/SpHeadDetailView'> {}

const TEXT_DAYS_OF_USE = 1897005;
const TEXT_UNTIL_EXPIRY = 1897007;

/** A limited head's details: its remaining time, and where to get it. */
export class SpHeadDetailView extends AView<{ newData: SpHeadEntry }> {
  override $viewName = 'SpHeadDetailView';

  /** The state that the window shows. */
  private head!: SpHeadEntry;

  protected override onCreate(): void {
    const { headId, value, des, quality } = this.data.newData;
    this.img_frame.src = PathMgr.getItemFrame(`item_frame_${quality}`);
    this.img_head.src = headPicture(headId);
    this.lbl_name.text = L.getLan(value.langid);
    this.lbl_name.color = ItemData.getColorByQua(quality, true);
    this.lbl_days.text = L.getLanFM(TEXT_DAYS_OF_USE, value.day);
    this.lbl_way.text = L.getLan(des);
    this.btn_change.currentState = ButtonState.YellowSmall;
    this.btn_change.on('click', this, this.onChange);
    this.dimWhileWaiting(this.btn_change, ProtoDef.ActivationLimitHeadResp);
    this.closeWhenDone(ProtoDef.ActivationLimitHeadResp, ProtoDef.ModifyHeadResp);
    this.makePath(C.PropCfg[value.id]?.getPath ?? '');
    ATools.loop(1000, this, this.showState);
  }

  private onChange(): void {
    if (this.head.state === Owned.Active) {
      R.notifyView(EEvent.RoleChangeSpHead);
      return;
    }
    RoleSetModel.ActivationLimitHeadReq(this.head.headId);
  }

  /** Its time may run out while the window is open. */
  private showState(): void {
    this.head = spHeadEntries().find(({ headId }) => headId === this.data.newData.headId)!;
    const { endTime, num, state, isUsing } = this.head;
    this.btn_change.text = L.getLan(state === Owned.Active ? 1897004 : 1897003);
    this.btn_change.visible = state === Owned.Held || (state === Owned.Active && !isUsing);
    const left = endTime - TimeUtils.getServerTime();
    if (left > 0) this.lbl_time.text = TimeUtils.format2(left, true) + L.getLan(TEXT_UNTIL_EXPIRY);
    else this.lbl_time.text = L.getLan(num ? 1897024 : 1897011);
  }

  // --- Where there is one ------------------------------------------------------------------

  private makePath(path: string): void {
    const hasPath = path !== '' && path !== '0';
    this.btn_path.visible = hasPath;
    if (!hasPath) return;
    this.com_path.setPathData(path, this);
    this.btn_path.on('click', this, this.onPath);
  }

  private onPath(): void {
    const { com_path, box_main, btn_path } = this;
    com_path.visible = !com_path.visible;
    btn_path.src = PathMgr.getComUiPath(com_path.visible ? 'com_path2' : 'com_path');
    this.height = com_path.visible ? com_path.y + com_path.height : box_main.height;
    ViewMgr.resize(this);
  }
}
