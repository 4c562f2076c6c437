import { light, mix } from '../../../draw/colour';
import { both, mirrored, onSide, type Point, parseRows, plate, type Rows, stack, tube } from '../../mesh/piece';
import { blend } from '../../mesh/skinning';
import type { OutfitBuilder } from '../outfits/OutfitBuilder';

export function wings(builder: OutfitBuilder): void {
  const { main, pale } = builder.wearer.campStyle;
  const feathers = [
    [56, 1.05],
    [30, 1],
    [6, 0.78],
    [-20, 0.54],
  ];
  both(s => {
    for (const [i, [up, l]] of feathers.entries()) {
      const feather = `0 -.05, ${l * 0.4} .08, ${l * 0.85} .06, ${l} -.05, ${l * 0.75} -.12, ${l * 0.3} -.12`;
      builder.add(
        plate(feather, 0.024, 0.25),
        'Cape_1',
        { colour: i % 2 ? [pale, main] : ['#ffffff', light(main, 0.45)] },
        {
          at: [0.05 * s, 0.86 - i * 0.05, -0.17 - i * 0.02],
          turn: [0, s > 0 ? 16 : 164, up],
        },
      );
    }
  });
}

/** Four petals, like the wings of a butterfly. */
export function petals(builder: OutfitBuilder): void {
  const { main, pale, glow } = builder.wearer.campStyle;
  const upper = '0 -.02, .24 .2, .64 .34, .92 .18, .84 -.12, .46 -.18, .1 -.1';
  const lower = '0 .03, .28 .06, .58 -.06, .62 -.3, .4 -.44, .14 -.2';
  both(s => {
    const turn: Point = [0, s > 0 ? 20 : 160, 26];
    builder.add(
      plate(upper, 0.02, 0.3),
      'Cape_1',
      { colour: [pale, main], glow: 0.3 },
      { at: [0.05 * s, 0.84, -0.2], turn },
    );
    builder.add(
      plate(lower, 0.02, 0.3),
      'Cape_1',
      { colour: [glow, main], glow: 0.3 },
      { at: [0.05 * s, 0.74, -0.2], turn },
    );
  });
}

/** Skinning of tails: the root follows the hips. */
const TAIL = blend('Hips', 'Cape_2', -0.14, -0.3, 'z');

/** The bushy tail of foxes and wolves. */
export function tail(builder: OutfitBuilder): void {
  const { skin } = builder.wearer;
  const path = '0 .5 -.1, .04 .42 -.3, .14 .44 -.5, .26 .66 -.62, .34 .92 -.6, .32 1.08 -.54';
  const tip = mix('#fff9ec', skin, 0.1);
  builder.add(
    tube(path, '.05, .09, .15, .18, .13, 0', 7),
    TAIL,
    { colour: [skin, skin, light(skin, 0.12), tip, tip] },
    {},
    { crease: 180 },
  );
}

const spikes = (builder: OutfitBuilder, rows: Rows, colours: string[], glow: number): void => {
  for (const [x, y, z, lean, size] of parseRows(rows)) {
    const spike = stack('-.1 .07, .08 .1, .42 0', 5);
    builder.add(
      spike,
      'Chest',
      { colour: colours, to: colours[1], glow },
      { at: [x, y, z], turn: [-38, 0, lean], size },
      { crease: 12 },
    );
  }
};

export const crystals = (builder: OutfitBuilder): void => {
  const { glow } = builder.wearer.campStyle;
  spikes(
    builder,
    '0 .86 -.3 0 1.5, .24 .84 -.26 -34 1.2, -.24 .84 -.26 34 1.3, .12 .64 -.34 -20 .9, -.14 .62 -.34 24 .8',
    [glow, '#f4ffff'],
    0.55,
  );
};

