import type { Colour } from '../draw/colour';
import { CAMPS, JOB_GLYPHS } from '../draw/palette';
import { sheet } from '../draw/svg';
import { squareBadge } from '../icons/glyphIcon';
import { ALTAR, altar, type Platform } from '../scenery/altar';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

const TALENTS = 8;

const backdrop = (path: string, colour: Colour, ...platforms: Platform[]): Picture => ({
  address: `res/assets/aimages/${path}.jpg`,
  svg: sheet(ALTAR.width, ALTAR.height, altar(colour, platforms)),
  scale: 1,
});

const talent = (_: unknown, i: number): Picture =>
  iconPicture(`skillIcon/talent_${i + 1}`, squareBadge(JOB_GLYPHS[1 + (i % 5)], CAMPS[1 + (i % 6)].colour, 48));

export default (): Picture[] => [
  backdrop('hero/bg_1010', '#9a55ea', [375, 820, 200]),
  backdrop('hero/bg_1012', '#35b8ea', [205, 826, 112], [545, 826, 112]),
  backdrop('hero/bg_1013', '#3fd0a0', [375, 874, 150]),
  backdrop('bg/heroCompose_bg', '#ff9a3a', [375, 750, 180]),
  ...Array.from({ length: TALENTS }, talent),
];
