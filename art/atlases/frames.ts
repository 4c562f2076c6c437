/** Frames and marks of items and heroes. The numbers in their names are the tables' quality, camp and job. */
import { CAMPS, JOB_GLYPHS, QUALITY } from '../draw/palette';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, group, path, rect, type Svg } from '../draw/svg';
import { CARD, campMark, jobMark } from '../heroes/portrait';
import { roundBadge } from '../icons/glyphIcon';
import { frameOpening, ITEM_SIZE, itemFrame, qualityGround, qualityRing } from '../kit/quality';

/** The size of an item on the screens. */
const CELL = 121;
/** Crests and wings reach this far beyond the frame. */
const CREST = 16;

const item = (art: Svg): Sprite => sprite(CELL, CELL, at(0, 0, art, CELL / ITEM_SIZE), CREST);
/** Table qualities start at 1, `QUALITY` at 0. The shift gives a frame the colour of its item's name. */
const byQuality = (prefix: string, draw: (step: number) => Sprite): Sprites =>
  Object.fromEntries(QUALITY.map((_, quality) => [prefix + quality, draw(Math.max(0, quality - 1))]));

/** Mask that clips a picture to the opening of a frame. */
const mask = (w: number, h: number, scale: number): Sprite =>
  sprite(w * scale, h * scale, at(0, 0, path(frameOpening(w, h), { fill: '#fff' }), scale));

const itemFrames = (): Sprites => ({
  item_frame: item(itemFrame(0)),
  item_frame_gray: item(group(itemFrame(0), { opacity: 0.75 })),
  ...byQuality('item_frame_', quality => item(itemFrame(quality))),
  item_mask: mask(ITEM_SIZE, ITEM_SIZE, CELL / ITEM_SIZE),
});

const { width, height } = CARD;
/** Dark overlay on a hero card that is not available. */
const veil = (): Sprite => sprite(width, height, path(frameOpening(width, height), { fill: '#0b0d20', opacity: 0.62 }));
const heroFrames = (): Sprites => ({
  ...byQuality('hero_bg_', quality => sprite(width, height, qualityGround(width, height, quality))),
  ...byQuality('hero_frame_', quality => sprite(width, height, qualityRing(width, height, quality), CREST)),
  hero_mask_6: veil(),
});

const numbered = (prefix: string, count: number, size: number, draw: (n: number) => Svg): Sprites =>
  Object.fromEntries(Array.from({ length: count - 1 }, (_, i) => [prefix + (i + 1), centred(size, size, draw(i + 1))]));
const all = (): Svg => roundBadge('plain-circle', '#8fa2cf', 18, 0) + allCamps();
/** Six dots in a ring: any camp. */
const allCamps = (): Svg =>
  CAMPS.slice(1)
    .map(({ colour }, i) => {
      const angle = (i * Math.PI) / 3 - Math.PI / 2;
      const [x, y] = [Math.cos(angle) * 8.4, Math.sin(angle) * 8.4].map(n => +n.toFixed(1));
      return rect(x - 3, y - 3, 6, 6, 3, { fill: colour, stroke: '#fffdf2', strokeWidth: 1 });
    })
    .join('');
const heroMarks = (): Sprites => ({
  ...numbered('heroType_', CAMPS.length, 42, camp => campMark(camp, 18)),
  ...numbered('big_heroType_', CAMPS.length, 66, camp => campMark(camp, 30)),
  ...numbered('heroJob_', JOB_GLYPHS.length, 42, job => jobMark(job, 17)),
  type_all: centred(42, 42, all()),
});

export default { itemFrame: itemFrames, heroFrame: heroFrames, heroType: heroMarks };
