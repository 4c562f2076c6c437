import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, INK, shape, stroke } from '../draw/ink';
import { path, type Svg } from '../draw/svg';

type Dress = (colour: Colour, trim: Colour) => Svg[];
/** Clothing and armour on the shoulders and chest of a bust. */
export const OUTFITS = {
  plate: (colour, trim) => [
    shape('M62 148C80 142 120 142 138 148L150 204L50 204Z', dark(colour, 0.3)),
    shape('M80 148L100 170L120 148L126 204L74 204Z', trim, 2.6),
    path('M100 170L126 204L74 204Z', { fill: '#fff', opacity: 0.16 }),
    shape('M12 204C8 168 26 146 58 142C76 144 82 156 78 174C74 190 60 198 48 204Z', colour),
    shape('M188 204C192 168 174 146 142 142C126 146 120 156 124 174C128 190 142 198 152 204Z', dark(colour, 0.08)),
    band('M19 186C23 164 38 151 59 150', trim, 4),
    band('M181 186C177 164 162 151 141 150', trim, 4),
    stroke('M34 204C36 186 50 176 72 173M166 204C164 186 150 176 128 173', dark(colour, 0.75), 2.4),
    gem(48, 168, 5.5, light(trim, 0.2)),
    gem(152, 168, 5.5, light(trim, 0.2)),
    band('M70 142C84 154 118 154 132 142', trim, 5),
  ],
  robe: (colour, trim) => [
    shape('M12 204C20 168 50 152 78 146L122 146C150 152 180 168 188 204Z', colour),
    path('M120 146C150 152 180 168 188 204L140 204C140 180 134 160 120 146Z', { fill: INK, opacity: 0.22 }),
    shape(
      'M68 136C60 150 66 172 98 202L106 202C138 172 140 150 132 136C124 156 112 168 101 174' + 'C90 168 76 156 68 136Z',
      dark(colour, 0.38),
    ),
    band('M68 138C62 154 72 172 101 198C132 172 138 154 132 138', trim, 4),
    gem(101, 184, 9, mix(colour, '#7fe0ff', 0.5)),
    stroke('M36 204C38 186 46 172 58 162M166 204C164 186 154 172 144 164', dark(colour, 0.7), 2.4),
  ],
  leather: (colour, trim) => [
    shape('M20 204C28 170 54 154 80 147L120 147C148 154 174 170 182 204Z', mix('#8a5a3a', colour, 0.2)),
    shape('M58 146C78 164 122 164 144 146C156 152 166 162 170 174C134 196 68 196 32 176C38 162 48 152 58 146Z', colour),
    stroke('M40 178C76 194 126 194 162 176', light(colour, 0.35), 2.5, 0.7),
    band('M48 206L142 156', '#b07a48', 8),
    gem(97, 180, 7, trim),
  ],
  fur: (colour, trim) => [
    shape('M14 204C22 174 50 158 80 148L120 148C150 158 178 174 186 204Z', colour),
    shape(
      'M58 142C46 144 34 150 26 162L36 163L24 174L37 176L29 188L44 186L42 198L58 190L64 201L74 191L82 202' +
        'L90 192L99 203L108 192L118 202L126 191L136 201L143 190L158 198L156 186L171 188L163 176L176 174' +
        'L164 163L174 162C166 150 154 144 142 142C130 158 116 166 100 166C84 166 70 158 58 142Z',
      mix('#f0e4d2', trim, 0.12),
    ),
    stroke('M52 160L46 168M70 172L68 182M100 178L100 188M130 172L133 182M150 160L156 168', '#8d7466', 2.2),
  ],
  gown: (colour, trim) => [
    shape('M26 204C32 174 56 156 82 150L118 150C144 156 168 174 174 204Z', colour),
    shape('M80 148C82 164 92 176 100 180C110 176 119 164 121 148Z', '#eab691', 2.4),
    band('M79 149C81 168 92 180 100 184C110 180 120 168 122 149', trim, 4),
    gem(100, 186, 7, mix(colour, '#ffffff', 0.3)),
    shape('M16 198C18 174 38 156 60 154C74 162 72 180 62 188C50 198 32 200 16 198Z', light(colour, 0.28)),
    shape('M184 198C182 174 162 156 142 154C128 162 130 180 140 188C152 198 170 200 184 198Z', light(colour, 0.06)),
  ],
} satisfies Record<string, Dress>;
export type Outfit = keyof typeof OUTFITS;
