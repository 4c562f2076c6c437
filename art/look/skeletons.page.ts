import { clock, Node, Skeleton, Stage } from '#engine';
import { setDrawing } from '#engine/draw/index';
import { openPixi } from '#engine/draw/pixi/index';

/** Draws moments of every clip side by side, a row for each clip. */
async function show(addresses: string[], cell: number, columns: number): Promise<number> {
  const canvas = document.body.appendChild(document.createElement('canvas'));
  const pixi = await openPixi(canvas, 1);
  setDrawing(pixi);
  const stage = new Stage();
  const models = addresses.map(address => stage.addChild(new Skeleton(address)));
  while (!models.every(skeleton => skeleton.isLoaded)) await tick();
  const rows = models.flatMap(({ src, clips }) => clips.map(clip => ({ src, clip })));
  pixi.renderer.resize(cell * columns, cell * rows.length);
  for (const model of models) model.destroy();
  const shown = rows.flatMap(({ src, clip }, row) =>
    Array.from({ length: columns }, (_, i) => {
      const box = stage.addChild(new Node().moveTo(i * cell, row * cell));
      box.clipRect = { x: 1, y: 1, width: cell - 2, height: cell - 2 };
      const skeleton = box.addChild(new Skeleton(src).moveTo(cell / 2, cell / 2));
      const loaded = new Promise(done => skeleton.on('loaded', null, done));
      skeleton.showFrame(clip, (skeleton.lengthOf(clip) * (i + 0.5)) / columns);
      return loaded;
    }),
  );
  let waiting = true;
  Promise.all(shown).then(() => {
    waiting = false;
  });
  while (waiting) await tick();
  stage.render();
  return rows.length;
}

async function tick(): Promise<void> {
  clock.tick(50);
  await new Promise(done => setTimeout(done, 5));
}

export type Show = typeof show;
Object.assign(globalThis, { show });
