import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { ShareData } from '#app/data/ShareData';
import { ShareModel } from '#app/model/ShareModel';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface ShareInputCodeComp extends Nodes<'share/ShareInputCodeComp'> {}

const TEXT_OVER_BIND_LEVEL = 1210057;

/** Right after a binding only the role record contains the code. */
const boundCode = (): string => ShareData.getShareData()?.inviteCode || RoleData.inviteCode;
/** Some servers name the inviter without the code. */
const isBound = (): boolean => ShareData.getHaveInvate() || boundCode() !== '';

/** Takes an inviter's code, until one is bound or the player is past the level cap. */
export class ShareInputCodeComp extends AComponent {
  protected override onCreate(): void {
    this.btn_bind.on('click', this, this.onBind);
    this.btn_link.on('click', this, () => R.notifyView(EEvent.Share_UseCodeOpen));
  }

  show(): void {
    const { input_code, btn_bind, btn_link, lbl_bound, lbl_tip } = this;
    const code = boundCode();
    const hasInviter = isBound();
    const canBind = !hasInviter && !ShareData.overBindLevel;
    if (code) input_code.text = code;
    lbl_bound.visible = hasInviter;
    lbl_tip.visible = !hasInviter && ShareData.overBindLevel;
    input_code.mouseEnabled = btn_bind.visible = canBind;
    btn_link.visible = canBind && ShareData.getShareCodeByLink() !== '';
  }

  private onBind(): void {
    const code = this.input_code.text.replace(/\s/g, '');
    if (ShareData.overBindLevel) MsgTips.tipsError2Tag(TEXT_OVER_BIND_LEVEL);
    else if (isBound()) MsgTips.tipsError('已有邀请码');
    else if (code) ShareModel.ReqBinDingInvite(code);
    else MsgTips.tipsError('请输入正确的邀请码');
  }
}
