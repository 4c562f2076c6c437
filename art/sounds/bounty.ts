import { make, type Sounds } from './compose';
import { drum, horn, shaker } from './instruments';

export default {
  /** Paper rustles, and a hammer nails it to the board. */
  bounty_posted: () =>
    make(0.7, track => track.add(0, shaker(), 0.6).add(0.16, drum(240, 0.06), 0.7).add(0.34, drum(210, 0.08), 0.8)),
  /** A horn sends the heroes off. */
  bounty_start: () =>
    make(1.3, track => track.add(0, drum(90, 0.2), 0.6).play('D4 1, A4 1, D5 4', horn, 0.13, { loud: 0.7 })),
} satisfies Sounds;
