import { stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { icon } from '../icons/icon';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { heather, pine } from '../scenery/plants';
import { cloud, glow, ridge, sky } from '../scenery/sky';

export const BAD_LUCK = { width: 630, height: 150 };

/** It rains on one hero alone, while another draws a prize in the sun. */
export function badLuck(): Svg {
  const { width, height } = BAD_LUCK;
  const random = rng(4);
  const drops = Array.from({ length: 26 }, () => {
    const [x, y] = [122 + random() * 190, 56 + random() * 74].map(oneDecimal);
    return `M${x} ${y}l-5 14`;
  });
  return framed(
    cutCorners(3, 3, width - 6, height - 6, 14),
    [
      sky(width, height, ['#4a6ab0', [0.6, '#9ac0dc'], '#ffe6c0']),
      glow(470, 30, 190, '#fff4c8', 0.9),
      ridge(width, 118, 24, 5, '#7fae6a', height, 60),
      at(30, 136, pine(0.9, '#4f8f78')) + at(604, 138, pine(1, '#4f8f78')),
      at(212, 140, hero('渡船人', 0.36, 'sit', { mood: 'weary', holds: '' })),
      at(112, 58, cloud(210, 5, { colour: '#8a94b8', under: '#4f5880' })),
      stroke(drops.join(''), '#d8f0ff', 3, 0.9),
      at(460, 140, hero('狐灯', 0.36, 'cheer', { holds: '' })) + at(536, 110, icon('chest', 62)),
      at(330, 146, heather(70, 4), 0.8),
    ],
    6,
  );
}
