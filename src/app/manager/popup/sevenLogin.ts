import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';

export function PopSevenLogin(): boolean {
  if (ports.guide.isReadyOrGuiding || !ViewMgr.isNoPopView) return false;
  const hasLevel = RoleData.level > (ConfigUtils.getGlobalInt(Setting.SevenLoginLevel) ?? 0);
  if (!hasLevel || !FuncUtils.FuncBtnShow(EFuncType.SevenLogin) || SevenLoginData.getIsGetAll()) return false;
  if (LocalSaveData.getDayLimit(EFuncType.SevenLogin)) return false;
  SevenLoginData.popPanel = true;
  R.notifyView(EEvent.SevenLoginViewOpen);
  return true;
}
