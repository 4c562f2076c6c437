import { tables } from '../tables';

/** The integer value of a global setting, or 0. */
export const setting = (id: number): number => tables.GlobalCfg.get(id)?.intValue ?? 0;
