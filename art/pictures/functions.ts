import { at, sheet } from '../draw/svg';
import { ICON, type IconName, icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import type { Picture } from './pictures';

/** The size of the ring round each sign. */
const RING = 72;
const SIGN = 46;
const FOLDERS = { funcIcon: 84, bigFuncIcon: 140 };

/** The icons of the functions: small for lists, large for the window that announces a new one. */
const functionPictures = (): Picture[] =>
  Object.entries(FOLDERS).flatMap(([folder, size]) =>
    (Object.keys(ICON) as IconName[]).map(name => ({
      address: `res/assets/icon/${folder}/${name}.png`,
      svg: sheet(size, size, at(size / 2, size / 2, activityRing() + icon(name, SIGN), size / RING)),
      scale: 1.5,
    })),
  );

export default functionPictures;
