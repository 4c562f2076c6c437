import type { Picture } from '../draw/Drawing';

/** Pictures by address: loose ones, and those packed into atlases. */
export const pictures = {
  /** The picture, if it is in memory. */
  get(_address: string): Picture | null {
    return null;
  },
  load(_address: string, _owner: object, _done: (picture: Picture | null) => void): void {},
};
