import { dark, mix } from '../../../draw/colour';
import { GOLD } from '../../campStyles';
import type { Paint } from '../../mesh/MeshBuilder';
import {
  mirrored,
  type Piece,
  type Point,
  plate,
  scaled,
  stack,
  type Transform,
  transformed,
  tube,
} from '../../mesh/piece';
import type { OutfitBuilder } from '../outfits/OutfitBuilder';

const WOOD = '#7a4e30';
const IRON = '#59607a';

/** Adds pieces that hang on the back as one rigid thing. They swing with the cape, which may hang below them. */
const onBack =
  (builder: OutfitBuilder, place: Transform) =>
  (piece: Piece, paint: Paint, within: Transform = {}, ink = 1): void =>
    builder.add(transformed(piece, within), 'Cape_1', paint, place, { crease: 30, ink });

export function quiver(builder: OutfitBuilder): void {
  const { main, pale, trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0.06, 0.74, -0.36], turn: [-10, 0, -38], size: 1.2 });
  add(stack('-.34 .07, -.3 .095, .2 .115, .25 .125', 7), { colour: [trim, builder.leather, trim], shine: 0.2 });
  const fletching = plate('0 -.02, .055 .04, .055 .15, 0 .1, -.055 .15, -.055 .04', 0.014, 0.2);
  const arrows: [number, number, number][] = [
    [-0.06, 0.42, 0],
    [0.05, 0.5, -0.03],
    [0.02, 0.38, 0.06],
  ];
  for (const [i, [x, y, z]] of arrows.entries()) {
    add(stack(`.2 .014, ${y} .014`, 3), { colour: WOOD }, { at: [x, 0, z] }, 0);
    add(fletching, { colour: i === 1 ? pale : main }, { at: [x, y - 0.06, z], turn: [0, i * 50, 0] });
  }
}

export function anchor(builder: OutfitBuilder): void {
  const add = onBack(builder, { at: [0, 0.62, -0.36], turn: [14, 0, 28] });
  const iron: Paint = { colour: IRON, shine: 0.7 };
  add(stack('-.42 .05, .5 .045', 6), iron);
  const arms = '0 -.56, .22 -.48, .42 -.24, .5 -.28, .5 0, .28 -.1, .34 -.18, .2 -.34, 0 -.4';
  add(plate(mirrored(arms), 0.05, 0.25), iron);
  add(stack('-.24 .035, .24 .035', 6), { colour: WOOD }, { at: [0, 0.38, 0], turn: [0, 0, 90] });
  for (const s of [1, -1]) {
    add(tube('0 -.1 0, .1 -.04 0, .1 .08 0, 0 .13 0', '.03', 5, [0, 0, 1]), iron, { at: [0, 0.6, 0], size: [s, 1, 1] });
  }
}

/** A small stove with a chimney. */
export function furnace(builder: OutfitBuilder): void {
  const { glow, trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.64, -0.4], turn: [8, 0, 0] });
  add(stack('-.24 .2 .13, -.2 .24 .16, .16 .24 .16, .24 .14 .1', 8, 3), { colour: [trim, IRON, trim], shine: 0.5 });
  add(
    plate('-.12 -.1, .12 -.1, .12 .04, 0 .1, -.12 .04', 0.03, 0.15),
    { colour: glow, glow: 0.95 },
    { at: [0, 0, -0.155] },
    0.8,
  );
  for (const x of [-0.055, 0.055])
    add(stack('-.1 .014, .08 .014', 3), { colour: dark(IRON, 0.5) }, { at: [x, 0, -0.19] }, 0);
  add(tube('.13 .2 0, .15 .46 -.06, .3 .6 -.08, .3 .82 -.08', '.06, .055, .055, .065', 6, [0, 0, 1]), {
    colour: [IRON, IRON, trim],
  });
}

