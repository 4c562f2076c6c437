import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import type { DropItem } from '#formats/records/forms';

/** The kind of an entry that stands for a whole group of drops. */
export const DROP_GROUP = 999;

/** What a `DropCfg` row can yield now. */
export function dropsOf(id: number): DropItem[] {
  const row = C.DropCfg[id];
  if (!row) sayError('cropCfg == null', id);
  const all = (row?.dropItems ?? []).flatMap(drop =>
    drop.attr === DROP_GROUP ? (C.DropGroupCfg[drop.id]?.drops ?? []) : drop,
  );
  return all.filter(({ prob, activityid }) => prob && (!activityid || ports.activities.isOpen(activityid)));
}
