import type { Svg } from '../draw/svg';
import { battlePictures } from './battle';
import { cityPictures } from './city';
import { commonPictures } from './common';
import { functionPictures } from './functions';
import { guidePictures } from './guide';
import { hangUpPictures } from './hangUp';
import { rosterPictures } from './heroes';
import { heroScreenPictures } from './heroScreen';
import { iconPictures } from './icons';
import { lineupPictures } from './lineup';
import { offerPictures } from './offers';
import { rewardPictures } from './rewards';
import { startPictures } from './start';

/** A picture that is loaded by itself. */
export interface Picture {
  address: string;
  /** The whole drawing. */
  svg: Svg;
  /** Pixels for each unit of the stage. */
  scale: number;
  /** Of a JPEG, 1 to 100. */
  quality?: number;
  /** Shows only this part of the drawing, in its units. What lies outside must still be drawn: renderers need it. */
  part?: { left: number; top: number; width: number; height: number };
}

export const pictures = (): Picture[] => [
  ...startPictures(),
  ...commonPictures(),
  ...battlePictures(),
  ...cityPictures(),
  ...functionPictures(),
  ...guidePictures(),
  ...hangUpPictures(),
  ...heroScreenPictures(),
  ...iconPictures(),
  ...lineupPictures(),
  ...offerPictures(),
  ...rosterPictures(),
  ...rewardPictures(),
];
