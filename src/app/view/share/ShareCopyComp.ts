import { ShareData } from '#app/data/ShareData';
import { ShareModel } from '#app/model/ShareModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ShareUtils } from '#app/utils/ShareUtils';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { AComponent } from '#core/component/AComponent';
import { setting } from '#core/config/setting';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { ShareDotType, ShareSetting } from '#enums/ShareEnums';
import type { Nodes } from '#generated/nodes';

export interface ShareCopyComp extends Nodes<'share/ShareCopyComp'> {}

/** The player's own code, with the buttons that copy and share it. */
export class ShareCopyComp extends AComponent {
  protected override onCreate(): void {
    this.btn_copy.setImgIcon('buttonIcon_copy');
    this.btn_share.setImgIcon('buttonIcon_share');
    this.btn_share.visible = FuncUtils.FuncOpen(EFuncType.InvateBtn);
    this.btn_copy.on('click', this, copy);
    this.btn_share.on('click', this, share);
  }

  showCode(): void {
    this.lbl_code.text = ShareData.getShareCode();
  }

  /** On a page, an invisible button over the copy button does the copying. */
  showPageButton(): void {
    const { btn_copy } = this;
    const { x, y } = btn_copy.toStage(0, 0);
    ShareData.showHtmlBtn(x, y, btn_copy.width, btn_copy.height);
  }
}

function copy(): void {
  const code = ShareData.getShareCode();
  if (code) SDKUtils.copyText(code);
}

/** Before the server has told the code, the link would bind nobody. */
function share(): void {
  if (!ShareData.getShareData() || !GameConst.isShare() || !FuncUtils.FuncOpen(EFuncType.InvateBtn)) return;
  ShareData.setShareTime();
  const ext = ShareData.encodeShareCode(ShareData.getShareCode());
  ShareUtils.callShare(ShareDotType.other, null, onShared, EFuncType.InvateShare, ext);
}

/** A share that comes back at once was cancelled: hosts report success either way. */
function onShared(): void {
  const leastMs = setting(ShareSetting.LeastShareMs);
  if (GameConst.DEBUG || TimeUtils.getServerTimeMill() - ShareData.shareTime >= leastMs) ShareModel.ReqShare();
}
