import { make, type Sounds } from './compose';
import { bass, celesta, drum, horn, whoosh } from './instruments';
import { pitch } from './Track';

export default {
  /** A stone gate moves, and a horn answers from below. */
  dungeon_gate: () =>
    make(1.6, track =>
      track
        .add(0, drum(90, 0.4), 0.6)
        .add(0.05, whoosh(900, 300, 0.9), 0.8)
        .add(0.15, bass(pitch('D3'), 1.1), 0.3)
        .add(0.35, horn(pitch('A3'), 0.9), 0.5),
    ),
  /** An application or an invitation arrives. */
  team_knock: () =>
    make(0.8, track =>
      track
        .add(0, drum(240, 0.07), 0.6)
        .add(0.13, drum(240, 0.07), 0.6)
        .add(0.26, celesta(pitch('D6'), 0.5), 0.5),
    ),
} satisfies Sounds;
