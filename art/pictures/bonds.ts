import { clip, group, rect, sheet } from '../draw/svg';
import { bronze } from '../kit/outline';
import { eveningMountains } from '../scenery/eveningMountains';
import type { Picture } from './pictures';

const COLOURS = ['#9a5ad8', '#e8642a', '#2f8ae0', '#3fb878', '#f0c040'];

export default (): Picture[] =>
  COLOURS.map((colour, i) => ({
    address: `res/assets/aimages/fetter/fetter_${i + 1}.png`,
    svg: sheet(700, 250, [
      group(eveningMountains(700, 250, colour, i + 1), { clipPath: clip(rect(3, 3, 694, 244, 18)) }),
      rect(3, 3, 694, 244, 18, { fill: 'none', stroke: bronze(), strokeWidth: 5 }),
    ]),
    scale: 1,
  }));
