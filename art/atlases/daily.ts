import { banner } from '../daily/banner';
import { themes } from '../daily/themes';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, linear, rect } from '../draw/svg';
import { bronze } from '../kit/outline';
import { titlePlate } from '../kit/plate';

/** The bar from which the tabs hang. Its upper part shows only beside a notch. */
const rail = () =>
  rect(0, 0, 20, 100, 0, { fill: linear(['#151c33', '#34426b']) }) + rect(0, 93, 20, 7, 0, { fill: bronze() });

const daily = (): Sprites => ({
  ...Object.fromEntries(themes().map(({ prize }, i) => [`daily_${i + 1}`, centred(96, 96, prize)])),
  banner: sprite(170, 200, banner('#3d4788', '#7884c8', 176)),
  banner_on: sprite(170, 200, banner('#8a3cb4', '#f0bd55', 188)),
  rail: { ...sprite(20, 100, rail()), stretches: true },
});

/** The title's plate, which the team dungeon shares. */
const teamCopy = (): Sprites => ({ teamCopy_bg_1: sprite(380, 68, at(1.5, 1.5, titlePlate(377))) });

export default { daily, teamCopy };
