import type { Chord } from './compose';

// The chords of the music, as the strings play them.

export const A: Chord = ['A2', 'E3', 'C#4'];
export const Am: Chord = ['A2', 'E3', 'C4'];
export const Bb: Chord = ['Bb2', 'F3', 'D4'];
export const Bm: Chord = ['B2', 'F#3', 'D4'];
export const C: Chord = ['C3', 'G3', 'E4'];
export const D: Chord = ['D3', 'A3', 'F#4'];
export const Dm: Chord = ['D3', 'A3', 'F4'];
export const Em: Chord = ['E3', 'B3', 'G4'];
export const F: Chord = ['F2', 'C3', 'A3'];
export const F_SHARP_MINOR: Chord = ['F#2', 'C#3', 'A3'];
export const G: Chord = ['G2', 'D3', 'B3'];
export const Gm: Chord = ['G2', 'D3', 'Bb3'];
