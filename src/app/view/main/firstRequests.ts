import { MsgPushData } from '#app/data/MsgPushData';
import { AdvModel } from '#app/model/AdvModel';
import { DarkWalkModel } from '#app/model/DarkWalkModel';
import { TotemModel } from '#app/model/TotemModel';
import { sendAll } from '#core/features';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';

/** Sent as soon as the main menu stands. `Function:` before one sends it only while that function is open. */
const REQUESTS =
  'VipModel.onReqVipData ActivityNoticeModel.ActivityNoticeDataReq ChargeModel.FundDataReq ' +
  'MoonCardModel.MonthCardInfoReq GoldMoonModel.GoldCardDataReq RedPointModel.LoadRedDotReq ' +
  'Achievement:HangUpModel.AchieveDataReq_1318000 Tower:TowerModel.getTowerData MidaTouch:MidaTouchModel.GildingDataReq';

/** Sends the main screen's first requests. */
export function askFirst(): void {
  if (ports.functions.isOpen('Totem')) TotemModel.TotemListReq();
  for (const name of [EEvent.jjc_get_arena_formation, EEvent.HangUpFormation, EEvent.GuildLoadSkillInfo]) {
    R.notifyView(name);
  }
  if (ports.functions.isOpen('DarkWalk')) DarkWalkModel.DarkActInfoReq();
  sendAll(REQUESTS);
  AdvModel.checkOnline();
  MsgPushData.initPushData();
}
