import type { Colour } from '../draw/colour';
import { CAMPS, JOB_GLYPHS } from '../draw/palette';
import { type Svg, sheet } from '../draw/svg';
import { squareBadge } from '../icons/glyphIcon';
import { ALTAR, type Platform, platform } from '../scenery/altar';
import { clockwork } from '../scenery/altars/clockwork';
import { mirrors } from '../scenery/altars/mirrors';
import { moonGate } from '../scenery/altars/moonGate';
import { sunShrine } from '../scenery/altars/sunShrine';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

const TALENTS = 8;

const backdrop = (path: string, scene: Svg, colour: Colour, ...platforms: Platform[]): Picture => ({
  address: `res/assets/aimages/${path}.jpg`,
  svg: sheet(ALTAR.width, ALTAR.height, [scene, ...platforms.map(each => platform(each, colour))]),
  scale: 1,
});

const talent = (_: unknown, i: number): Picture =>
  iconPicture(`skillIcon/talent_${i + 1}`, squareBadge(JOB_GLYPHS[1 + (i % 5)], CAMPS[1 + (i % 6)].colour, 48));

export default (): Picture[] => [
  backdrop('hero/bg_1010', moonGate(), '#9a55ea', [375, 820, 200]),
  backdrop('hero/bg_1012', mirrors(), '#35b8ea', [205, 826, 112], [545, 826, 112]),
  backdrop('hero/bg_1013', clockwork(), '#3fd0a0', [375, 874, 150]),
  backdrop('bg/heroCompose_bg', sunShrine(), '#ff9a3a', [375, 750, 180]),
  ...Array.from({ length: TALENTS }, talent),
];
