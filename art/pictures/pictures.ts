import type { Svg } from '../draw/svg';
import { battlePictures } from './battle';
import { cityPictures } from './city';
import { commonPictures } from './common';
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
}

export const pictures = (): Picture[] => [
  ...startPictures(),
  ...commonPictures(),
  ...battlePictures(),
  ...cityPictures(),
  ...guidePictures(),
  ...hangUpPictures(),
  ...heroScreenPictures(),
  ...iconPictures(),
  ...lineupPictures(),
  ...offerPictures(),
  ...rosterPictures(),
  ...rewardPictures(),
];
