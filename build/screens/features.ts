import { readdir } from 'node:fs/promises';

/** Every module in these folders loads with the core: some register ports and pop-ups as they load. */
const FOLDERS = ['app/data', 'app/model', 'app/controllers', 'app/manager', 'app/utils'];

/** Generates the module that imports every feature for the start-up. */
export async function featureModules(src = 'src'): Promise<string> {
  const modules: string[] = [];
  for (const folder of FOLDERS) {
    const files = await readdir(`${src}/${folder}`).catch(() => []);
    for (const file of files.sort()) if (/^\w+\.ts$/.test(file)) modules.push(`#${folder}/${file.slice(0, -3)}`);
  }
  const imports = modules.map((module, i) => `import * as F${i} from '${module}';`);
  return `${imports.join('\n')}\n\nexport const features = [${modules.map((_, i) => `F${i}`).join(', ')}];\n`;
}
