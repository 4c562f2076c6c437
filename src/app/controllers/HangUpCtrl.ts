import { HangUpData } from '#app/data/HangUpData';
import { FormationModel } from '#app/model/FormationModel';
import type { HangUpDrop } from '#app/view/hangUp/HangUpDrop';
import type { HangUpLook } from '#app/view/hangUp/HangUpLook';
import type { HangUpSureView } from '#app/view/hangUp/HangUpSureView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { MainBtnType } from '#enums/MainEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { isMapEnd } from '#formats/stage';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HangUpSureView]: ViewData<HangUpSureView>;
    [EEvent.HangUpDrop]: ViewData<HangUpDrop>;
    [EEvent.HangUpLook]: ViewData<HangUpLook>;
    [EEvent.HangUpMap]: Purpose;
  }
}

/** Why the map opens: to look at a chapter, or to send the heroes there too. */
interface Purpose {
  hangUp: boolean;
  index?: number;
}

/** Opens what belongs to the campaign. */
export class HangUpCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.HangUpView]: showCampaign,
    [EEvent.HangUpSureView]: this.offersFight(SkinEnum.HangUpSureView, ProtoDef.onHangUpFight),
    [EEvent.HangUpLook]: this.opens(SkinEnum.HangUpLook, PopEnum.Tips),
    [EEvent.HangUpRankView]: this.opens(SkinEnum.HangUpRankView, PopEnum.Tips),
    [EEvent.HangUpReward]: this.opens(SkinEnum.HangUpReward, PopEnum.Tips),
    [EEvent.HangUpDrop]: this.opens(SkinEnum.HangUpDrop, PopEnum.Tips),
    [EEvent.AchievementView]: this.opens(SkinEnum.AchievementMain, PopEnum.Tips),
    [EEvent.HaloView]: this.opens(SkinEnum.HaloView, PopEnum.Full),
    [EEvent.HangUpMap]: purpose => this.openMap(purpose),
    [EEvent.CheckHangUpReward]: showFullStorePrompt,
    [EEvent.HangUpFormation]: () => FormationModel.getFormation(FormationType.THRESHOLD_ATK),
  };

  /** After the last stage of a map, shows the next map. */
  private openMap(purpose: Purpose): void {
    const tabs = HangUpData.getTabList();
    const { id, map } = HangUpData.curMainLine;
    const wanted = purpose.hangUp && isMapEnd(id) ? map : map - 1;
    this.popTabView('HangUpMap', tabs, purpose, Math.min(wanted, tabs.length - 1));
  }
}

/** The first-charge offer has priority. */
function showFullStorePrompt(): void {
  const { isLimitByFirstCharge, hangupTime, maxHangUpTime, isPopHangUp } = HangUpData;
  if (isLimitByFirstCharge || isPopHangUp || hangupTime <= maxHangUpTime) return;
  HangUpData.isPopHangUp = true;
  HangUpData.goHangUpPop();
}

function showCampaign(): void {
  ViewMgr.close();
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Battle });
}
