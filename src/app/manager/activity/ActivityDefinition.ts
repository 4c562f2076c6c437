import { ActOperationData } from '#app/data/ActOperationData';
import { activityRow, showTypeRow } from '#app/data/activityList';
import { alog } from '#core/common/log';
import { C, type Table } from '#core/config/C';
import type { EActivityType } from '#enums/activity';
import type { SkinEnum } from '#enums/SkinEnum';
import type { BusinessActivity } from '#formats/messages/activities';
import type { TableName } from '#formats/records';

/** The columns that every kind's table has. */
export interface KindRow {
  id: number;
  busActId: number;
  /** The period. */
  num: number;
}

/** What the activity window needs for a kind of activity. */
interface KindDefinition {
  /** The tab's screen. */
  baseSkin: SkinEnum;
  configTable: TableName;
  /** Other screens, by the `UIType` of the show-type row. */
  uiTypeSkin?: readonly { type: number; skin: SkinEnum }[];
  /** The tab opens its screen as a pop-up, not inside the window. */
  popPanel?: boolean;
  /** Sends the kind's data request, each time its tab is shown. */
  requestData?(activityId: number): void;
  /** The client holds the state of each activity of the kind. Otherwise, the last reply replaces that of another one. */
  holdsEach?: boolean;
  /** Requests what the red point depends on, where that is not the data. */
  requestTasks?(activityId: number): void;
  /** A further condition for being open. */
  isOpen?(activity: BusinessActivity): boolean;
  /** Runs for each activity of the kind in a list reply, open or not. */
  onListed?(activity: BusinessActivity): void;
}

const kinds = new Map<number, KindDefinition>();

/** The kinds of activities. An activity of an unregistered kind has no rows, and so is never open. */
export class ActivityDefinition {
  /** Call it in the `register` of the kind's model. */
  static addKind(kind: EActivityType, definition: KindDefinition): void {
    kinds.set(kind, definition);
  }

  static getKey(kind: number): string {
    return `activity_${kind}`;
  }

  static getActDefCfg(kind: number): KindDefinition | null {
    const definition = kinds.get(kind);
    if (!definition) alog('活动皮肤路径提示:', ActivityDefinition.getKey(kind), '类型皮肤路径未在活动定义类中配置');
    return definition ?? null;
  }

  static getTableByType<Row extends KindRow = KindRow>(kind: number): Table<Row> | null {
    const name = kinds.get(kind)?.configTable;
    if (!name) alog('活动类型为', kind, '配置名称未在活动定义类中定义');
    return name ? (C[name] as Table<Row>) : null;
  }

  /** The kind's table, or for a template activity the rows that the server sent. */
  static getActCfgTableById<Row extends KindRow = KindRow>(activityId: number): Table<Row> | null {
    if (ActOperationData.getIsOperaAct(activityId)) return ActOperationData.getActivityCfg<Row>(activityId);
    const row = activityRow(activityId);
    return row && ActivityDefinition.getTableByType<Row>(row.type);
  }

  static getPopPanel(kind: number): boolean {
    return kinds.get(kind)?.popPanel ?? false;
  }

  static getTabIcon(activityId: number): string {
    return showTypeRow(activityId)?.btn ?? '';
  }

  /** The screen of an activity's tab. Null means that it gets no tab. */
  static getSkinPath(activityId: number, kind: number): SkinEnum | null {
    const definition = ActivityDefinition.getActDefCfg(kind);
    if (!definition) return null;
    const show = showTypeRow(activityId);
    if (!show) {
      alog('活动皮肤路径提示:活动ID:', activityId, '前端模版配置为空');
      return null;
    }
    const layout = Number(show.UIType) || 0;
    if (layout <= 1) return definition.baseSkin;
    const variant = definition.uiTypeSkin?.find(({ type }) => type === layout);
    if (!variant) alog('活动皮肤路径提示:', ActivityDefinition.getKey(kind), '未配置排版类型皮肤列表 排版类型', layout);
    return variant?.skin ?? null;
  }
}
