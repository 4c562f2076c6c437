import { gem, shape, stroke } from '../draw/ink';
import { at, path, type Svg } from '../draw/svg';
import { icon } from '../icons/icon';
import { bronze } from '../kit/outline';

const shield = (i: number): string =>
  `M${-58 + i} ${-42 + i}H${58 - i}V18Q${58 - i} ${62 - i} 0 ${86 - i * 1.3}Q${-58 + i} ${62 - i} ${-58 + i} 18Z`;

const wing = (): Svg =>
  [0, 1, 2]
    .map(i =>
      shape(
        `M50 ${i * 22 - 24}L${88 - i * 7} ${i * 26 - 46}Q${88 - i * 7} ${i * 24 - 6} 50 ${i * 22 + 8}Z`,
        '#f2c14e',
        3,
      ),
    )
    .reverse()
    .join('');

/** A crowned shield with room for a level. Centred, 180 wide. */
export const crest = (): Svg =>
  wing() +
  `<g transform="scale(-1 1)">${wing()}</g>` +
  path(shield(-3), { fill: '#1d100c' }) +
  path(shield(0), { fill: bronze() }) +
  shape(shield(8), '#7a34b8', 3) +
  stroke(shield(15), '#ffd873', 1.6, 0.7) +
  gem(0, 80, 7, '#e63b36') +
  at(0, -56, icon('crown', 70));
