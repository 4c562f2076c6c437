import { at, blur, circle, group, path, radialXY, type Svg, sheet } from '../draw/svg';
import { fingers, GUIDE } from '../heroes/guide';
import { panelLight } from '../kit/panel';
import { nibOrnament } from '../kit/plate';
import { heather } from '../scenery/plants';
import type { Picture } from './pictures';

/** Night with a round hole, whose edge glows: it closes in on what the player should touch. */
function lens(size: number): Svg {
  const r = size / 2 - 12;
  const middle = size / 2;
  const night = `M0 0H${size}V${size}H0ZM${middle} ${middle - r}A${r} ${r} 0 1 0 ${middle} ${middle + r}A${r} ${r} 0 1 0 ${middle} ${middle - r}Z`;
  const ring = (width: number, colour: string, opacity: number) =>
    circle(middle, middle, r, { fill: 'none', stroke: colour, strokeWidth: width, opacity });
  return (
    path(night, { fill: '#070a18', fillRule: 'evenodd', opacity: 0.72 }) +
    circle(middle, middle, r, {
      fill: radialXY(middle, middle, r, [
        [0.72, '#ffd98a', 0],
        [1, '#ffd98a', 0.5],
      ]),
    }) +
    group(ring(16, '#ffcf6a', 0.8), { filter: blur(5) }) +
    ring(7, '#fff0c0', 1)
  );
}

const PAGE = { width: 620, height: 560 };

/** A page of the chronicle: the chronicler looks over its edge, the moor flowers at its foot. */
function tipsPage({ width, height }: typeof PAGE): Svg {
  const { hair, body, head } = GUIDE;
  const figure = [hair, body, head].map(({ draw }) => draw()).join('');
  return (
    at(238, 14, figure, [-1.02, 1.02]) +
    at(4, 166, panelLight(width - 8, height - 176)) +
    at(66, 168, fingers()) +
    at(206, 168, fingers()) +
    at(width / 2, 167, nibOrnament(1.1)) +
    at(22, height - 22, heather(96, 7)) +
    at(width - 122, height - 22, heather(96, 12))
  );
}

/** Pictures of the guide that are loaded by themselves. */
const guidePictures = (): Picture[] => [
  { address: 'res/assets/guild/guide_fro.png', svg: sheet(554, 554, lens(554)), scale: 1 },
  {
    address: 'res/assets/aimages/funtips/funts_bg.png',
    svg: sheet(PAGE.width, PAGE.height, tipsPage(PAGE)),
    scale: 1.5,
  },
];

export default guidePictures;
