import { mkdirSync, writeFileSync } from 'node:fs';
import { BOSSES } from '#formats/bosses';
import { closeBrowser, openPage } from '../../tests/browser';
import { Art } from '../Art';
import { ROSTER } from '../heroes/roster';
import { SKINS } from '../heroes/skins';
import { BATTLE_EFFECTS } from '../models/effects/battleEffects';
import { FOLDER } from '../models/modelFiles';
import type { Effects, Fight, Placed, Sheet, Shown } from './models.page';

declare const sheet: Sheet;
declare const fight: Fight;
declare const effects: Effects;

interface View {
  shown: Shown[];
  columns: number;
  cell: [width: number, height: number];
  unit: number;
  /** Degrees by which the camera looks down. */
  tilt?: number;
}

const ids = ROSTER.map((_, i) => `h${String(i + 1).padStart(2, '0')}`);
const skins = SKINS.map((_, i) => `skin${i + 1}`);
const CLIPS: Record<string, number[]> = {
  stand: [0, 0.6, 1.2, 1.57, 1.9, 2.3],
  attack: [0.16, 0.32, 0.4, 0.46, 0.62, 0.85],
  skill: [0.3, 0.55, 0.8, 0.9, 1.15, 1.4],
  hit: [0.04, 0.09, 0.16, 0.25, 0.35, 0.45],
  win: [0.16, 0.3, 0.42, 0.56, 0.66, 1.5],
  dead: [0.15, 0.35, 0.55, 0.7, 0.8, 1.25],
};
/** From the front, as the battle's camera sees the player's own side, and from behind. */
const SIDES = [20, 150, 180];
const fromAllSides = (files: readonly string[]): Shown[] => files.flatMap(file => SIDES.map(turn => ({ file, turn })));
const sides = (cell: View['cell'], unit: number): View => ({
  shown: fromAllSides([...ids, ...skins]),
  columns: 4 * SIDES.length,
  cell,
  unit,
  tilt: 25,
});
const moments = (file: string): Shown[] =>
  Object.entries(CLIPS).flatMap(([clip, times]) => times.map(seconds => ({ file, clip, seconds, turn: 140 })));

const VIEWS: Record<string, (...files: string[]) => View> = {
  heroes: () => ({ shown: ids.map(file => ({ file })), columns: 6, cell: [250, 300], unit: 125 }),
  sides: () => sides([160, 200], 90),
  /** About 60 pixels high. */
  small: () => sides([74, 84], 34),
  beasts: () => ({
    shown: ['hart', 'quillback', 'owl'].map(file => ({ file, turn: 32 })),
    columns: 3,
    cell: [480, 420],
    unit: 145,
  }),
  bosses: () => ({ ...sides([330, 360], 130), shown: fromAllSides(BOSSES), columns: 2 * SIDES.length }),
  clips: (file = 'h01') => ({ shown: moments(file), columns: 6, cell: [250, 250], unit: 85 }),
  /** Chosen figures, large. */
  hero: (...files) => ({ ...sides([330, 400], 180), shown: fromAllSides(files), columns: 6 }),
  states: () => ({
    shown: [
      { file: 'h01' },
      { file: 'h01', clip: 'hit', seconds: 0.09, flash: true },
      { file: 'h01', clip: 'attack', seconds: 0.4, state: 'ice' },
      { file: 'h10', state: 'stone' },
      { file: 'hart', fill: 0.45 },
      { file: 'hart', fill: 1 },
    ],
    columns: 6,
    cell: [250, 300],
    unit: 105,
  }),
};

/** The seconds at which effects are shown. */
const MOMENTS = [0.1, 0.45, 0.78, 0.93, 1.08, 1.4];
const FOES = ['hero_2_1', 'hero_2_2', 'hero_2_3'];
const HEALER = 5;
const alone = (effect: string): Placed[] => [[`${effect}_1`, FOES, 0]];
/** All that a hero's skill shows. */
function skillOf(figure: string): Placed[] {
  const { camp, job } = ROSTER[Number(figure.slice(1)) - 1];
  const heals = job === HEALER;
  return [
    [`cast_${camp}`, ['hero_1_2'], 0],
    [`skill_${figure}`, [heals ? 'effect_def' : 'effect_act'], 0.65],
    heals ? [`heal_${camp}`, ['hero_1_1', 'hero_1_2', 'hero_1_4'], 0.9] : [`hit_${camp}`, FOES, 0.9],
  ];
}
const MINE = ['h24', 'h01', 'h06', 'h26', 'h11', 'h09', 'quillback'];
const THEIRS = ['h22', 'h07', 'h25', 'h10', 'h17', 'h15', 'hart'];
const EFFECTS: [string, number, number, number][] = [
  ['slash_1', -2, 1, 0.1],
  ['bolt_2', 0, 1, 0],
  ['heal_3', 0.7, 0.05, -2.5],
  ['aura_4', 2, 0.05, -0.1],
  ['burst_5', 0.6, 0.05, 1.6],
];

/** Pictures of the models in .cache/look: node build/run.mjs art/look/models.ts VIEW [figure ...] */
export default async function ([name = 'heroes', ...chosen]: string[]): Promise<void> {
  const art = await Art.open();
  const models = (await art.files()).filter(({ address }) => address.startsWith(FOLDER));
  const files = new Map(await Promise.all(models.map(async file => [file.address, await art.draw(file)] as const)));
  const page = await openPage('art/look/models.page.ts', { serve: address => files.get(address) ?? null });
  let picture: Buffer | undefined;
  if (name === 'battle') {
    const { calls, step } = await page.evaluate(([a, b, c]) => fight(a, b, c), [MINE, THEIRS, EFFECTS] as const);
    console.log(`${calls} draw calls, ${step.toFixed(2)} ms a step`);
  } else if (name === 'effects') {
    const rows = chosen.length ? chosen.map(skillOf) : Object.keys(BATTLE_EFFECTS).map(alone);
    const url = await page.evaluate(([a, b, c, d]) => effects(a, b, c, d), [MINE, THEIRS, rows, MOMENTS] as const);
    picture = Buffer.from(url.slice(url.indexOf(',') + 1), 'base64');
  } else {
    const { shown, columns, cell, unit, tilt = 4 } = VIEWS[name](...chosen);
    await page.setViewportSize({ width: cell[0] * columns, height: cell[1] * Math.ceil(shown.length / columns) });
    await page.evaluate(([a, b, c, d, e]) => sheet(a, b, c, d, e), [shown, columns, cell, unit, tilt] as const);
  }
  mkdirSync('.cache/look', { recursive: true });
  writeFileSync(`.cache/look/${name}.png`, picture ?? (await page.screenshot()));
  await closeBrowser();
}
