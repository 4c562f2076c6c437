import { askToConfirm } from '#app/components/pop/askToConfirm';
import { TUtils } from '#client/tools/TUtils';
import type { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import type { AComponent } from '#core/component/AComponent';
import { C, rowsOf } from '#core/config/C';
import { arrayToMap } from '#core/config/grouping';
import { L } from '#core/config/L';
import { ports } from '#core/ports';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { setViewFull } from '#core/view/fitting';
import { type Callback, callBack } from '#engine';
import type { Gain, GItem } from '#formats/records/forms';
import * as numbers from './numbers';
import * as records from './records';

const TEXT_LEAVE_TEAM = 1140076;

/** Formations that a member of a dungeon team may use: the arena's defence, and the team's own attack. */
const BESIDE_TEAMS: ReadonlySet<number> = new Set([90, 70]);

type AttrSum = Pick<Gain, 'attr' | 'num'>;

/** Adds the amounts of entries that are alike, and copies of the others behind them. */
function combine<Entry extends { num: number }>(
  list: Entry[],
  more: readonly Entry[],
  alike: (a: Entry, b: Entry) => boolean,
): void {
  for (const entry of more) {
    const same = list.find(one => alike(one, entry));
    if (same) same.num += entry.num;
    else list.push({ ...entry });
  }
}

/** Helpers that several features share. */
export const AUtils = {
  ...numbers,
  ...records,
  arrayToMap,
  mapToArray: rowsOf,

  /** A whole number from min to max, both included. */
  random: TUtils.random,

  /** Adds rewards or costs to a list of them. */
  CombineJsonArr: (list: GItem[], more: readonly GItem[]): void =>
    combine(list, more, (a, b) => a.attr === b.attr && a.id === b.id),

  /** Adds gains of attributes to a list of them. */
  CombineAttrArr: (list: Gain[], more: readonly Gain[]): void =>
    combine(list, more, (a, b) => a.attr === b.attr && a.type === b.type),

  /** The sums of all lists by attribute, in the order of the attributes. */
  CombineAttrArr2d(...lists: readonly (readonly AttrSum[])[]): AttrSum[] {
    const sums: AttrSum[] = [];
    combine(sums, lists.flat(), (a, b) => a.attr === b.attr);
    return sums.sort((a, b) => a.attr - b.attr);
  },

  /** The class of an object, or the kind of a plain value. */
  getQualifiedClassName(value: unknown): string {
    if (typeof value === 'function') return value.name;
    return typeof value === 'object' && value ? value.constructor.name : typeof value;
  },

  isSameClass: ({ $viewName }: AView, name: string): boolean => $viewName === name,

  /** Hours, minutes and seconds; nothing is left of a time that has passed. */
  splitTime: (seconds: number): string => TimeUtils.format(Math.max(0, seconds)),

  DateFormat: (pattern: string, date: Date): string => TimeUtils.dateFormat(pattern, date.getTime() / 1000),

  isJSON(text: string): boolean {
    try {
      JSON.parse(text);
      return true;
    } catch {
      return false;
    }
  },

  /** The name of a function, as the player reads it. */
  getFunctionOpenName(functionId: number): string {
    const row = C.FunctionOpenCfg[functionId];
    if (!row) sayError('functionOpenCfg == null,id=', functionId);
    return row ? L.getLan(row.name) : '';
  },

  /** A unique report id: day, role, time and a random number. */
  uniqueReqId: (): string =>
    [TimeUtils.getServerTimeYmd(), ports.role.rid, TimeUtils.getServerTimeMill(), TUtils.random(1e9, 1e10 - 1)].join(
      '',
    ),

  /** Whether a fight may begin. A member of a dungeon team is asked to leave it first; the fight then continues. */
  checkFightCondi(formation: number, go: Callback): boolean {
    if (BESIDE_TEAMS.has(formation) || !ports.dungeonTeam.isInTeam()) return true;
    const confirmHandler = (): void => {
      ports.dungeonTeam.leave();
      callBack(go);
    };
    askToConfirm(TEXT_LEAVE_TEAM, confirmHandler);
    return false;
  },

  /** Makes a component as large as the stage, around the stage's middle. */
  setScreenFullSize(component: AComponent): void {
    ATools.setScreenSize(component);
    component.anchor2X = component.anchor2Y = 0.5;
    component.moveTo(Math.floor(component.width / 2), Math.floor(component.height / 2));
  },

  setViewFull,
};
