import { at, type Svg } from '../draw/svg';
import { hero, inHand } from '../heroes/hero';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { PLACES } from '../scenery/places/places';

export const SPOILS = { width: 650, height: 150 };

/** A team leaves the dungeon with what it has won. */
export function spoils(): Svg {
  const { width, height } = SPOILS;
  return framed(
    cutCorners(3, 3, width - 6, height - 6, 14),
    [
      at(430, height - 34, PLACES.vault('#8a4be0'), 0.72),
      at(150, height - 10, hero('狐灯', 0.42, 'run', { holds: inHand('bag', 92) })),
      at(310, height - 10, hero('赤獠', 0.34, 'lift', { holds: inHand('chest', 100) })),
      at(460, height - 10, hero('星杖翁', 0.42, 'run')),
    ],
    6,
  );
}
