import { makeScreens } from './screens';

/** After `npm ci`: writes `src/generated`, so that an editor shows no errors in a fresh clone. */
export default async function main(): Promise<void> {
  await makeScreens();
}
