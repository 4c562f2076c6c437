import { MsgPushData } from '#app/data/MsgPushData';
import { ActivityNoticeModel } from '#app/model/ActivityNoticeModel';
import { AdvModel } from '#app/model/AdvModel';
import { ChargeModel } from '#app/model/ChargeModel';
import { DarkWalkModel } from '#app/model/DarkWalkModel';
import { GoldMoonModel } from '#app/model/GoldMoonModel';
import { HangUpModel } from '#app/model/HangUpModel';
import { MidaTouchModel } from '#app/model/MidaTouchModel';
import { MoonCardModel } from '#app/model/MoonCardModel';
import { RedPointModel } from '#app/model/RedPointModel';
import { TotemModel } from '#app/model/TotemModel';
import { TowerModel } from '#app/model/TowerModel';
import { VipModel } from '#app/model/VipModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

/** Sends the main screen's first requests. */
export function sendFirstRequests(): void {
  if (FuncUtils.FuncOpen(EFuncType.Totem)) TotemModel.TotemListReq();
  for (const name of [EEvent.jjc_get_arena_formation, EEvent.HangUpFormation, EEvent.GuildLoadSkillInfo]) {
    R.notifyView(name);
  }
  if (FuncUtils.FuncOpen(EFuncType.DarkWalk)) DarkWalkModel.DarkActInfoReq();
  VipModel.onReqVipData();
  ActivityNoticeModel.ActivityNoticeDataReq();
  ChargeModel.FundDataReq();
  MoonCardModel.MonthCardInfoReq();
  GoldMoonModel.GoldCardDataReq();
  RedPointModel.LoadRedDotReq();
  if (FuncUtils.FuncOpen(EFuncType.Achievement)) HangUpModel.AchieveDataReq_1318000();
  if (FuncUtils.FuncOpen(EFuncType.Tower)) TowerModel.getTowerData();
  if (FuncUtils.FuncOpen(EFuncType.MidaTouch)) MidaTouchModel.GildingDataReq();
  AdvModel.checkOnline();
  MsgPushData.initPushData();
}