/** A pair of huge tusks that stand out from the shoulders. */
export function tusks(builder: OutfitBuilder): void {
  both(s => {
    const path = onSide('.14 .84 -.18, .4 .86 -.4, .62 1 -.46, .7 1.22 -.38, .62 1.4 -.26', s);
    const tusk = tube(path, '.08, .09, .075, .045, 0', 6, [0, 0, 1]);
    builder.add(tusk, 'Chest', { colour: '#f6e8c8', to: '#c9a878' });
    const ring = tube(path.slice(1, 3), '.1, .088', 6, [0, 0, 1]);
    builder.add(ring, 'Chest', builder.gold, {}, { ink: 0 });
  });
}

/** Branches with oak leaves. */
export function boughs(builder: OutfitBuilder): void {
  const { main, glow } = builder.wearer.campStyle;
  const leaf = plate(mirrored('0 .42, .13 .34, .09 .25, .19 .14, .09 .09, 0 -.04'), 0.03, 0.4);
  both(s => {
    const path = onSide('.08 .7 -.18, .24 .9 -.42, .42 1.1 -.46, .52 1.3 -.4', s);
    builder.add(tube(path, '.08, .07, .05, .03', 5, [0, 0, 1]), 'Chest', { colour: '#7a5232' });
    for (const [x, y, z, lean] of parseRows('.5 1.26 -.4 20, .48 1.22 -.44 -50, .42 1.08 -.5 -100, .26 .9 -.46 -70')) {
      const colour = lean % 100 ? [main, light(main, 0.3)] : [light(main, 0.3), glow];
      builder.add(leaf, 'Chest', { colour }, { at: [x * s, y, z], turn: [-10, 0, lean * s] }, { crease: 15 });
    }
  });
}

export function mushrooms(builder: OutfitBuilder): void {
  const cap = stack('.13 .1, .14 .23, .21 .19, .26 .09, .27 0', 10);
  const spotted = (_at: unknown, { x, z }: { x: number; z: number }, band: number) =>
    band < 1 ? '#f6e8d0' : band === 2 && Math.sin(Math.atan2(x, z) * 5) > 0 ? '#fff4e0' : '#d8503c';
  for (const [x, y, z, lean, size] of parseRows('.2 .84 -.24 -30 1.3, -.2 .8 -.22 32 1.05, -.02 .6 -.26 6 .85')) {
    const place = { at: [x, y, z] as Point, turn: [-50, 0, lean] as Point, size };
    builder.add(stack('-.06 .07, .2 .05', 6), 'Chest', { colour: '#f6e8d0' }, place, { ink: 0 });
    builder.add(cap, 'Chest', { colour: spotted }, place, { crease: 30 });
  }
}

/** Three fins that spread from the spine. */
export function fin(builder: OutfitBuilder): void {
  const { main, glow, pale } = builder.wearer.campStyle;
  const sail = '.1 .92, .4 1.16, .4 .96, .62 .98, .52 .76, .66 .64, .46 .54, .5 .34, .12 .46';
  for (const turn of [90, 40, 140]) {
    const colour = turn === 90 ? [main, glow] : [pale, main];
    builder.add(plate(sail, 0.02, 0.14), 'Chest', { colour }, { turn: [0, turn, 0] }, { crease: 30 });
  }
}

/** Flames instead of a cape. */
export function flames(builder: OutfitBuilder): void {
  const { main, glow } = builder.wearer.campStyle;
  const flame = plate('0 -.1, .14 .04, .13 .24, .2 .44, .06 .34, 0 .62, -.08 .3, -.19 .4, -.14 .1', 0.03, 0.4);
  for (const [x, y, z, lean, size] of parseRows('0 .78 -.36 0 1.15, .27 .72 -.32 -34 .95, -.27 .72 -.32 34 .95')) {
    builder.add(
      flame,
      'Cape_1',
      { colour: ['#ffe27a', mix(main, glow, 0.4)], glow: 0.8 },
      { at: [x, y, z], turn: [-24, 0, lean], size },
      { crease: 20 },
    );
  }
}
