import type { AView } from '../base/AView';
import { LRUCache } from '../utils/LRUCache';

const views = new LRUCache<AView>(10);

/** Views that are hidden instead of destroyed when they leave the stack. */
export const FormCache = {
  pack: (key: string, view: AView): void => void views.pack(key, view),
  get: (key: string): AView | '' => views.get(key),
  exist: (key: string): boolean => views.get(key) !== '',
  remove: (key: string): void => views.remove(key),
  removeAll: (): void => views.removeAll(),
};
