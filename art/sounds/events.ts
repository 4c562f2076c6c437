import { make, type Sounds } from './compose';
import { celesta, drum, horn, shaker } from './instruments';

export default {
  /** A firework rises and bursts. */
  carnival_level: () =>
    make(1.6, track =>
      track
        .play('D5 1, F#5 1, A5 1, D6 1, F#6 1, A6+D7 6', celesta, 0.07, { ring: 4, loud: 0.6 })
        .add(0.36, drum(70, 0.3), 0.8)
        .add(0.45, shaker(), 0.5),
    ),
  /** The next question of the lucky quiz. */
  quiz_question: () => make(0.9, track => track.play('A5 1, D6 4', celesta, 0.12, { ring: 3, loud: 0.6 })),
  /** The player has picked the lucky answer. */
  quiz_lucky: () => make(1.3, track => track.play('D4 1, F#4 1, A4 1, D5 4', horn, 0.1, { loud: 0.7 })),
} satisfies Sounds;
