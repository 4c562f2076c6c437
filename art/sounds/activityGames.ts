import { make, type Sounds } from './compose';
import { celesta, drum, shaker, whoosh } from './instruments';
import { pitch } from './Track';

export default {
  /** A bouncing dice: hits at shrinking intervals and gains. */
  act_dice: () =>
    make(0.7, track => {
      for (const [i, time] of [0, 0.16, 0.28, 0.36, 0.41].entries())
        track.add(time, drum(520 + 70 * i, 0.07), 0.7 - 0.1 * i).add(time, shaker(0.04), 0.4);
      return track;
    }),
  act_flip: () =>
    make(0.6, track => track.add(0, whoosh(900, 3200, 0.16), 0.6).add(0.12, celesta(pitch('A6'), 0.4), 0.5)),
  /** A note for each step of the lottery's light. */
  act_spin: () =>
    make(2.6, track => {
      const lap = 'D5 1, E5 1, F#5 1, A5 1, B5 1, D6 1, E6 1, F#6 1, A6 1, B6 1';
      return track.play(`${lap}, ${lap}, D7 4`, celesta, 0.1, { ring: 2, loud: 0.45 });
    }),
  /** Three blows on an anvil. */
  act_hammer: () =>
    make(1.3, track => {
      for (const time of [0, 0.25, 0.5])
        track.add(time, drum(180, 0.12), 0.7).add(time, celesta(pitch('F#6'), 0.7), 0.55);
      return track;
    }),
} satisfies Sounds;
