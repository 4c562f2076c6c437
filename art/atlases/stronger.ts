import { shape } from '../draw/ink';
import { centred, type Sprites } from '../draw/sprite';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { disc } from '../warSpirit/emblems';

const badge = (glyph: string, matter: Materials) =>
  centred(92, 92, disc(44, '#3a5aa8') + glyphIcon(glyph, matter, { size: 57 }));

const stronger = (): Sprites => ({
  question: badge('scroll-quill', 'paper'),
  arrow: centred(32, 32, shape('M-13 8L0 -9L13 8Z', '#4a9af0', 2.5)),
});

/** The pictures of the market guide. */
const shop = (): Sprites => ({
  guide_gold: badge('shop', 'gold'),
  guide_soul: badge('duality-mask', 'violet'),
  guide_arena: badge('crossed-swords', 'steel'),
  guide_spirit: badge('spark-spirit', 'sea'),
});

export default { stronger, shop };
