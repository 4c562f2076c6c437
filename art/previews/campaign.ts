import { CHAPTER } from '#formats/chapter';
import { hangUp } from '../atlases/hangUp';
import { chapterLandscape } from '../campaign/chapterLandscape';
import { chapterIsland } from '../campaign/chapterMap';
import { CHAPTER_PALETTES } from '../campaign/chapterPalettes';
import { MEADOW, meadow } from '../campaign/meadow';
import { at, rect, type Svg } from '../draw/svg';
import type { Preview } from './preview';

const SMALL = 0.56;
const STEP = CHAPTER.width * SMALL + 10;
const WIDTH = STEP * CHAPTER_PALETTES.length + 10;

const pieces = (): Svg => {
  let x = 20;
  let y = 0;
  return Object.values(hangUp())
    .map(({ width, art }) => {
      if (x + width > WIDTH - 20) [x, y] = [20, y + 190];
      const drawn = at(x, y, art);
      x += Math.max(width, 70) + 24;
      return drawn;
    })
    .join('');
};

/** All chapters with their meadows, the isles of the map, and the pieces of the page. */
const campaign: Preview = {
  width: WIDTH,
  height: 2000,
  draw: () =>
    rect(0, 0, WIDTH, 2000, 0, { fill: '#5a6a94' }) +
    CHAPTER_PALETTES.map(
      (climate, i) =>
        at(10 + i * STEP, 10, chapterLandscape(climate), SMALL) +
        at(10 + i * STEP, 20 + CHAPTER.height * SMALL, meadow(climate), SMALL),
    ).join('') +
    Array.from({ length: 10 }, (_, i) =>
      at(10 + i * 212, 40 + (CHAPTER.height + MEADOW.height) * SMALL, chapterIsland(i + 1), 0.84),
    ).join('') +
    at(0, 1330, pieces()),
};

export default campaign;
