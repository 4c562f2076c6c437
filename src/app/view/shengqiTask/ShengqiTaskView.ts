import { ChargeData } from '#app/data/ChargeData';
import { ItemData } from '#app/data/ItemData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { ChargeModel } from '#app/model/ChargeModel';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { RequestGuard } from '#core/net/RequestGuard';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { CAMPS } from '#enums/camps';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RELIC_PRIVILEGE, Week } from '#enums/trials';
import type { Nodes } from '#generated/nodes';
import { fightsLeftText, offerFight } from './buyFight';
import { checkOpenToday, weekdayLetter } from './schedule';

export interface ShengqiTaskView extends Nodes<'shengqiTask/ShengqiTaskView'> {}

const TEXT_TIME_LEFT = 2201008;
const TEXT_OPEN_DAYS = 2201009;
const OPEN_COLOUR = '#32ea3f';
const CLOSED_COLOUR = '#ea3232';

const isWeekSet = (): boolean => SuperTaskData.sqThisWeek.length > 0;
/** Before the server's first answer, the week looks unplanned, and all purchases used up. */
const isUnknown = (): boolean =>
  !SuperTaskData.sqLevelStatus.length && RequestGuard.isWaiting(ProtoDef.onShengqiTaskData);

/** The relic challenge: a tile for each camp. `setNotOpen` keeps the schedule editor from opening by itself. */
export class ShengqiTaskView extends AView<{ setNotOpen?: boolean }> {
  protected override onCreate(): void {
    this.showBack();
    this.keepBelowNotch(this.box_page);
    for (const camp of CAMPS) {
      this[`lbl_name${camp}`].text = ItemData.getTeamName(camp);
      this[`tile${camp}`].on('click', this, () => openCamp(camp));
    }
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.ShengqiTask));
    this.btn_schedule.on('click', this, openEditor);
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.ShengqiTaskRankView));
    this.btn_add.on('click', this, () => isUnknown() || offerFight());
    SuperTaskModel.shengqiTaskData();
    ATools.loop(1000, this, this.showCountdown);
    OpeningRequests.askUnless(ChargeData.PrivilegeData, () => ChargeModel.getPrivilegeData());
  }

  override getObservers(): NotificationName[] {
    return [
      EEvent.ShengqiTaskUpdate,
      EEvent.ShengqiTaskSetUpdate,
      EEvent.ShengqiTaskCountUpdate,
      EEvent.PrivilegeDataUpdate,
      EEvent.ZeroReset,
    ];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.PrivilegeDataUpdate) {
      // A privilege bought above this screen allows more purchases.
      if (ChargeData.getPrivilegeBuyNum(RELIC_PRIVILEGE)) SuperTaskModel.shengqiTaskData();
      return;
    }
    this.lbl_count.text = fightsLeftText();
    if (name === EEvent.ShengqiTaskCountUpdate) return;
    if (isWeekSet()) this.showTiles();
    else if (!this.viewInfo!.data?.setNotOpen && ViewMgr.view === this) openEditor();
  }

  private showTiles(): void {
    for (const camp of CAMPS) {
      const days = SuperTaskData.getOpenDay(Week.This, camp).map(weekdayLetter);
      this[`lbl_time${camp}`].text = L.getLanFM(TEXT_OPEN_DAYS, ...days);
      this[`lbl_time${camp}`].color = CLOSED_COLOUR;
      this[`img_tile${camp}`].gray = this[`img_camp${camp}`].gray = !SuperTaskData.isOpenToday(camp);
    }
    this.showCountdown();
  }

  private showCountdown(): void {
    const text = L.getLanFM(TEXT_TIME_LEFT, TimeUtils.format(TimeUtils.getZeroClock() - TimeUtils.getServerTime()));
    for (const camp of CAMPS.filter(SuperTaskData.isOpenToday))
      Object.assign(this[`lbl_time${camp}`], { text, color: OPEN_COLOUR });
  }
}

function openEditor(): void {
  // A schedule that is being saved is not asked for again.
  if (!isUnknown() && !RequestGuard.isWaiting(ProtoDef.onShengqiTaskSet)) R.notifyView(EEvent.ShengqiTaskOpenSetView);
}

function openCamp(camp: number): void {
  if (!isWeekSet()) openEditor();
  else if (checkOpenToday(camp)) R.notifyView(EEvent.ShengqiTaskSelectView, { team: camp });
}
