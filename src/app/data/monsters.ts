import { C } from '#core/config/C';
import type { Cfg } from '#formats/records';

/** The monsters of a group, in the order of their slots. */
export function monstersOf(group: number): Cfg<'MonsterCfg'>[] {
  const { m1, m2, m3, m4, m5, m6 } = C.MonsterGroupCfg[group] ?? {};
  return [m1, m2, m3, m4, m5, m6].flatMap(id => C.MonsterCfg[id ?? 0] ?? []);
}
