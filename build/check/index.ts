import { drawAll } from '../../art/make';
import { usePlainClasses } from '../look/plain';
import type { Screen } from '../screens/read';
import { checkLayout } from './layout';
import { checkNames, type Known } from './names';
import { checkOpened } from './opened';
import { say } from './problem';

/** Looks at all screens, and fails with one line for each fault. */
export async function checkScreens({ screens, kinds }: Pick<Known, 'kinds'> & { screens: Screen[] }): Promise<void> {
  usePlainClasses(screens);
  const known = { kinds, pictures: drawnPictures(), texts: null };
  const opened = await checkOpened(screens);
  const problems = [...checkNames(screens, known), ...opened, ...screens.flatMap(checkLayout)];
  if (problems.length) throw new Error(`${problems.length} faults in screens\n${problems.map(say).join('\n')}`);
}

/** The addresses of all pictures, without drawing them. */
function drawnPictures(): Set<string> {
  const { atlases, loose } = drawAll();
  const packed = atlases.flatMap(([atlas, sprites]) => Object.keys(sprites).map(name => `pack/${atlas}/${name}.png`));
  return new Set([...packed, ...loose.map(({ address }) => address)]);
}
