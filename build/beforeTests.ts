import { makeScreens } from './screens';

/** The sources import what the screens generate. */
export default async function beforeTests(): Promise<void> {
  await makeScreens();
}
