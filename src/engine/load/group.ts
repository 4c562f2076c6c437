import { later } from '../time';
import { files } from './files';
import { pictures } from './pictures';

type Load = (address: string, owner: object, done: (item: unknown) => void, urgent: boolean) => void;

/** Loaders by file extension. */
export const kinds: Record<string, Load> = {
  atlas: pictures.loadAtlas,
  jpg: pictures.load,
  json: files.loadJson,
  png: pictures.load,
  prefab: files.loadScene,
  scene: files.loadScene,
};

export interface GroupEvents {
  /** The part that has arrived, 0 to 1. */
  progress?(part: number): void;
  /** Called for each file, with null if it failed. */
  arrived?(address: string, item: unknown): void;
  done?(): void;
}

/** Loads files of any kinds together. `done` runs once, after the last one, unless the load is cancelled. */
export function loadGroup(list: readonly string[], owner: object, events: GroupEvents, urgent = true): void {
  const whole = new Set(list);
  const left = new Set(list);
  const advance = () => {
    try {
      events.progress?.(whole.size ? 1 - left.size / whole.size : 1);
    } finally {
      if (!left.size) events.done?.();
    }
  };
  if (!whole.size) later.call(owner, advance);
  for (const address of whole) {
    const arrive = (item: unknown) => {
      left.delete(address);
      try {
        events.arrived?.(address, item);
      } finally {
        advance();
      }
    };
    const load = kinds[address.slice(address.lastIndexOf('.') + 1)] ?? files.loadBytes;
    load(address, owner, arrive, urgent);
  }
}
