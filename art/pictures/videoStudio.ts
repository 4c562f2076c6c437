import { line, shape, stroke } from '../draw/ink';
import { at, clip, group, linear, path, rect, type Svg, sheet } from '../draw/svg';
import { figure } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { glyphIcon } from '../icons/glyphIcon';
import { glow, rays } from '../scenery/sky';
import type { Picture } from './pictures';

/** Each layer has its own clip path: the renderer fails on filters inside a group as large as the rays. */
function framed(name: string, width: number, height: number, layers: readonly Svg[]): Picture {
  const box = (look = {}) => rect(2, 2, width - 4, height - 4, 12, look);
  const art = layers.map(layer => group(layer, { clipPath: clip(box()) })).join('');
  return {
    address: `res/assets/aimages/videoStudio/${name}.png`,
    svg: sheet(width, height, art + box({ fill: 'none', ...line(4, linear(['#fff0b4', '#e0a840', '#8a5420'])) })),
    scale: 1,
  };
}

const curtain =
  shape('M0 0H96C90 50 56 84 30 100C40 118 42 136 40 150H0Z', '#a8283c', 3) +
  ['M22 0C22 40 18 80 12 100', 'M48 0C46 44 34 80 20 100', 'M74 0C68 46 44 82 26 100']
    .map(fold => stroke(fold, '#5a1028', 3, 0.6))
    .join('') +
  stroke('M0 102H32', '#f0bd55', 7);

/** A stage on which a crystal ball shows two heroes. */
const header = (): Svg[] => [
  rect(0, 0, 640, 150, 0, { fill: linear(['#1c1440', '#40307a']) }) +
    glow(320, 90, 240, '#7ad8ff', 0.7) +
    rays(320, 90, 360, '#d8f4ff', 14, 0.14),
  at(190, 158, figure(heroNamed('墨隐'), 'duel', { scale: 0.5, turn: 24 })) +
    at(450, 158, figure(heroNamed('霜鬃'), 'duel', { scale: 0.52, turn: -24 })),
  rect(0, 80, 640, 70, 0, {
    fill: linear([
      [0, '#120c2c', 0],
      [1, '#120c2c', 0.9],
    ]),
  }) +
    at(320, 84, glyphIcon('crystal-ball', 'sea', { size: 112 })) +
    curtain +
    group(curtain, { transform: 'translate(640 0) scale(-1 1)' }),
];

/** The attacker's red against the defender's blue. */
const duel = (): Svg[] => [
  rect(0, 0, 620, 252, 0, { fill: linear(['#141c40', '#2a4c94'], 180) }) +
    path('M0 0H338L282 252H0Z', { fill: linear(['#30142c', '#94343c'], 0) }) +
    glow(310, 126, 150, '#ffd27a', 0.55) +
    stroke('M338 0L282 252', '#ffe9a8', 3, 0.7),
  at(310, 48, glyphIcon('crossed-swords', 'gold', { size: 64 })),
];

export default (): Picture[] => [framed('header', 640, 150, header()), framed('duel', 620, 252, duel())];
