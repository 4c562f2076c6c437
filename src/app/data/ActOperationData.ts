import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import { AUtils } from '#app/utils/AUtils';
import { alog } from '#core/common/log';
import { rowsOf, type Table } from '#core/config/C';
import { ConfigBuilder } from '#core/config/ConfigBuilder';
import { getOrCreate } from '#engine';
import { FIRST_TABLE_ACTIVITY } from '#enums/activity';
import type { GActivityData } from '#formats/messages/activities';
import type { Cfg, TableName } from '#formats/records';

/** Activity templates: rows that the server sends at run time, in place of the downloaded tables. */
export class ActOperationData {
  private static readonly IGTemplateCfg = new Map<number, Cfg<'BusActCfg'>>();
  /** The kind rows of each activity. */
  private static readonly IGActivityCfg = new Map<number, Table<KindRow>>();

  /** Replaces all templates. The rows of one activity come in one entry: a later entry replaces them. */
  static receiveTemplateCfg(entries: readonly GActivityData[]): void {
    const { IGTemplateCfg, IGActivityCfg } = ActOperationData;
    IGTemplateCfg.clear();
    IGActivityCfg.clear();
    for (const { name, data = [] } of entries) {
      const cells = data.map(parseRow).filter(row => row !== null);
      alog(name, '表 运营一共配置', data.length, '条数据 解析成功', cells.length, '条');
      const rows = rowsOf<unknown>(ConfigBuilder.ins.parseTable(name as TableName, cells));
      if (ActOperationData.getIsTemplate(name)) {
        for (const each of rows as Cfg<'BusActCfg'>[]) {
          const row = withNumbers(each, 'id', 'type', 'funType');
          IGTemplateCfg.set(row.id, row);
        }
      } else {
        for (const [id, table] of byActivity(rows as KindRow[])) IGActivityCfg.set(id, table);
      }
    }
  }

  /** Whether an activity is configured by templates only. */
  static getIsOperaAct(activityId: number): boolean {
    return activityId < FIRST_TABLE_ACTIVITY;
  }

  static getIsTemplate(name: string): boolean {
    return name === 'BusActCfg';
  }

  static getTemplateCfg(activityId: number): Cfg<'BusActCfg'> | null {
    return ActOperationData.IGTemplateCfg.get(activityId) ?? null;
  }

  static getActivityCfg<Row extends KindRow = KindRow>(activityId: number): Table<Row> | null {
    return (ActOperationData.IGActivityCfg.get(activityId) as Table<Row> | undefined) ?? null;
  }
}

function parseRow(text: string): unknown[] | null {
  const cells: unknown = AUtils.isJSON(text) && JSON.parse(text);
  return Array.isArray(cells) ? cells : null;
}

/** Some templates write numbers as text. */
function withNumbers<Row extends object>(row: Row, ...columns: (keyof Row)[]): Row {
  return { ...row, ...Object.fromEntries(columns.map(column => [column, Number(row[column])])) };
}

function byActivity(rows: readonly KindRow[]): Map<number, Table<KindRow>> {
  const tables = new Map<number, Table<KindRow>>();
  for (const each of rows) {
    const row = withNumbers(each, 'id', 'busActId', 'num');
    getOrCreate(tables, row.busActId, (): Table<KindRow> => ({}))[row.id] = row;
  }
  return tables;
}
