import { makeScreens, writeScenes } from './screens';

/** Generates the screens first: the sources import the generated code, and tests open the scenes. */
export default async function beforeTests(): Promise<void> {
  await writeScenes(await makeScreens());
}
