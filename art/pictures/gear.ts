import { glyph } from '../draw/glyph';
import { at, group, path, type Svg, sheet } from '../draw/svg';
import { goldText } from '../draw/text';
import {
  CASTING,
  castingAltar,
  comparisonStage,
  forge,
  MING_CIRCLE,
  MING_TAB,
  mingCircle,
  mingTab,
  PAGE,
  runeHall,
  STAGE,
} from '../gear/scenery';
import { inscription, inscriptionSign } from '../icons/inscription';
import { heroTitle } from './heroScreen';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

const scene = (file: string, { width, height }: { width: number; height: number }, art: Svg): Picture => ({
  address: `res/assets/aimages/bg/${file}`,
  svg: sheet(width, height, art),
  scale: 1,
});

/** The icon in an empty slot. */
const OUTLINES = {
  attack: 'broadsword',
  armor: 'armor-vest',
  shoes: 'leather-boot',
  necklace: 'tribal-pendant',
  shenqi: 'crystal-wand',
};
const outline = (name: string): Svg =>
  at(
    0,
    0,
    group(path(glyph(name), { fill: '#39405e', opacity: 0.6 }), { transform: 'translate(-256 -256)' }),
    84 / 512,
  );

/** Preview of a compose result. Type 0 is a random type. */
const preview = (quality: number, type: number): Svg =>
  inscription(quality, type || 4) + (type ? inscriptionSign(type, quality) : goldText(0, 0, '?', { size: 48 }));

export default (): Picture[] => [
  scene('equip_compose_bg.jpg', PAGE, forge()),
  scene('ming_compose_bg.jpg', PAGE, runeHall()),
  scene('ming_circle.png', MING_CIRCLE, mingCircle()),
  scene('ming_tab_bg.jpg', MING_TAB, mingTab()),
  scene('casting_bg.jpg', CASTING, castingAltar()),
  scene('gear_stage.png', STAGE, comparisonStage()),
  heroTitle('cast_open_succ', '解锁成功'),
  heroTitle('cast_up_succ', '铸魂成功'),
  ...Object.entries(OUTLINES).map(([slot, name]) => iconPicture(`equipIcon/equip_${slot}`, outline(name))),
  ...[3, 4, 5].flatMap(quality =>
    [0, 1, 2, 3, 4, 5].map(type => iconPicture(`itemIcon/ming_preview_${quality}_${type}`, preview(quality, type))),
  ),
];
