import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';

export function PopSevenLogin(): boolean {
  if (ports.guide.isReadyOrGuiding || !ViewMgr.isNoPopView) return false;
  const hasLevel = RoleData.level > setting(Setting.SevenLoginLevel);
  if (!hasLevel || !FuncUtils.FuncBtnShow(EFuncType.SevenLogin) || SevenLoginData.getIsGetAll()) return false;
  if (LocalSaveData.getDayLimit(EFuncType.SevenLogin)) return false;
  SevenLoginData.popPanel = true;
  R.notifyView(EEvent.SevenLoginViewOpen);
  return true;
}
