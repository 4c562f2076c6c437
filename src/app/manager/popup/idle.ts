import { askToConfirm } from '#app/components/pop/askToConfirm';
import { dropsOf } from '#app/data/drops';
import { HangUpData } from '#app/data/HangUpData';
import { RewardShowData } from '#app/data/RewardShowData';
import type { RewardRecord } from '#app/data/reward/record';
import { FuncUtils } from '#app/utils/FuncUtils';
import { takeFirst } from '#app/utils/records';
import type { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { PanelType } from '#enums/view';
import { PopUpMgr } from '../PopUpMgr';

const TEXT_CHEST_FULL = 3040004;
const TEXT_GO = 3040005;
const TEXT_LATER = 3040006;

/** The idle store is full. Skipped during a guide and on the campaign's page. */
export function PopHangUpGo(): boolean {
  const { guide } = ports;
  const forget = (answer: boolean): boolean => {
    HangUpData.isPopHangUp = false;
    return answer;
  };
  if (guide.isReadyGuide || guide.isForceGuide) return forget(false);
  if (!ViewMgr.isNoPopView) return false;
  if (shownPage() === 'HangUpView') return forget(false);
  if (HangUpData.isAllReadyPop) return false;
  if (guide.isGuiding) return forget(true);
  HangUpData.isAllReadyPop = true;
  askToConfirm(TEXT_CHEST_FULL, () => FuncUtils.jumpByFunId(EFuncType.ThresHold), {
    hideTitle: true,
    confirmText: L.getLan(TEXT_GO),
    cancelText: L.getLan(TEXT_LATER),
  });
  return true;
}

/** The page that the main menu shows. */
const shownPage = (): string | undefined => (R.app.menu as { view?: AView } | null)?.view?.$viewName;

const isIdleReward = ({ type }: RewardRecord): boolean => type === RewardType.THRESHOLD;

/** The idle reward window. It lists only what the stage can drop. */
export function PopHangUpReward(): boolean {
  const reward = takeFirst(RewardShowData.allRewData, isIdleReward);
  if (!reward) return false;
  const stage = C.MainLineCfg[HangUpData.selectId];
  if (!stage?.dropItems.length) {
    sayError('C.MainLineCfg.dropItems.length == 0', stage?.id);
    return false;
  }
  const drops = [...stage.dropItems.flatMap(dropsOf), ...stage.dropExp];
  const items = reward.awards
    .map(({ item }) => item)
    .filter(({ attr, id }) => takeFirst(drops, drop => drop.attr === attr && drop.id === id));
  R.notifyView(EEvent.HangUpDrop, items);
  if (RewardShowData.allRewData.some(isIdleReward)) PopUpMgr.addPopPanel(PanelType.HangUpReward);
  return true;
}
