import { START, TRAVELLER } from '#formats/startPicture';
import { at, rect, sheet } from '../draw/svg';
import { LOGO, logo } from '../scenery/logo';
import { startPicture, TRAVELLERS, traveller } from '../scenery/start';
import type { Picture } from './pictures';

/** Pixels per stage unit. As fine as most phones, since the start screen is the first impression. */
const FINE = 4 / 3;

/** Tints of the start picture for platform builds that have a picture and a logo of their own. */
const LIGHTS = { mv_tarnios_bg: '#ff7a2c', mvios_bg: '#12b0c4' };
const OWN = 'res/assets/a__launch/';

const inLight = (fill: string) =>
  startPicture() + rect(0, 0, START.width, START.height, 0, { fill, opacity: 0.7, style: 'mix-blend-mode:soft-light' });

const ownPictures = (): Picture[] => [
  { address: `${OWN}platform_logo/mv_tarnios_logo.png`, svg: sheet(LOGO.width, LOGO.height, logo()), scale: 1.5 },
  ...Object.entries(LIGHTS).map(([name, light]) => ({
    address: `${OWN}platform_loadBg/${name}.jpg`,
    svg: sheet(START.width, START.height, inLight(light)),
    scale: FINE,
  })),
];

/** The start screen lies in the folder that hosts keep inside their package, so it shows before any download. */
const startPictures = (): Picture[] => [
  {
    address: 'a_launch/loading_bg.jpg',
    svg: sheet(START.width, START.height, startPicture()),
    scale: FINE,
    quality: 72,
  },
  { address: 'a_launch/ld_logo.png', svg: sheet(LOGO.width, LOGO.height, logo()), scale: 1.5 },
  ...TRAVELLERS.map((one, i) => ({
    address: `a_launch/ld_hero${i + 1}.png`,
    svg: sheet(TRAVELLER.width, TRAVELLER.height, at(TRAVELLER.x, TRAVELLER.y, traveller(one))),
    scale: FINE,
  })),
  ...ownPictures(),
];

export default startPictures;
