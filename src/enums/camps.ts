/** The camps of heroes. */
export const CAMPS = [1, 2, 3, 4, 5, 6] as const;
/** Stands for heroes of any camp. */
export const ALL_CAMPS = 0;
