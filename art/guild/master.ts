import { stroke } from '../draw/ink';
import { at, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { guildFlag } from './flags';

/** The guild's master carries its flag. With the feet on 0,0. */
export const guildMaster = (scale: number, turn = -28): Svg => {
  const pole = stroke('M0 90V-172', '#3a2018', 12) + stroke('M0 88V-170', '#b07a48', 7);
  return hero('晨盾', scale, 'stand', { turn, mood: 'merry', holds: pole + at(0, -104, guildFlag(1), 1.1) });
};
