/** Sound effects of the interface and of battles. Short, soft, and in the keys of the music. */
import { make, type Sounds } from './compose';
import { bass, celesta, drum, flute, horn, lute, shaker, strings, whoosh } from './instruments';
import { pitch } from './Track';

const EFFECTS: Sounds = {
  /** A quill touches the page. */
  click: () => make(0.16, track => track.add(0, lute(pitch('A5'), 0.14), 0.7).add(0, drum(320, 0.06), 0.35)),
  /** A page is turned. */
  open: () =>
    make(0.5, track =>
      track
        .add(0, whoosh(700, 2600, 0.28), 0.7)
        .add(0.08, celesta(pitch('D5'), 0.4), 0.35)
        .add(0.14, celesta(pitch('A5'), 0.36), 0.35),
    ),
  /** A small upgrade of a hero. Plays often, so it is short and soft. */
  step: () => make(0.4, track => track.play('D5 1, A5 3', celesta, 0.06, { ring: 2, loud: 0.6 })),
  /** A name is scribbled down. */
  quill: () =>
    make(0.45, track => {
      for (const [second, from, to] of [
        [0, 1300, 2200],
        [0.09, 2100, 1400],
        [0.18, 1400, 2500],
      ])
        track.add(second, whoosh(from, to, 0.1), 0.8);
      track.add(0.28, lute(pitch('D5'), 0.15), 0.35);
    }),
  error: () => make(0.45, track => track.add(0, lute(pitch('F3'), 0.3), 0.9).add(0.12, lute(pitch('E3'), 0.32), 0.9)),
  /** Coins and a small rise. */
  reward: () => make(1.3, track => track.play('D5 1, F#5 1, A5 1, D6 3', celesta, 0.09, { ring: 5, loud: 0.8 })),
  /** A rare prize. */
  treasure: () =>
    make(2.2, track =>
      track
        .play('D5 1, A5 1, D6 1, F#6 1, A6 4', celesta, 0.1, { ring: 6, loud: 0.7 })
        .play('D4+F#4+A4 8', strings, 0.2, { loud: 0.9 })
        .add(0, whoosh(500, 3800, 0.7), 0.4),
    ),
  level: () =>
    make(1.1, track =>
      track
        .play('A4 1, D5 1, E5 1, A5 4', flute, 0.09, { ring: 1.5, loud: 0.9 })
        .add(0.27, celesta(pitch('A5'), 0.8), 0.5),
    ),
  coins: () =>
    make(0.7, track => {
      for (const [i, name] of ['B6', 'E7', 'C#7', 'F#7', 'E7'].entries()) {
        track.add(i * 0.055, celesta(pitch(name), 0.3), 0.45).add(i * 0.055, shaker(), 0.4);
      }
    }),
  /** Water rises in the basin. */
  fountain_fill: () =>
    make(1.1, track =>
      track
        .add(0, whoosh(300, 1100, 0.9), 0.6)
        .play('D5 1, - 1, F#5 1, E5 1, A5 1, - 1, B5 4', celesta, 0.07, { ring: 2, loud: 0.3 }),
    ),
  /** The water turns, and drops fall back into it. */
  fountain_turn: () =>
    make(1.4, track =>
      track
        .add(0, whoosh(500, 1800, 0.5), 0.6)
        .add(0.4, whoosh(1700, 500, 0.6), 0.5)
        .play('- 3, F#6 1, D6 1, A6 2, B5 1, E6 2, A5 4', celesta, 0.08, { ring: 3, loud: 0.4 }),
    ),
  /** Two drums and a horn before a battle. */
  to_arms: () =>
    make(1.1, track =>
      track
        .add(0, drum(110, 0.3), 0.7)
        .add(0.18, drum(90, 0.4), 0.9)
        .play('- 2, D4+A4 5', horn, 0.12, { ring: 1.1, loud: 0.45 }),
    ),
  win: () =>
    make(3.2, track =>
      track
        .play('D4+A4 .75, D4+A4 .25, G4+B4 1, A4+C#5 1, D4+F#4+A4+D5 5', horn, 0.28, { ring: 1.05, loud: 0.8 })
        .play('D2 1, G2 1, A2 1, D2 4', bass, 0.28, { ring: 2 })
        .play('- 3, D6 .5, A5 .5, F#6 .5, D6 .5, A6 2', celesta, 0.28, { ring: 3, loud: 0.4 })
        .add(0.84, drum(70, 0.8), 0.9),
    ),
  lose: () =>
    make(3, track =>
      track
        .play('D4+F4 1, C4+E4 1, Bb3+D4 1, A3+C#4 1, A3+D4 4', strings, 0.34, { ring: 1.3, loud: 1 })
        .play('A4 1, G4 1, F4 1, E4 1, D4 4', flute, 0.34, { ring: 1.05, loud: 0.55 }),
    ),
  /** A figure appears: a whoosh and a low drum. */
  appear: () =>
    make(0.8, track =>
      track
        .add(0, whoosh(300, 1800, 0.45), 0.8)
        .add(0.2, drum(90, 0.5), 0.8)
        .add(0.2, celesta(pitch('E5'), 0.5), 0.4),
    ),
  card: () => make(0.3, track => track.add(0, whoosh(900, 3600, 0.16), 0.8).add(0.07, lute(pitch('E5'), 0.2), 0.6)),
  summon: () =>
    make(2.4, track =>
      track
        .add(0, whoosh(160, 2600, 1.8), 0.9)
        .play('D5 1, F5 1, A5 1, C6 1, E6 1, G6 1, A6 4', celesta, 0.16, { ring: 4, loud: 0.5 })
        .play('D3+A3+D4 10', strings, 0.2, { loud: 1 }),
    ),
  /** A composed hero: plucked notes, a string chord and a horn. */
  hero_made: () =>
    make(2, track =>
      track
        .play('D4 1, A4 1, D5 1, F#5 1, D4+A4+D5 5', lute, 0.1, { ring: 3, loud: 0.6 })
        .play('- 4, D4+F#4+A4 10', strings, 0.1, { loud: 0.7 })
        .play('- 4, A4 1, D5 6', horn, 0.12, { loud: 0.5 }),
    ),
  /** Iron on iron. */
  forge: () =>
    make(1, track => {
      for (const second of [0, 0.22])
        track.add(second, drum(240, 0.2), 0.7).add(second, celesta(pitch('G#6'), 0.5), 0.5);
      track.add(0.42, celesta(pitch('E6'), 0.55), 0.6);
    }),
  /** Battle: a blade cuts the air, and a blow lands. */
  blade: () => make(0.35, track => track.add(0, whoosh(900, 5200, 0.2), 1).add(0.1, celesta(pitch('F#6'), 0.2), 0.25)),
  blow: () =>
    make(0.3, track => track.add(0, drum(300, 0.2), 0.9).add(0, shaker(), 0.8).add(0.01, drum(70, 0.25), 0.4)),
  /** A bow shot: the string, then the arrow. */
  shot: () => make(0.45, track => track.add(0, lute(pitch('D4'), 0.15), 0.6).add(0.02, whoosh(3800, 900, 0.3), 0.8)),
  blast: () =>
    make(1, track =>
      track
        .add(0, drum(70, 0.7), 0.7)
        .add(0.02, drum(120, 0.4), 0.7)
        .add(0, whoosh(2600, 300, 0.7), 1.8),
    ),
  /** Power gathers: before a skill in battle, and when heroes are resolved. */
  gather: () => make(0.75, track => track.add(0, whoosh(250, 2400, 0.65), 0.9).add(0, bass(pitch('D2'), 0.6), 0.5)),
  /** Battle: a skill breaks loose. */
  smash: () =>
    make(1.3, track =>
      track
        .add(0, whoosh(600, 3600, 0.25), 0.7)
        .add(0.24, drum(48, 0.9), 1)
        .add(0.24, drum(95, 0.5), 0.8)
        .add(0.25, whoosh(3200, 180, 0.9), 1.6)
        .add(0.27, celesta(pitch('D6'), 0.7), 0.2),
    ),
  cure: () =>
    make(1, track =>
      track.play('A5 1, D6 1, F#6 3', celesta, 0.09, { ring: 4, loud: 0.5 }).add(0, whoosh(400, 1600, 0.6), 0.3),
    ),
};

export default EFFECTS;
