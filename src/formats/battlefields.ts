/** The battlefields that have a 3D scene, named like the background picture of their map (`MapCfg.res`). */
export const BATTLEFIELDS = ['moor', 'farm', 'henge', 'forest', 'lake'] as const;

export type Battlefield = (typeof BATTLEFIELDS)[number];

/** The battlefields of single modes, named in the same way. */
export const VENUES = ['tower', 'temple', 'crater', 'cavern', 'arena'] as const;

export type Venue = (typeof VENUES)[number];

const DEFAULT_SCENE = 'battle/battle';

/** The scene of a map's picture. A picture without a scene of its own gets the moor. */
export function sceneOfMap(res: string): string {
  const name = [...BATTLEFIELDS.slice(1), ...VENUES].find(field => res.startsWith(`${field}.`));
  return name ? `${DEFAULT_SCENE}_${name}` : DEFAULT_SCENE;
}
