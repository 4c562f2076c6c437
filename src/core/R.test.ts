import { expect, it, vi } from 'vitest';

it.each([
  ['the launcher starts first', true],
  ['the core is there first', false],
])('both sides share router and layers: %s', async (_, launcherFirst) => {
  vi.resetModules();
  const { Stage } = await import('#engine');
  const { _R } = await import('./observer/_R');
  const stage = new Stage();
  if (launcherFirst) _R.startup(stage);
  const { R } = await import('./R');
  if (!launcherFirst) _R.startup(stage);

  expect(R.router).toBe(_R.router);
  expect(stage.children.map(layer => layer.name)).toEqual(['map', 'menu', 'popUp', 'top', 'guide']);
  expect(R.app.topLayer).toBe(stage.childNamed('top'));
  expect(R.app.topLayer.height).toBe(stage.height);
});
