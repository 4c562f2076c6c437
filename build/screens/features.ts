import { readdir } from 'node:fs/promises';

/** Rooms whose modules are features of the game: they join it by being there. */
const ROOMS = ['app/data', 'app/model', 'app/controllers', 'app/manager', 'app/utils'];

/** Writes the module that hands every feature to the start-up. */
export async function featureModules(src = 'src'): Promise<string> {
  const modules: string[] = [];
  for (const room of ROOMS) {
    const files = await readdir(`${src}/${room}`).catch(() => []);
    for (const file of files.sort()) if (/^\w+\.ts$/.test(file)) modules.push(`#${room}/${file.slice(0, -3)}`);
  }
  const imports = modules.map((module, i) => `import * as F${i} from '${module}';`);
  return `${imports.join('\n')}\n\nexport const features = [${modules.map((_, i) => `F${i}`).join(', ')}];\n`;
}
