import { makeScreens, writeScenes } from './screens';

/** The sources import what the screens generate, and tests show the screens themselves. */
export default async function beforeTests(): Promise<void> {
  await writeScenes(await makeScreens());
}