/** An iron gate, torn from its wall. */
export function gate(builder: OutfitBuilder): void {
  const { deep, trim, glow } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.62, -0.4], turn: [14, 0, 0] });
  add(plate(mirrored('0 .48, .26 .4, .42 .2, .42 -.36, 0 -.36'), 0.035, 0.1), { colour: [deep, trim], shine: 0.5 });
  const bar = plate(mirrored('0 .4, .035 .34, .035 -.36, 0 -.5'), 0.03, 0.3);
  for (const x of [-0.26, 0, 0.26]) add(bar, { colour: IRON, shine: 0.7 }, { at: [x, x ? -0.08 : 0, -0.04] });
  add(stack('-.38 .03, .38 .03', 5), { colour: IRON, shine: 0.7 }, { at: [0, 0, -0.07], turn: [0, 0, 90] }, 0);
  add(stack('-.07 0, 0 .07 .04, .07 0', 6), { colour: glow, glow: 0.9 }, { at: [0, 0, -0.11] }, 0);
}

/** A rolled scroll across the back. */
export function scroll(builder: OutfitBuilder): void {
  const { main, trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.66, -0.34], turn: [0, 0, 68] });
  const paper = '#f6e8c6';
  add(stack('-.5 .03, -.47 .06, -.42 .04, .42 .04, .47 .06, .5 .03', 6), { colour: [trim] });
  add(stack('-.38 .11, .38 .11', 8), { colour: paper });
  add(stack('-.07 .12, .07 .12', 8), { colour: main }, {}, 0);
  add(
    plate('0 .14, .3 .13, .42 .04, .4 -.1, .26 -.16, 0 -.14', 0.012, 0.1),
    { colour: paper },
    { at: [-0.1, 0.2, -0.06] },
  );
}

/** A tall flag, worn on the back. */
export function banner(builder: OutfitBuilder): void {
  const { wearer } = builder;
  const { main, pale, trim, emblem } = wearer.campStyle;
  const add = onBack(builder, { at: [-0.2, 0.6, -0.34], turn: [-6, 0, 16] });
  add(stack('-.36 .022, 1.36 .022', 5), { colour: WOOD });
  add(stack('1.34 0, 1.4 .05, 1.5 0', 5), { colour: GOLD, shine: 0.7 });
  add(plate('0 1.32, -.4 1.3, -.42 .7, -.28 .78, -.2 .62, -.1 .76, 0 .68', 0.016, 0.1), { colour: [main, trim] });
  for (const side of [1, -1]) {
    const sign = plate(scaled(emblem, 0.24), 0.008, 0.2);
    add(sign, { colour: pale, glow: 0.3 }, { at: [-0.21, 1.05, 0.016 * side], turn: [0, side > 0 ? 0 : 180, 0] }, 0);
  }
}

export function oar(builder: OutfitBuilder): void {
  const { main, trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.72, -0.34], turn: [-10, 0, -38] });
  add(stack('-.66 .035, .6 .03', 6), { colour: WOOD });
  add(plate(mirrored('0 1.12, .1 1.08, .13 .8, .05 .5'), 0.03, 0.35), { colour: [main, trim] });
  add(tube('-.1 0 0, .1 .06 0', '.05', 5, [0, 0, 1]), { colour: '#e8d2a0' });
}

/** Ears of corn, tied up. */
export function sheaf(builder: OutfitBuilder): void {
  const add = onBack(builder, { at: [0.04, 0.7, -0.36], turn: [-10, 0, -34], size: 1.25 });
  add(stack('-.4 .17, -.05 .06, .05 .06, .4 .17, .46 .08', 7), { colour: ['#d99a2e', '#f0bd55'] });
  add(stack('-.05 .075, .05 .075', 7), { colour: builder.wearer.campStyle.main }, {}, 0);
  const ear = stack('.3 .02, .42 .06, .62 .05, .74 0', 5);
  for (let i = 0; i < 4; i++) {
    const lean: Point = [i === 1 ? -14 : 10, 0, 36 - i * 24];
    add(ear, { colour: ['#e8a832', '#ffe08a'] }, { at: [0, 0.02, 0], turn: lean });
  }
}

