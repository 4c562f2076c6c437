import type { Colour } from '../draw/colour';
import { sheet } from '../draw/svg';
import { eveningMountains } from '../scenery/eveningMountains';
import type { Picture } from './pictures';

/** The frame levels of skins, and their colours. */
export const SKIN_STYLES: [level: number, colour: Colour][] = [
  [4, '#9a5ad8'],
  [5, '#e89a30'],
  [7, '#52b8e8'],
];

export default (): Picture[] =>
  SKIN_STYLES.map(([level, colour]) => ({
    address: `res/assets/aimages/hero/heroSkin_bg${level}.png`,
    svg: sheet(608, 550, eveningMountains(608, 550, colour, level)),
    scale: 1,
  }));
