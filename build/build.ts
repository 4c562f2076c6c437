import { pageFiles } from '../page/files';
import { bundle, FIRST_FILES } from './code/bundle';
import { publish } from './publish';
import { makeResources } from './resources';
import { makeScreens } from './screens';

/** npm run build: the whole game as a site, in `dist/page`. */
export default async function main(): Promise<void> {
  const start = performance.now();
  // The program imports what the screens generate.
  const { resources: scenes } = await makeScreens();
  const [code, page, drawn] = await Promise.all([bundle(), pageFiles(FIRST_FILES), makeResources()]);
  const written = await publish('dist/page', [...scenes, ...drawn], { ...code, ...page });
  const seconds = (performance.now() - start) / 1000;
  console.log(`dist/page: ${written} files written in ${seconds.toFixed(1)} s`);
}
