import type { Curve, ParticleSystem } from '#formats/show';
import type { Model } from '../gltf/write';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { stack } from '../mesh/piece';
import { modelFiles } from '../modelFiles';
import { particleModel } from './battle';

const GOLD = '#ffc84a';
const FADING: Curve = [
  [0, 0],
  [0.25, 1],
  [1, 0],
];

/** Chest: a halo behind a rare hero, with sparks and feathers adrift. */
const light = (): ParticleSystem => ({
  duration: 6,
  lifetime: 3,
  loop: true,
  layers: [
    { shape: 'glow', colour: GOLD, size: 1.3, alpha: 0.5 },
    {
      shape: 'spark',
      count: 26,
      colour: '#fff0c0',
      stream: true,
      plane: 'screen',
      radius: [0.3, 0.7],
      fly: 0.9,
      size: 0.07,
      alpha: FADING,
    },
    {
      shape: 'feather',
      count: 10,
      colour: GOLD,
      stream: true,
      at: [0, 1, 0],
      box: [2.4, 1, 0],
      rise: -1.6,
      turn: [-50, 140],
      size: 0.08,
      alpha: FADING,
    },
  ],
});

/** Feet: a rotating rune, with light that rises from its rim. */
const floor = (): ParticleSystem => ({
  duration: 4,
  lifetime: 2,
  loop: true,
  layers: [
    {
      shape: 'rune',
      face: 'floor',
      at: [0, 0.03, 0],
      colour: GOLD,
      size: 1.15,
      form: [
        [0, 0],
        [1, 2],
      ],
    },
    {
      shape: 'shard',
      count: 16,
      colour: GOLD,
      stream: true,
      radius: 1.2,
      swirl: 40,
      rise: 1.6,
      size: 0.035,
      long: 6,
      alpha: FADING,
    },
  ],
});

/** Round stone platform of two steps with golden rims. Its top is at y = 0. */
function platform(): Model {
  const mesh = new MeshBuilder();
  const step = (top: number, r: number) => {
    mesh.add(stack(`${top - 0.26} ${r}, ${top - 0.02} ${r}, ${top} ${r - 0.08}`, 28), '', { colour: '#7c70b8' });
    mesh.add(stack(`${top - 0.1} ${r + 0.04}, ${top - 0.02} ${r + 0.04}`, 28), '', { colour: '#f0bd55' });
  };
  step(0, 1.3);
  step(-0.26, 1.65);
  return { mesh, ...particleModel(floor()) };
}

export default modelFiles('effect/battle/', '.lh', { eff_GaoPinZhi: () => particleModel(light()), eff_Tai: platform });
