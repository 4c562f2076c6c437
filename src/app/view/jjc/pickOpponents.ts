import { AUtils } from '#app/utils/AUtils';

const SHOWN = 3;

/** Any three of the offered opponents. Those already `shown` stay as long as all of them are offered. */
export function pickOpponents<T>(offered: readonly T[], idOf: (one: T) => number, shown: readonly T[] = []): T[] {
  const kept = shown.flatMap(one => offered.find(other => idOf(other) === idOf(one)) ?? []);
  if (kept.length === Math.min(SHOWN, offered.length)) return kept;
  const left = [...offered];
  return offered.slice(0, SHOWN).map(() => AUtils.arrayRemoveAt(left, AUtils.random(0, left.length - 1))!);
}
