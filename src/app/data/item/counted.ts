import type { Table } from '#core/config/C';

/** Things that are alike are counted in one record, by their row in a table. Keys are always numbers. */
export type Counted<R extends { num: number }> = Record<number, R | undefined>;

export function gain<R extends { num: number }>(owned: Counted<R>, id: number, record: R): void {
  const held = owned[id];
  if (held) held.num += record.num;
  else owned[id] = { ...record };
}

/** Subtracts an amount. False if none was owned. */
export function lose<R extends { num: number }>(owned: Counted<R>, id: number, num: number): boolean {
  const held = owned[id];
  if (!held) return false;
  held.num -= num;
  if (held.num <= 0) delete owned[id];
  return true;
}

/** What there is at least one of, with its rows; ids ascend. */
export function withRows<R extends { num: number }, Row>(owned: Counted<R>, table: Table<Row>): [R, Row][] {
  const found: [R, Row][] = [];
  for (const [id, record] of Object.entries(owned)) {
    const row = table[id];
    if (record?.num && row) found.push([record, row]);
  }
  return found;
}
