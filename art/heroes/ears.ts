import { type Colour, dark, mix } from '../draw/colour';
import { shape, stroke } from '../draw/ink';
import type { Svg } from '../draw/svg';

export const EARS = {
  round: skin => shape('M136 86C145 79 153 86 150 99C148 109 140 114 134 111Z', skin, 2.6),
  elf: skin =>
    shape('M134 86C148 76 166 66 184 64C178 90 158 110 134 112Z', skin, 2.6) +
    stroke('M141 96C151 89 162 81 171 76', dark(skin, 0.5), 2.4) +
    shape('M64 88C55 80 42 72 30 70C35 90 50 106 65 110Z', skin, 2.6),
  fin: (skin, colour) =>
    shape('M134 84L182 58L169 80L188 88L168 99L175 115L134 114Z', mix(skin, colour, 0.6), 2.6) +
    stroke('M140 93L170 74M141 99L172 92M140 106L164 107', dark(colour, 0.45), 2.2),
  none: () => '',
} satisfies Record<string, (skin: Colour, colour: Colour) => Svg>;
export type Ears = keyof typeof EARS;
