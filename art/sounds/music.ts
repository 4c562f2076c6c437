/**
 * Music loops. Players leave a short gap between the end and the restart, so each piece fades out
 * in its last bar.
 */
import { arpeggio, BREATH, beat, repeat } from './compose';
import { bass, celesta, drum, flute, horn, lute, shaker, strings } from './instruments';
import { type Instrument, type Samples, Track } from './Track';

/** The city by day: a slow round for lute and flute, with a horn from the hills in between. */
function city(): Samples {
  const second = 0.56;
  const part = 8 * 3 * second;
  const home = [
    ['D3', 'A3', 'F#4'],
    ['B2', 'F#3', 'D4'],
    ['G2', 'D3', 'B3'],
    ['A2', 'E3', 'C#4'],
    ['D3', 'A3', 'F#4'],
    ['G2', 'D3', 'B3'],
    ['A2', 'E3', 'C#4'],
    ['D3', 'A3', 'F#4'],
  ];
  const hills = [
    ['B2', 'F#3', 'D4'],
    ['G2', 'D3', 'B3'],
    ['D3', 'A3', 'F#4'],
    ['A2', 'E3', 'C#4'],
    ['B2', 'F#3', 'D4'],
    ['E3', 'B3', 'G4'],
    ['G2', 'D3', 'B3'],
    ['A2', 'E3', 'C#4'],
  ];
  const low = repeat([
    'A4 2, B4 1, D5 2, F#5 1, E5 1.5, D5 .5, B4 1, A4 3',
    'F#4 1, A4 1, D5 1, B4 2, G4 1, A4 1, C#5 1, E5 1, D5 3',
  ]);
  const high = repeat([
    'F#5 2, E5 1, D5 2, B4 1, G4 1, B4 1, D5 1, C#5 3',
    'A4 1, D5 1, E5 1, G5 1.5, F#5 .5, D5 1, E5 1, C#5 1, A4 1, D5 3',
  ]);
  const call = repeat([
    'F#4 2, D4 1, G4 2, B4 1, A4 1.5, F#4 .5, D4 1, E4 3',
    'D4 1, F#4 1, B4 1, G4 1.5, F#4 .5, E4 1, G4 1, B4 1, D5 1, C#5 2, E4 1',
  ]);
  const glints = 'D6 3, - 3, B5 3, - 3, A5 3, - 3, E6 3, D6 3';
  const track = new Track(4 * part + BREATH);
  for (const [i, bars] of [home, home, hills, home].entries()) {
    const from = i * part;
    track
      .play(repeat(bars.map(arpeggio)), lute, second, { from, loud: 0.5, ring: 4 })
      .play(repeat(bars.map(([root]) => `${root} 3`)), bass, second, { from, loud: 0.42, ring: 1 })
      .play(repeat(bars.map(([, middle, top]) => `${middle}+${top} 3`)), strings, second, {
        from,
        loud: 0.3,
        ring: 1.2,
      });
  }
  return track
    .play(repeat([low, high]), flute, second, { loud: 0.85, ring: 1.02 })
    .play(call, horn, second, { from: 2 * part, loud: 0.6, ring: 1.02 })
    .play(high, flute, second, { from: 3 * part, loud: 0.85, ring: 1.02 })
    .play(glints, celesta, second, { from: part, loud: 0.2, ring: 1.5 })
    .play(glints, celesta, second, { from: 3 * part, loud: 0.2, ring: 1.5 }).samples;
}

