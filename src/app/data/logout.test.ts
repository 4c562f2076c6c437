import { expect, it } from 'vitest';
import { RESET_AT_LOGOUT } from '#app/session/resetAtLogout';
import { features } from '../../generated/features';

type Store = Record<string, unknown> & { clear?(): void };

/** Fields that survive a logout: registered rules, server-wide times, and what happens once per page. */
const STAYS: Record<string, string[]> = {
  BattleData: ['maxRound'],
  RedPointData: ['handerMap'],
  SevenLoginData: ['popPanel'],
  WorldBossData: ['nextOpenTime', 'closeTime'],
  YuanZhengData: ['beginTime', 'endTime'],
};
/** Constants are written with a capital. */
const isState = (store: Store, field: string): boolean => typeof store[field] !== 'function' && !/^[A-Z]/.test(field);

const isStore = (name: string, value: unknown): value is Store => typeof value === 'function' && name.endsWith('Data');
const stores = features.flatMap(module => Object.entries(module)).filter(([name, value]) => isStore(name, value));

/** A marker value for a player's state. Some stores call `clear` or `destroy` on what they held. */
const TRACE = { clear() {}, destroy() {} };

/** Puts the marker into a field. */
function stain(store: Store, field: string): void {
  const value = store[field];
  if (value instanceof Map) value.set('stain', TRACE);
  else if (value instanceof Set) value.add(TRACE);
  else if (Array.isArray(value)) value.push(TRACE);
  else if (value && typeof value === 'object') Object.assign(value, { stain: TRACE });
  else store[field] = typeof value === 'boolean' ? !value : 'stain';
}

it.each(stores)('%s is empty after a logout', (name, value) => {
  const store = value as Store;
  const fields = Object.keys(store).filter(key => isState(store, key) && !STAYS[name]?.includes(key));
  if (!fields.length) return;
  const before = structuredClone(fields.map(field => store[field]));
  for (const field of fields) stain(store, field);
  expect(RESET_AT_LOGOUT, 'add it to src/app/session/resetAtLogout.ts').toContain(store);
  store.clear!();
  expect(fields.map(field => store[field])).toEqual(before);
});
