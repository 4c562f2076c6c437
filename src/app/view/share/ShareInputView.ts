import { RoleData } from '#app/data/RoleData';
import { ShareData } from '#app/data/ShareData';
import { ShareModel } from '#app/model/ShareModel';
import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface ShareInputView extends Nodes<'share/ShareInputView'> {}

const TEXT_INVITES_YOU = 1210041;
const TEXT_TITLE = 1210042;

/** Confirms the binding to the inviter of the launch link. */
export class ShareInputView extends AView {
  protected override onCreate(): void {
    const code = ShareData.getShareCodeByLink();
    const inviter = `[S${GameConst.ivtSid}]${TextUtils.fromPlayer(GameConst.ivtNick)}`;
    this.com_title.setTextCon(L.getLan(TEXT_TITLE), 25, '#362d22');
    this.lbl_code.text = code;
    this.lbl_inviter.text = L.getLanFM(TEXT_INVITES_YOU, inviter);
    this.btn_sure.on('click', this, () => ShareModel.ReqBinDingInvite(code));
    this.whenDone(ProtoDef.BinDingInviteReq, () => RoleData.inviteCode && this.close());
  }
}