/** Battle: fast low strings, drums, and horns above them. */
function battle(): Samples {
  const second = 0.44;
  const roots = ['D', 'D', 'Bb', 'C', 'D', 'D', 'G', 'A'];
  const octave: Record<string, number> = { D: 2, Bb: 1, C: 2, G: 1, A: 1 };
  const run = (root: string): string => {
    const low = root + octave[root];
    const high = root + (octave[root] + 1);
    return [low, low, high, low, low, high, low, high].map(name => `${name} .5`).join(', ');
  };
  const chord: Record<string, string> = {
    D: 'D3+A3+F4',
    Bb: 'Bb2+F3+D4',
    C: 'C3+G3+E4',
    G: 'G2+D3+Bb3',
    A: 'A2+E3+C#4',
  };
  const bars = [...roots, ...roots];
  const tune = repeat([
    'D4 1.5, E4 .5, F4 2, A4 1.5, G4 .5, F4 1, E4 1, F4 1.5, D4 .5, Bb3 2, C4 1, E4 1, G4 2',
    'A4 1.5, A4 .5, D5 2, C5 1, A4 1, F4 2, G4 1, Bb4 1, D5 2, C#5 1, A4 1, E4 2',
    'D5 2, A4 1, F4 1, E4 1.5, F4 .5, D4 2, D5 1, C5 1, Bb4 2, G4 1, C5 1, E5 2',
    'F5 1.5, E5 .5, D5 1, A4 1, F4 1, A4 1, D5 2, Bb4 1, G4 1, D4 2, A4 1, C#5 1, E5 2',
  ]);
  const track = new Track(16 * 4 * second + BREATH);
  track
    .play(repeat(bars.map(run)), lute, second, { loud: 0.5, ring: 1.6 })
    .play(repeat(bars.map(root => `${root}${octave[root]} 2, ${root}${octave[root]} 2`)), bass, second, {
      loud: 0.5,
      ring: 1,
    })
    .play(repeat(bars.map(root => `${chord[root]} 4`)), strings, second, { loud: 0.42, ring: 1.1 })
    .play(tune, horn, second, { loud: 0.9, ring: 1 });
  beat(track, 'x..ox.o.', 16, second, drum(68, 0.5), 0.75);
  beat(track, '..x...xo', 16, second, drum(180, 0.2), 0.35);
  beat(track, 'oxoxoxox', 16, second, shaker(), 0.3);
  return track.samples;
}

/** The arena: a march for horn and lute, with a second melody on the flute. */
function arena(): Samples {
  const second = 0.5;
  const chords = ['G2+D3+B3', 'F2+C3+A3', 'C3+G3+E4', 'G2+D3+B3', 'E3+B3+G4', 'C3+G3+E4', 'D3+A3+F#4', 'G2+D3+B3'];
  const tune = repeat([
    'D4 1, G4 1, B4 1.5, A4 .5, C5 1, A4 1, F4 2, G4 1, E4 .5, G4 .5, C5 2, B4 1.5, A4 .5, G4 2',
    'B4 1, B4 .5, C5 .5, D5 2, E5 1, D5 .5, C5 .5, G4 2, A4 1, F#4 1, A4 1, C5 1, B4 1, D5 1, G4 2',
  ]);
  const track = new Track(12 * 4 * second + BREATH);
  const answer: Instrument = (hertz, seconds) => flute(hertz * 2, seconds);
  const bars = [...chords, ...chords.slice(4)];
  const low = (name: string): string => name.split('+')[0];
  const echo = 'G4 1, B4 1, D5 2, E5 1.5, D5 .5, C5 1, E5 1, D5 1, C5 1, A4 1, F#4 1, G4 3';
  track
    .play(repeat(bars.map(name => `${name} 1, - 1, ${name} 1, - 1`)), lute, second, { loud: 0.5, ring: 2.4 })
    .play(repeat(bars.map(name => `${low(name)} 2, ${low(name)} 2`)), bass, second, { loud: 0.55, ring: 1 })
    .play(repeat(bars.map(name => `${name} 4`)), strings, second, { loud: 0.35, ring: 1.1 })
    .play(tune, horn, second, { loud: 0.85, ring: 1 })
    .play(echo, answer, second, { from: 8 * 4 * second, loud: 0.6, ring: 1.02 });
  beat(track, 'x...x.xo', 12, second, drum(74, 0.5), 0.75);
  beat(track, '..x...x.', 12, second, drum(210, 0.16), 0.4);
  return track.samples;
}

export default { music_city: city, music_battle: battle, music_arena: arena };
