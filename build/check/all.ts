import { Stage } from '#engine';
import { drawAll } from '../../art/make';
import { makeLanguageArchive, makeTableArchive, texts } from '../../server/tables';
import { useComponents } from '../look/game';
import { usePlainClasses } from '../look/plain';
import type { MadeScreens } from '../screens';
import { checkLayout } from './layout';
import { checkNames } from './names';
import { checkOpened } from './opened';
import { Faults } from './problem';

export async function checkAll({ screens, kinds }: MadeScreens): Promise<void> {
  useComponents(new Stage(), makeTableArchive(), makeLanguageArchive());
  usePlainClasses(Object.fromEntries(screens.map(({ address, scene }) => [address, scene])));
  const known = { kinds, pictures: drawnPictures(), texts: new Set(texts.keys()) };
  const opened = await checkOpened(screens);
  const problems = [...checkNames(screens, known), ...opened, ...screens.flatMap(checkLayout)];
  if (problems.length) throw new Faults(problems);
}

/** The addresses of all pictures, without drawing them. */
function drawnPictures(): Set<string> {
  const { atlases, loose } = drawAll();
  const packed = atlases.flatMap(([atlas, sprites]) => Object.keys(sprites).map(name => `pack/${atlas}/${name}.png`));
  return new Set([...packed, ...loose.map(({ address }) => address)]);
}
