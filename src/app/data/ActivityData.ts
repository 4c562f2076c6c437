import { ActivityDefinition, type KindRow } from '#app/manager/activity/ActivityDefinition';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import { ActivityTab } from '#app/manager/activity/ActivityTab';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { GameConst } from '#client/GameConst';
import { alog } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp, type List } from '#engine';
import { EAcButtonPos, type EActValueType, EGetActListType } from '#enums/activity';
import type { BusinessActivity } from '#formats/messages/activities';
import type { Cfg } from '#formats/records';
import { ActivityRedPoint } from './ActivityRedPoint';
import { activityRow, listedActivities, showTypeRow } from './activityList';
import { ChargeData } from './ChargeData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

type Row = Cfg<'MainUiBtnTempalte'>;

/** A button of the main screen, as its list shows it. */
export interface ButtonEntry {
  /** The activity whose countdown it shows; 0 for a function's button. */
  activityId: number;
  redPoint: boolean;
  /** Its row in the table of buttons. */
  mainUICfgId: number;
  order: number;
}

/** In these lists the highest order comes first. */
const DESCENDING: ReadonlySet<EAcButtonPos> = new Set([
  EAcButtonPos.Left,
  EAcButtonPos.Top2,
  EAcButtonPos.Top2Two,
  EAcButtonPos.Top2Three,
  EAcButtonPos.BattleTop,
]);

/** Buttons that change after the first purchase, and in builds without payments. */
const FIRST_CHARGE = 6;
const CHARGE = 7;
const ALWAYS_SHINES = 407;

/** The list of open activities, their configuration, and the buttons and tabs that lead to them. */
export class ActivityData {
  private static readonly IGActivityDic = listedActivities;

  // --- The open list -----------------------------------------------------------------------

  static setActivityList(activities: readonly BusinessActivity[]): void {
    ActivityData.IGActivityDic.clear();
    for (const activity of activities) ActivityData.updateActivity(activity);
  }

  static updateActivity(activity: BusinessActivity): void {
    ActivityData.IGActivityDic.set(activity.activityId, activity);
  }

  static updateCloseAct(activityId: number): void {
    ActivityData.IGActivityDic.delete(activityId);
  }

  static updateActRedPoint(activityId: number, hasRedPoint: boolean): void {
    const activity = ActivityData.getActivityData(activityId);
    if (activity) activity.hasRedPoint = hasRedPoint;
  }

  static getActivityData(activityId: number): BusinessActivity | null {
    return ActivityData.IGActivityDic.get(activityId) ?? null;
  }

  /** In ascending activity id. */
  static getActivityList(): BusinessActivity[] {
    return [...ActivityData.IGActivityDic.values()].sort((a, b) => a.activityId - b.activityId);
  }

  /** The open activities of a kind, or of a button row. */
  static getActivitysByType(value: number, how: EGetActListType): BusinessActivity[] {
    const column = how === EGetActListType.ByActType ? 'type' : 'funType';
    return configured()
      .filter(({ activity, row }) => row[column] === value && ActivityOpen.checkActIsOpen(activity))
      .map(({ activity }) => activity);
  }

  /** The first listed activity of a kind under each button row, open or not. */
  static getMailUIListByType(kind: number): { id: number; mailuiType: number }[] {
    return configured()
      .filter(({ row }) => Number(row.type) === kind)
      .map(({ activity, row }) => ({ id: activity.activityId, mailuiType: row.funType }))
      .filter((entry, i, all) => all.findIndex(({ mailuiType }) => mailuiType === entry.mailuiType) === i);
  }

  /** The first listed activity under a button row. Templates do not count. */
  static getActByFunType(buttonId: number): BusinessActivity | null {
    return ActivityData.getActivityList().find(each => C.BusActCfg[each.activityId]?.funType === buttonId) ?? null;
  }

  // --- Configuration -----------------------------------------------------------------------

  static readonly getBusActCfg = activityRow;
  static readonly getShowTypeCfg = showTypeRow;

  /** The kind rows of an activity and period, in table order. Null if the activity has no row or no kind table. */
  static getActConfigList<Kind extends KindRow = KindRow>(activityId: number, num: number): Kind[] | null {
    const table = ActivityData.getBusActCfg(activityId) && ActivityDefinition.getActCfgTableById<Kind>(activityId);
    return table && rowsOf(table).filter(row => Number(row.busActId) === activityId && Number(row.num) === num);
  }

  static getActConfig<Kind extends KindRow = KindRow>(activityId: number, num: number): Kind | null {
    const rows = ActivityData.getActConfigList<Kind>(activityId, num);
    if (rows?.length === 0) alog('活动id为', activityId, ' 期数为', num, '的活动配置表中未配置数据');
    return rows?.[0] ?? null;
  }

  static getActivityBg(activityId: number): string {
    const show = ActivityData.getShowTypeCfg(activityId);
    return show ? PathMgr.getAImages(`activity/activityBg/${show.bg}`) : '';
  }

  /** A named setting of an activity, or -1. */
  static getActCfgValue(activityId: number, key: EActValueType): number {
    const settings = ActivityData.getBusActCfg(activityId)?.value ?? [];
    return settings.find(setting => key in setting)?.[key] ?? -1;
  }

  // --- Tabs of the activity window ---------------------------------------------------------

  /** The function tabs of a button row, then its activities by their order. */
  static getTabListByType(buttonId: number, ext?: unknown): ActivityTab[] {
    const button = C.MainUiBtnTempalte[buttonId];
    const functions = button?.solo ? button.funId : [];
    const activities = ActivityData.getActivitysByType(buttonId, EGetActListType.ByMainUIType);
    return [
      ...functions.flatMap(funcType => functionTab(funcType, ext) ?? []),
      ...activities.flatMap(activity => activityTab(activity, ext) ?? []),
    ].sort((a, b) => a.order - b.order);
  }

