import { clock, Stage } from '#engine';
import { drawing, setDrawing } from '#engine/draw/index';
import { openPixi, type PixiDrawing } from '#engine/draw/pixi/index';
import { Model, type ModelTemplate, models, type Particles, Scene3D } from '#engine/three';

/** One figure of a sheet. */
export interface Shown {
  file: string;
  clip?: string;
  seconds?: number;
  state?: 'ice' | 'stone';
  flash?: boolean;
  fill?: number;
  turn?: number;
}

const HEROES = 'res/assets/model3d/hero/';

async function load(addresses: string[]): Promise<Map<string, ModelTemplate>> {
  const loaded = new Map<string, ModelTemplate>();
  for (const address of new Set(addresses)) models.load(address, loaded, template => loaded.set(address, template));
  while (loaded.size < new Set(addresses).size) await tick();
  return loaded;
}

async function tick(): Promise<void> {
  clock.tick(50);
  await new Promise(done => setTimeout(done, 5));
}

async function open(width: number, height: number): Promise<Stage> {
  const canvas = document.body.appendChild(document.createElement('canvas'));
  const pixi = await openPixi(canvas, 1);
  pixi.renderer.background.color = 0x8d7cb4;
  pixi.renderer.resize(width, height);
  setDrawing(pixi);
  const stage = new Stage();
  stage.resize(width, height);
  return stage;
}

/** Figures side by side, `unit` pixels a unit. */
async function sheet(
  shown: Shown[],
  columns: number,
  cell: [number, number],
  unit: number,
  tilt: number,
): Promise<void> {
  const [width, height] = cell;
  const stage = await open(width * columns, height * Math.ceil(shown.length / columns));
  const templates = await load(shown.map(({ file }) => `${HEROES}${file}.lh`));
  const scene = stage.addChild(new Scene3D());
  scene.camera.verticalSize = stage.height / unit;
  scene.camera.rotation = { x: -tilt, y: 0, z: 0 };
  for (const [i, { file, clip = 'stand', seconds = 0.3, state, flash, fill, turn = 20 }] of shown.entries()) {
    const model = scene.root.addChild(new Model(templates.get(`${HEROES}${file}.lh`)!));
    model.position = scene.camera.fromStage(((i % columns) + 0.5) * width, (Math.floor(i / columns) + 0.9) * height);
    model.rotation = { x: 0, y: turn, z: 0 };
    model.shadow = true;
    model.animator!.showFrame(clip, seconds);
    if (state) model.material!.state = state;
    if (flash) model.material!.veil(0xffffff, 0.7);
    if (fill !== undefined) model.material!.fill = fill;
  }
  stage.render();
}

const FOLDER = 'res/assets/model3d/';
const FIGURE = (name: string) => `${HEROES}${name}.lh`;
const EFFECT = (name: string) => `${FOLDER}effect/battle/${name}.lh`;

/** The battlefield with six heroes and a totem on each side. */
async function openField(mine: string[], theirs: string[], effects: string[]) {
  const stage = await open(750, 1334);
  const templates = await load([...mine, ...theirs].map(FIGURE).concat(effects.map(EFFECT)));
  let scene!: Scene3D;
  Scene3D.load(`${FOLDER}a__scene/battle/battle.ls`, stage, made => {
    scene = stage.addChild(made!);
  });
  while (!scene) await tick();
  for (const [side, names] of [mine, theirs].entries()) {
    for (const [i, name] of names.entries()) {
      const mark = scene.root.find(i < 6 ? `hero_${side + 1}_${i + 1}` : `effect_monster${2 - side}`)!;
      const model = scene.root.addChild(new Model(templates.get(FIGURE(name))!));
      Object.assign(model, { position: mark.position, rotation: mark.rotation, scale: mark.scale, shadow: true });
      model.animator!.play('stand', i * 0.37 + side * 0.2);
    }
  }
  return { stage, scene, templates };
}

/** Renders a fight. Returns draw calls, and milliseconds per step. */
async function fight(mine: string[], theirs: string[], effects: [name: string, x: number, y: number, z: number][]) {
  const { stage, scene, templates } = await openField(
    mine,
    theirs,
    effects.map(([name]) => name),
  );
  for (const [name, x, y, z] of effects) {
    const model = scene.root.addChild(new Model(templates.get(EFFECT(name))!));
    model.position = { x, y, z };
  }
  clock.tick(200);
  stage.render();
  return { calls: countCalls(() => stage.render()), step: time(() => clock.tick(1000)) / 60 };
}

function time(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** The number of draw calls. */
function countCalls(work: () => void): number {
  const { gl } = (drawing() as PixiDrawing).renderer;
  const draws = ['drawElements', 'drawElementsInstanced', 'drawArrays'] as const;
  const plain = draws.map(name => gl[name]);
  let calls = 0;
  for (const [i, name] of draws.entries()) {
    gl[name] = (...all: unknown[]) => {
      calls++;
      (plain[i] as (...all: unknown[]) => void).apply(gl, all);
    };
  }
  work();
  for (const name of draws) delete (gl as Partial<WebGL2RenderingContext>)[name];
  return calls;
}

/** The part of the screen that a picture of an effect shows, and its scale. */
const CUT = { top: 230, height: 800, scale: 0.36 };

/** An effect at the markers of the battlefield, and the second at which it begins. */
export type Placed = [name: string, marks: string[], start: number];

/** A picture of moments on the battlefield, as a data address: a row for each list of effects that belong together. */
async function effects(mine: string[], theirs: string[], rows: Placed[][], seconds: number[]): Promise<string> {
  const { stage, scene, templates } = await openField(
    mine,
    theirs,
    rows.flat().map(([name]) => name),
  );
  const sheet = document.createElement('canvas');
  const width = stage.width * CUT.scale;
  const height = CUT.height * CUT.scale;
  sheet.width = width * seconds.length;
  sheet.height = height * rows.length;
  const pen = sheet.getContext('2d')!;
  const screen = document.querySelector('canvas')!;
  const place = ([name, marks, start]: Placed) =>
    marks.map(mark => {
      const model = scene.root.addChild(new Model(templates.get(EFFECT(name))!));
      model.position = scene.root.find(mark)!.position;
      if (/^(slash|hit|bolt|ray)/.test(name)) model.position.y = 1;
      return { model, particles: model.find('particle') as Particles, start };
    });
  for (const [row, list] of rows.entries()) {
    const placed = list.flatMap(place);
    for (const [column, second] of seconds.entries()) {
      for (const { model, particles, start } of placed) {
        model.active = second >= start;
        particles.showAt(second - start);
      }
      stage.render();
      pen.drawImage(screen, 0, CUT.top, stage.width, CUT.height, column * width, row * height, width, height);
    }
    for (const { model } of placed) model.destroy();
  }
  return sheet.toDataURL();
}

export type Effects = typeof effects;
export type Fight = typeof fight;
export type Sheet = typeof sheet;
Object.assign(globalThis, { sheet, fight, effects });
