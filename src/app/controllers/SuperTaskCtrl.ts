import { TabInfo } from '#app/components/base/TabInfo';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import type { ShengqiTaskGuardView } from '#app/view/shengqiTask/ShengqiTaskGuardView';
import type { ShengqiTaskSelectView } from '#app/view/shengqiTask/ShengqiTaskSelectView';
import type { SuperTaskGuardView } from '#app/view/superTask/SuperTaskGuardView';
import type { SuperTeamSweepView } from '#app/view/superTask/SuperTeamSweepView';
import { Ctrl } from '#core/Ctrl';
import { L } from '#core/config/L';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Week } from '#enums/trials';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShengqiTaskOpenSetView]: { index: Week } | undefined;
    [EEvent.SuperSelect]: { type: EFuncType };
    [EEvent.SuperGuard]: ViewData<SuperTaskGuardView>;
    [EEvent.SuperTeamSweep]: ViewData<SuperTeamSweepView>;
    [EEvent.SuperRankInfo]: number;
    [EEvent.ShengqiTaskView]: object | undefined;
    [EEvent.ShengqiTaskSelectView]: ViewData<ShengqiTaskSelectView>;
    [EEvent.ShengqiTaskGuardView]: ViewData<ShengqiTaskGuardView>;
    [EEvent.ShengqiTaskRankView]: { tabIndex?: number } | undefined;
  }
}

type Page = readonly [skin: SkinEnum, title: number];

const RANK_PAGES: readonly Page[] = [
  [SkinEnum.ShengqiTaskRankView, 2201010],
  [SkinEnum.ShengqiTaskRewardView, 2201031],
];
/** In the order of `Week`. */
const SCHEDULE_PAGES: readonly Page[] = [
  [SkinEnum.ShengqiTaskOpenShowView, 2201013],
  [SkinEnum.ShengqiTaskOpenShowView, 2201014],
];

const CARD_SCREENS: Partial<Record<EFuncType, SkinEnum>> = {
  [EFuncType.jobTask]: SkinEnum.SuperTaskSelectView,
  [EFuncType.TeamTask]: SkinEnum.SuperTaskTeamView,
  [EFuncType.ShengqiTask]: SkinEnum.ShengqiTaskView,
};

/** Opens the trials hub, the super and camp trials and the relic challenge. */
export class SuperTaskCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.SuperMain]: this.opens(SkinEnum.SuperTaskView, PopEnum.Full),
    [EEvent.SuperTeam]: this.opens(SkinEnum.SuperTaskTeamView, PopEnum.Full),
    [EEvent.SuperTask]: this.opens(SkinEnum.SuperTaskSelectView, PopEnum.Full),
    [EEvent.SuperSelect]: card => this.openCard(card),
    [EEvent.SuperTeamSelect]: this.opens(SkinEnum.SuperTeamSelectView, PopEnum.Tips),
    [EEvent.SuperTeamSweep]: this.opens(SkinEnum.SuperTeamSweepView, PopEnum.Tips),
    [EEvent.SuperGuard]: this.offersFight(SkinEnum.SuperTaskGuardView, [
      ProtoDef.ChallSmeltResp,
      ProtoDef.ChallCampResp,
    ]),
    [EEvent.SuperRank]: this.opens(SkinEnum.SuperTaskRankView, PopEnum.Comm),
    [EEvent.SuperRankInfo]: SuperTaskModel.SmeltRankReq,
    [EEvent.SuperAcm]: this.opens(SkinEnum.SuperTaskAcmView, PopEnum.Comm),
    [EEvent.ShengqiTaskView]: body =>
      this.popView(SkinEnum.ShengqiTaskView, { ...body, setNotOpen: true }, PopEnum.Full),
    [EEvent.ShengqiTaskSelectView]: this.opens(SkinEnum.ShengqiTaskSelectView, PopEnum.Comm),
    [EEvent.ShengqiTaskGuardView]: this.offersFight(SkinEnum.ShengqiTaskGuardView, ProtoDef.onShengqiTaskFight),
    [EEvent.ShengqiTaskOpenSetView]: this.opens(SkinEnum.ShengqiTaskOpenSetView, PopEnum.Comm),
    [EEvent.ShengqiTaskOpenShowView]: () => this.openPages(EEvent.ShengqiTaskOpenShowView, SCHEDULE_PAGES),
    [EEvent.ShengqiTaskRankView]: body => this.openPages(EEvent.ShengqiTaskRankView, RANK_PAGES, body?.tabIndex),
  };

  private openCard(card: { type: EFuncType }): void {
    const skin = CARD_SCREENS[card.type];
    if (skin) this.popView(skin, card, PopEnum.Full);
    else if (card.type === EFuncType.WarSpiritRisk) R.notifyView(EEvent.WarSpiritRiskEnterView);
  }

  private openPages(name: string, pages: readonly Page[], tabIndex = 0): void {
    const tabs = pages.map(([skin, title]) => new TabInfo(skin, '', undefined, L.getLan(title)));
    ViewMgr.popView(this.getTabView(name, tabs, {}, tabIndex, TabType.borderTop, PopEnum.Comm));
  }
}
