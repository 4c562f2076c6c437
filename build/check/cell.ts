import { columns, type TableName } from '#formats/records';
import { files } from '../../server/tables';
import type { Problem } from './problem';

type Rows = Readonly<Record<string, readonly object[]>>;

/** A fault in a table's cell, with the file that wrote it. */
export function cellProblem(table: TableName, key: unknown, column: string, reason: string): Problem {
  const [keyColumn] = columns(table);
  const isWritten = (row: object): boolean => {
    const cells = row as Record<string, unknown>;
    return cells[keyColumn] === key && cells[column] !== undefined;
  };
  const [file] = files.find(([, exported]) =>
    [exported].flat().some(part => (('mode' in part ? part.seeds : part) as Rows)[table]?.some(isWritten)),
  )!;
  return { file: file.replace('./', 'server/tables/'), node: `${table} ${key}: ${column}`, reason };
}
