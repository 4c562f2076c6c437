import { centred, type Sprites } from '../draw/sprite';
import { glyphIcon, type Material } from '../icons/glyphIcon';

const icon = (glyph: string, material: Material) => centred(48, 48, glyphIcon(glyph, material, { size: 42 }));

const videoStudio = (): Sprites => ({
  data: icon('histogram', 'sea'),
  share: icon('share', 'leaf'),
  collect: icon('round-star', 'steel'),
  collect_on: icon('round-star', 'gold'),
  like: icon('hearts', 'steel'),
  like_on: icon('hearts', 'ruby'),
});

export default { videoStudio };
