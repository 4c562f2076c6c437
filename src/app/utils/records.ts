import { TUtils } from '#client/tools/TUtils';

// Copies and conversions of lists and records.

export const { objectLength } = TUtils;

export const evaluate = (target: object, source: object): unknown => Object.assign(target, source);

export const arrayRemoveAt = <T>(list: T[], index: number): T | undefined => list.splice(index, 1)[0];

/** Removes the first element that fits. */
export function takeFirst<T>(list: T[], fits: (element: T) => boolean): T | undefined {
  const index = list.findIndex(fits);
  return index < 0 ? undefined : arrayRemoveAt(list, index);
}

/** Whether two lists stand for the same ids, in any order. */
export function haveSameIds<T>(list: readonly T[], other: readonly T[], idOf: (element: T) => number): boolean {
  const [ids, otherIds] = [list, other].map(elements => elements.map(idOf).sort((a, b) => a - b));
  return ids.join() === otherIds.join();
}

export function arrayInsertAt<T>(list: T[], index: number, added: T | readonly T[]): T[] {
  list.splice(index, 0, ...([added].flat() as T[]));
  return list;
}

/** Leaves out functions. Unless it is deep, the copy shares lists and records with the original. */
export const copyDict = <T>(value: T, deep = false): T =>
  isObject(value) ? (copyDict2(emptyLike(value), value, deep) as T) : value;

/** Merges a record into another one. */
export function copyDict2<T extends object>(target: T, source: unknown, deep = false): T {
  const fields = target as Record<string, unknown>;
  for (const [name, value] of isObject(source) ? Object.entries(source) : []) {
    if (typeof value === 'function') continue;
    const held = fields[name];
    fields[name] = deep && isObject(value) ? copyDict2(isObject(held) ? held : emptyLike(value), value, true) : value;
  }
  return target;
}

/** Copies the fields of a record into another one, by default a new one. */
export const copyDeepObj = (source: object, target: object = {}): object =>
  Object.assign(target, copyDict(source, true));

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
const emptyLike = (value: object): object => (Array.isArray(value) ? [] : {});
