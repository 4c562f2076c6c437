export enum ArraySort {
  UPPER = 1,
  /** The largest first. */
  LOWER = 2,
}

type Sortable = number | boolean | undefined;
type SortKey<T> = { [K in keyof T]-?: T[K] extends Sortable ? K : never }[keyof T];

/** Sorts lists in place by numbers and flags of their elements, and gives them back. */
export const SortTools = {
  /** The first field that differs decides. */
  MoreKeysSorter<T>(list: T[], fields: readonly SortKey<T>[], orders: readonly ArraySort[]): T[] {
    return list.sort((a, b) => {
      for (const [i, field] of fields.entries()) {
        const difference = Number(a[field] ?? 0) - Number(b[field] ?? 0);
        if (difference) return orders[i] === ArraySort.LOWER ? -difference : difference;
      }
      return 0;
    });
  },

  sortMap: <T>(list: T[], field: SortKey<T>, ascending = true): T[] =>
    SortTools.MoreKeysSorter(list, [field], [ascending ? ArraySort.UPPER : ArraySort.LOWER]),
};
