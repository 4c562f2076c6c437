import { ActLoginModel } from '#app/model/ActLoginModel';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import type { Label } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';

export interface LoginActivityView extends Nodes<'activity/loginActivity/LoginActivityView'> {}

const TEXT_DESCRIPTION = 6001002;
const INDENT = ' '.repeat(9);

/** One reward for a login. Neither the button nor the stamp shows before the server's answer. */
export class LoginActivityView extends ActivityBase<Cfg<'LoadRewardsCfg'>> {
  protected override onCreate(): void {
    this.m_imgBg.src = this.bgSkinPath;
    this.m_lblDesc.text = INDENT + L.getLan(TEXT_DESCRIPTION);
    this.btn_get.on('click', this, () => ActLoginModel.ReqRecSignInActiRew(this.activityId));
    this.dimWhileWaiting(this.btn_get, ProtoDef.RecSignInActiRewReq);
  }

  override onTabSelect(): void {
    this.m_ListReward.show(this.config?.reward ?? []);
    this.runTimer();
  }

  protected override getTimeLabel(): Label {
    return this.m_lblTime;
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.SignInActiData]: isReady => {
        this.btn_get.visible = Boolean(isReady);
        this.img_claimed.visible = !isReady;
        this.sendRedPointCheck();
      },
    };
  }
}