export function scallop(builder: OutfitBuilder): void {
  const { glow } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.56, -0.3], turn: [10, 0, 0] });
  const pearl = '#ffe9e0';
  for (let i = -3; i < 4; i++) {
    const high = 0.58 - Math.abs(i) * 0.04;
    const rib = plate(mirrored(`0 ${high}, .1 ${high - 0.08}, .03 0`), 0.045, 0.4);
    add(
      rib,
      { colour: [i % 2 ? '#f7a8a0' : pearl, '#f48f92'] },
      { turn: [0, 0, i * -25], at: [0, -0.06, -0.01 * Math.abs(i)] },
    );
  }
  add(stack('-.06 0, 0 .07, .06 0', 6), { colour: glow, to: '#ffffff', glow: 0.8 }, { at: [0, -0.04, -0.07] }, 0);
}

/** A rucksack with a rolled blanket on top. */
export function pack(builder: OutfitBuilder): void {
  const { main, pale, trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.62, -0.34] });
  add(stack('-.24 .16 .1, -.18 .21 .14, .1 .2 .14, .18 .12 .09', 8, 2.8), {
    colour: [builder.leather, builder.leather],
  });
  add(stack('-.34 .1, .34 .1', 7), { colour: pale }, { at: [0, 0.24, -0.02], turn: [0, 0, 90] });
  for (const x of [-0.16, 0.16])
    add(stack('-.035 .11, .035 .11', 7), { colour: main }, { at: [x, 0.24, -0.02], turn: [0, 0, 90] }, 0);
  add(plate('-.09 .05, .09 .05, .07 -.08, -.07 -.08', 0.03, 0.3), { colour: trim }, { at: [0, -0.06, -0.15] }, 0);
}

/** Two sheathed swords, crossed. */
export function blades(builder: OutfitBuilder): void {
  const { deep, trim } = builder.wearer.campStyle;
  for (const s of [1, -1]) {
    const add = onBack(builder, { at: [0, 0.62, -0.3 - (s > 0 ? 0.05 : 0)], turn: [-8, 0, 42 * s] });
    add(stack('-.56 .02, -.5 .05 .03, .32 .06 .035', 6), { colour: [trim, mix(deep, IRON, 0.4)] });
    add(plate(mirrored('0 .38, .13 .4, .12 .31, 0 .3'), 0.04, 0.3), { colour: GOLD, shine: 0.7 });
    add(stack('.36 .028, .56 .028, .6 .045, .64 0', 5), { colour: [deep, trim] });
  }
}

/** A golden ring with rays behind the shoulders. */
export function sun(builder: OutfitBuilder): void {
  const { trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.94, -0.5], turn: [-6, 0, 0] });
  const around = (count: number, radius: (i: number) => number): number[][] =>
    Array.from({ length: count + 1 }, (_, i) => {
      const angle = (i / count) * Math.PI * 2;
      return [Math.sin(angle) * radius(i), Math.cos(angle) * radius(i)];
    });
  const rays = around(20, i => (i % 2 ? 0.45 : i % 4 ? 0.54 : 0.64));
  const hole = around(20, () => 0.36).reverse();
  add(plate([...rays, ...hole], 0.022, 0), { colour: [GOLD, trim], shine: 0.6 });
}

/** A drum with a leather belt. */
export function drum(builder: OutfitBuilder): void {
  const { main, trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.62, -0.34], turn: [84, 0, 0] });
  add(stack('-.16 .3, -.12 .32, .1 .32, .14 .3', 10), { colour: ['#f6e8c6', trim, main, trim] });
}

/** Heavy books, tied up. */
export function books(builder: OutfitBuilder): void {
  const { main, trim } = builder.wearer.campStyle;
  const add = onBack(builder, { at: [0, 0.42, -0.38], turn: [10, 0, 0] });
  const covers = ['#8c3b3b', mix(main, '#ffffff', 0.2), '#4a4f86'];
  for (const [i, cover] of covers.entries()) {
    const book = stack('-.075 .27 .15, -.05 .27 .15, .05 .27 .15, .075 .27 .15', 4, 9);
    const place: Transform = { at: [i === 1 ? 0.04 : -0.02, i * 0.16, 0], turn: [0, i * 14 - 16, 0] };
    add(book, { colour: [cover, '#f6ecd2', cover] }, place);
  }
  for (const x of [-0.1, 0.1]) add(stack('-.09 .02 .17, .42 .02 .17', 4, 9), { colour: trim }, { at: [x, 0, 0] }, 0);
}
