import { at, rect } from '../draw/svg';
import { text } from '../draw/text';
import { figure, POSES, type Pose } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import type { Preview } from './preview';

/** One for each way of holding a weapon. */
const HEROES = ['烬羽', '赤獠', '石楠', '星杖翁', '炉心', '潜流'];
const NAMES = Object.keys(POSES) as Pose[];
const STEP = { x: 230, y: 270 };

/** Every pose of a figure. */
const poses: Preview = {
  width: NAMES.length * STEP.x,
  height: HEROES.length * STEP.y + 20,
  draw() {
    const shown = HEROES.flatMap((name, row) =>
      NAMES.map((pose, i) =>
        at(STEP.x * (i + 0.5), STEP.y * (row + 0.94), [
          figure(heroNamed(name), pose, { scale: 0.6 }),
          text(0, 24, pose, { size: 16, anchor: 'middle' }),
        ]),
      ),
    );
    return rect(0, 0, this.width, this.height, 0, { fill: '#4a5b90' }) + shown.join('');
  },
};

export default poses;
