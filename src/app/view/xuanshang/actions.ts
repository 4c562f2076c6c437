/** What the bounty board's buttons do: the checks and confirmations before each request. */
import { askToConfirm, checkBox } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { diamonds } from '#app/data/item/diamonds';
import { secondsLeftOf, starOf, stateOf, XSTaskData } from '#app/data/XSTaskData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { XuanShangModel } from '#app/model/XuanShangModel';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { BountySetting, BountyState, BountyUseType } from '#enums/bounty';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { MsgPubTask } from '#formats/messages/bounty';
import type { GItem } from '#formats/records';

const TEXT_SPEED_ALL = 1050014;
const TEXT_SUBMIT_ALL = 1050015;
const TEXT_DO_NOT_ASK = 1050018;
const TEXT_USE_ADVANCED = 1050019;
const TEXT_STARTED = 1050021;
const TEXT_LOCK_CAP = 1050022;
const TEXT_RARE_TASK = 1050023;
const TEXT_RARE_TASKS = 1050024;
const TEXT_OFFER_CAP = 1050025;
const TEXT_DISCARDS_STAR = 1050029;
const TEXT_SPEED_PRICE = 1050032;
const TEXT_DO_NOT_ASK_SPEED = 1050033;
const TEXT_DO_NOT_ASK_SUBMIT = 1130029;

const canAfford = (cost: GItem): boolean => MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS);
const isRare = (task: MsgPubTask): boolean => [6, 7].includes(starOf(task));

// --- Items ---------------------------------------------------------------------------------

/** The item of a use type, with the number owned. */
export function heldItem(useType: BountyUseType): GItem {
  const id = setting(useType === BountyUseType.Normal ? BountySetting.NormalItem : BountySetting.AdvancedItem);
  return { attr: RoleAttrEnum.Prop, id, num: MoneyMgr.getMoneyNum(RoleAttrEnum.Prop, id) };
}

/** How many items can be used now. With none, a toast shows the reason. */
function usableItems(useType: BountyUseType): number {
  const cap = setting(BountySetting.MaxUnlocked);
  const room = cap - XSTaskData.getUnLockNum();
  const item = heldItem(useType);
  if (room > 0) return canAfford({ ...item, num: 1 }) ? Math.min(room, item.num) : 0;
  MsgTips.tipsError(L.getLanFM(TEXT_OFFER_CAP, cap));
  return 0;
}

export function useOneItem(useType: BountyUseType): void {
  if (!usableItems(useType)) return;
  let isTicked = XSTaskData.autoNoTips;
  const send = () => {
    XSTaskData.autoNoTips = isTicked;
    XuanShangModel.taskAdd(useType, 1);
  };
  const box = checkBox(TEXT_DO_NOT_ASK, on => (isTicked = on));
  if (useType === BountyUseType.Normal || isTicked) send();
  else askToConfirm(TEXT_USE_ADVANCED, send, box);
}

export function useManyItems(useType: BountyUseType): void {
  const num = usableItems(useType);
  if (num) R.notifyView(EEvent.XSTaskAddMore, { itemData: heldItem(useType), num, useType });
}

// --- The whole board -------------------------------------------------------------------------

export const refreshCost = (): GItem => diamonds(XSTaskData.getUnLockNum() * setting(BountySetting.RefreshPrice));

export function confirmRefresh(refresh: () => void): void {
  if (!canAfford(refreshCost())) return;
  const star = setting(BountySetting.WarningStar);
  const box = checkBox(TEXT_DO_NOT_ASK, on => (XSTaskData.updateNoTips = on));
  if (XSTaskData.updateNoTips || !XSTaskData.tasks.some(task => !task.locking && starOf(task) >= star)) refresh();
  else askToConfirm(L.getLanFM(TEXT_DISCARDS_STAR, star), refresh, box);
}

/** Asks once more if a rare task is among those that go. */
function confirmAll(question: string, tasks: readonly MsgPubTask[], send: () => void): void {
  askToConfirm(question, tasks.some(isRare) ? () => askToConfirm(TEXT_RARE_TASKS, send) : send);
}

export function speedUpAll(): void {
  const started = XSTaskData.tasks.filter(task => task.endTime);
  const price = started.reduce((total, task) => total + speedUpCost(task).num, 0);
  if (!started.some(secondsLeftOf)) MsgTips.tipsError('没有任务正在进行');
  else if (canAfford(diamonds(price)))
    confirmAll(L.getLanFM(TEXT_SPEED_ALL, price), started, XuanShangModel.taskSpeedAll);
}

export function submitAll(): void {
  const finished = XSTaskData.tasks.filter(task => stateOf(task) === BountyState.Finished);
  confirmAll(L.getLan(TEXT_SUBMIT_ALL), finished, XuanShangModel.taskSubmitAll);
}

// --- One task --------------------------------------------------------------------------------

/** Pinning or starting a task locks it. When no more may be locked, a toast says so. */
export function checkCanLock({ locking }: MsgPubTask): boolean {
  const cap = setting(BountySetting.MaxLocked);
  if (locking || XSTaskData.getLockNum() < cap) return true;
  MsgTips.tipsError(L.getLanFM(TEXT_LOCK_CAP, cap));
  return false;
}

export function toggleLock(task: MsgPubTask): void {
  if (task.endTime) MsgTips.tipsError2Tag(TEXT_STARTED);
  else if (task.locking) XuanShangModel.taskOpen(task.id);
  else if (checkCanLock(task)) XuanShangModel.tasklock(task.id);
}

export const speedUpCost = (task: MsgPubTask): GItem => diamonds(XSTaskData.getSpeedDia(secondsLeftOf(task)));

export function speedUp(task: MsgPubTask): void {
  const cost = speedUpCost(task);
  if (stateOf(task) !== BountyState.Running || !canAfford(cost)) return;
  const send = () => XuanShangModel.taskSpeedOne(task.id);
  const box = checkBox(TEXT_DO_NOT_ASK_SPEED, on => (XSTaskData.speedNoTips = on));
  const about = task.id;
  if (cost.num && !XSTaskData.speedNoTips)
    askToConfirm(L.getLanFM(TEXT_SPEED_PRICE, cost.num), send, { ...box, about });
  else if (!cost.num && isRare(task)) askToConfirm(TEXT_RARE_TASK, send, { about });
  else send();
}

export function submit(task: MsgPubTask): void {
  const send = () => XuanShangModel.taskSubmit(task.id);
  const box = checkBox(TEXT_DO_NOT_ASK_SUBMIT, on => (XSTaskData.submitNoTips = on));
  if (XSTaskData.submitNoTips || !isRare(task)) send();
  else askToConfirm(TEXT_RARE_TASK, send, { ...box, about: task.id });
}
