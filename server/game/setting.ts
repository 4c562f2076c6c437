import { tables } from '../tables';

/** A number among the global settings, 0 without one. */
export const setting = (id: number): number => tables.GlobalCfg.get(id)?.intValue ?? 0;
