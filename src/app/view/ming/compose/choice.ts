import { takeFirst } from '#app/utils/records';
import type { MingCopy } from '#app/view/ming/MingRosolveItem';
import { mingCopies } from '#app/view/ming/rules';
import { C, rowsOf } from '#core/config/C';
import type { Cfg } from '#formats/records';

export const MAX_CHOSEN = 5;
const MIN_CHOSEN = 2;

/** The qualities that can be composed, in the table's order. */
export const composeQualities = (): number[] => [...new Set(rowsOf(C.MingComCfg).map(({ quality }) => quality))];

/** The first of the qualities of which the bag holds enough for a compose. */
export function firstUsable(qualities: readonly number[]): number | undefined {
  const copies = mingCopies();
  return qualities.find(quality => copies.filter(row => row.quality === quality).length >= MIN_CHOSEN);
}

/** The slot type that a full choice shares, else 0. */
export function sharedType(ids: readonly number[]): number {
  const types = new Set(ids.map(id => C.MingCfg[id]!.type));
  return ids.length === MAX_CHOSEN && types.size === 1 ? [...types][0] : 0;
}

/** Of several matching recipes the last one counts. */
export function recipeFor(ids: readonly number[]): Cfg<'MingComCfg'> | undefined {
  if (ids.length < MIN_CHOSEN) return undefined;
  const { quality } = C.MingCfg[ids[0]]!;
  const matching = rowsOf(C.MingComCfg).filter(
    row => row.quality === quality && row.num === ids.length && row.type === sharedType(ids),
  );
  return matching[matching.length - 1];
}

/** The lowest levels of the lowest usable quality. Empty when there is none. */
export function autoChoice(): number[] {
  const quality = firstUsable(composeQualities().sort((a, b) => a - b));
  const copies = mingCopies().filter(row => row.quality === quality);
  copies.sort((a, b) => a.lv - b.lv || a.type - b.type);
  return copies.slice(0, MAX_CHOSEN).map(({ mingId }) => mingId);
}

/** Takes the chosen inscriptions out of the bag's: those that it still holds, and the rest. */
export function takeOut(chosen: readonly number[]): { held: number[]; rest: Cfg<'MingCfg'>[] } {
  const rest = mingCopies();
  const held = chosen.filter(id => takeFirst(rest, ({ mingId }) => mingId === id));
  return { held, rest };
}

/** The picker's cells: the chosen inscriptions first, also outside the filter. Type 0 is any. */
export function pickerRows(chosen: readonly number[], quality: number, type: number): MingCopy[] {
  const free = takeOut(chosen).rest.filter(row => row.quality === quality && (!type || row.type === type));
  const cells = (rows: Cfg<'MingCfg'>[], selected: boolean): MingCopy[] =>
    rows.sort((a, b) => a.lv - b.lv || a.quality - b.quality || a.type - b.type).map(row => ({ row, selected }));
  return [
    ...cells(
      chosen.map(id => C.MingCfg[id]!),
      true,
    ),
    ...cells(free, false),
  ];
}
