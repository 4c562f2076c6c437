import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import type { Theme } from './backdrop';

/** The dungeons of gold, upgrade, heroes and inscriptions. */
export const themes = (): Theme[] => [
  { colour: '#ffc04a', sky: '#8a5478', ground: '#9a7a4a', prize: icon('coin') },
  { colour: '#5fe0b0', sky: '#2a6a86', ground: '#4a8a62', prize: icon('potion') },
  { colour: '#ff7a52', sky: '#7a2c56', ground: '#7a4c56', prize: icon('helm') },
  { colour: '#b98aff', sky: '#34348a', ground: '#4c508e', prize: glyphIcon('rune-stone', 'violet', { size: 88 }) },
];