  // --- Buttons of the main screen ----------------------------------------------------------

  static getButtonsByPos(position: EAcButtonPos): ButtonEntry[] {
    const buttons = activityButtons(position);
    for (const row of rowsOf(C.MainUiBtnTempalte)) {
      if (!standsAt(row, position)) continue;
      const open = row.funId.filter(id => FunctionOpen.checkFuncIsOpen(id));
      const redPoint = open.some(id => RedPointData.check(id));
      const button = buttons.get(row.id);
      if (button) button.redPoint ||= redPoint;
      else if (isShown(row, open))
        buttons.set(row.id, { activityId: 0, redPoint, mainUICfgId: row.id, order: row.order });
    }
    const sign = DESCENDING.has(position) ? -1 : 1;
    return [...buttons.values()].sort((a, b) => sign * (a.order - b.order));
  }

  /** Gives a list of buttons the room that so many need. */
  static updateListWH(list: List, position: EAcButtonPos, count: number): void {
    const room = (cell: number, gap: number, extra: number, most: number): number =>
      clamp(0, most, count * cell + (count - 1) * gap + extra);
    if (position === EAcButtonPos.Left) list.height = room(82, list.gapY, 20, 650);
    else if (position === EAcButtonPos.Top) list.width = room(95, list.gapX, 10, 210);
    else if (DESCENDING.has(position)) {
      list.width = room(100, list.gapX, 0, 620);
      list.right = 115;
    }
  }

  static getIconStr({ id, btn, btn2 }: Row): string {
    return hasSecondFace(id) ? btn2 : btn;
  }

  static getIconName({ id, name, name1 }: Row): string {
    const text = hasSecondFace(id) ? name1 : name;
    return text ? L.getLan(text) : '';
  }

  /** Whether a button has the glow effect. */
  static isShowBtnEff(id: number): boolean {
    if (id === ALWAYS_SHINES) return true;
    let shines = false;
    for (const func of C.MainUiBtnTempalte[id]?.funId ?? []) shines = FuncDefinition.isGlowing(func) ?? shines;
    return shines;
  }

  /** The first button that carries a function, or -1. */
  static getMainUIidByFuncId(func: number): number {
    return rowsOf(C.MainUiBtnTempalte).find(({ funId }) => funId.includes(func))?.id ?? -1;
  }

  /** The same, or 0. */
  static getMainBtnId(func: number): number {
    return Math.max(0, ActivityData.getMainUIidByFuncId(func));
  }
}

/** The listed activities that have a row, in ascending id. */
function configured(): { activity: BusinessActivity; row: Cfg<'BusActCfg'> }[] {
  return ActivityData.getActivityList().flatMap(activity => {
    const row = ActivityData.getBusActCfg(activity.activityId);
    return row ? [{ activity, row }] : [];
  });
}

function functionTab(funcType: number, ext: unknown): ActivityTab | null {
  const tab = FuncDefinition.getFuncTab(funcType);
  if (!tab || !FunctionOpen.checkFuncIsOpen(funcType)) return null;
  const param = { activityId: 0, activityNum: 0, funcType, popPanel: false, isUnSelEff: tab.isUnSelEff, ext };
  return new ActivityTab(tab.skinPath, tab.tabIcon, tab.tabName, param, -1);
}

function activityTab({ activityId, num }: BusinessActivity, ext: unknown): ActivityTab | null {
  const { type, order } = ActivityData.getBusActCfg(activityId)!;
  const skin = ActivityDefinition.getSkinPath(activityId, type);
  const param = { activityId, activityNum: num, funcType: 0, popPanel: ActivityDefinition.getPopPanel(type), ext };
  return skin && new ActivityTab(skin, ActivityDefinition.getTabIcon(activityId), '', param, order);
}

const standsAt = ({ pos, showLv }: Row, position: EAcButtonPos): boolean =>
  pos === position && showLv <= RoleData.level;

/** Only an open activity makes a button or a red point, but any later one of that row can lend it a later end. */
function activityButtons(position: EAcButtonPos): Map<number, ButtonEntry> {
  const buttons = new Map<number, ButtonEntry>();
  for (const { activity, row } of configured().filter(({ row }) => ActivityOpen.isAllowed(row))) {
    const { activityId, endTime } = activity;
    const mainUICfgId = Number(row.funType);
    const buttonRow = C.MainUiBtnTempalte[mainUICfgId];
    if (!buttonRow) alog('活动id为', activityId, '的活动在主界面按钮表中未配置数据');
    if (!buttonRow || !standsAt(buttonRow, position)) continue;
    const isOpen = ActivityOpen.checkActIsOpen(activity);
    const redPoint = isOpen && ActivityRedPoint.checkActRedPoint(activityId);
    const button = buttons.get(mainUICfgId);
    if (button) {
      if (endTime > ActivityData.getActivityData(button.activityId)!.endTime) button.activityId = activityId;
      button.redPoint ||= redPoint;
    } else if (isOpen) buttons.set(mainUICfgId, { activityId, redPoint, mainUICfgId, order: buttonRow.order });
  }
  return buttons;
}

/** The last open function decides: a window of tabs shows with any, a single button needs a command. */
function isShown({ solo }: Row, open: readonly number[]): boolean {
  const last = open.at(-1);
  return last !== undefined && (Boolean(solo) || FuncDefinition.getFuncCfgByType(last) !== null);
}

const hasSecondFace = (row: number): boolean =>
  (row === FIRST_CHARGE && !ChargeData.isFirstCharge) || (row === CHARGE && !GameConst.isPay());
