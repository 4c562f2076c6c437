import { battle, battleBar, battleNum } from '../atlases/battle';
import { beastHead, medalPicture, TOTEMS } from '../battle/beasts';
import { at, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import type { Preview } from './preview';

const WIDTH = 1500;
const HEIGHT = 1700;

/** All pictures of battles, in rows. */
function all(): Svg {
  const rows: Svg[] = [];
  let x = 20;
  let y = 20;
  let high = 0;
  const put = (width: number, height: number, art: Svg, name: string) => {
    if (x + width > WIDTH - 20) {
      x = 20;
      y += high + 40;
      high = 0;
    }
    rows.push(at(x, y, art) + text(x, y + height + 14, name, { size: 12 }));
    x += Math.max(width, 60) + 24;
    high = Math.max(high, height);
  };
  for (const [name, { width, height, art }] of Object.entries({ ...battleBar(), ...battleNum(), ...battle() }))
    put(width, height, art, name);
  for (let totem = 1; totem <= TOTEMS; totem++) {
    put(100, 100, at(50, 50, beastHead(totem)), `head ${totem}`);
    put(100, 100, at(50, 50, medalPicture(totem)), `medal ${totem}`);
  }
  return rows.join('');
}

const battlePreview: Preview = {
  width: WIDTH,
  height: HEIGHT,
  draw: () => rect(0, 0, WIDTH, HEIGHT, 0, { fill: '#5a6a54' }) + all(),
};

export default battlePreview;
