import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { ShareData } from '#app/data/ShareData';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { AUtils } from '#app/utils/AUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { Skeleton } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';
import { randomName } from './randomName';

export interface NameRoleView extends Nodes<'tips/NameRoleView'> {}

const TEXT_NAME_LENGTH = 1880031;
const TEXT_ENTER_INVITATION = 1210026;

/** The naming window of a new player. It closes only when the server accepts the name. */
export class NameRoleView extends AView {
  override $viewName = 'NameRoleView';
  override closesBeside = false;
  /** The name in the pending request. */
  private asked = '';

  protected override reactions(): Reactions {
    return {
      [EEvent.Role_101015]: ({ rid, nick }) => {
        if (rid === RoleData.rid && nick === this.asked) RoleSetModel.RoleRenameResp({ nick });
      },
      [EEvent.RoleRenameSucc]: () => this.close(),
    };
  }

  protected override onCreate(): void {
    this.nameInput.prompt = L.getLan(TEXT_NAME_LENGTH);
    this.nameInput.text = randomName();
    this.showInvitation();
    const figure = this.spr_bg.addChild(new Skeleton(PathMgr.getDragonbone('GuideMZ')));
    figure.setScale(1.3);
    figure.play('idle1', true);
    this.randomBox.on('click', this, this.onRandom);
    this.sureBtn.on('click', this, this.onSure);
    this.dimWhileWaiting(this.sureBtn, ProtoDef.RoleRenameResp);
    ServiceBuilder.registerProxy(ProtoDef.onTryLine, this.onReconnect, this);
  }

  /** It is small enough for every stage, and needs no room for the menu's bars. */
  override onResizeAfter(): void {
    this.setScale(1);
    AUtils.setScreenFullSize(this);
  }

  /** Shows the inviter's code, if the player came by a link. */
  private showInvitation(): void {
    const code = ShareData.getShareCodeByLink();
    const isInvited = code !== '' && GameConst.isShare() && !RoleData.inviteCode;
    this.shareCodeInput.prompt = code || L.getLan(TEXT_ENTER_INVITATION);
    this.shareCodeInput.text = isInvited ? code : '';
    this.shareCodeInput.locked = isInvited;
    this.box_inv.visible = isInvited;
  }

  private onRandom(): void {
    SoundUtils.play(SoundIds.Sound_1008);
    this.nameInput.text = randomName();
  }

  private onSure(): void {
    const name = this.nameInput.text;
    if (!RoleSetData.checkName(name)) return;
    this.asked = name;
    RoleSetModel.RoleRenameReq(name, this.shareCodeInput.text, GameConst.ivtNick, GameConst.ivtSid);
  }

  /** The answer may be lost, and the name taken nevertheless. */
  private onReconnect(): void {
    if (this.asked) RoleSetModel.OtherPlayerInfoReq_101015(RoleData.rid);
  }
}
