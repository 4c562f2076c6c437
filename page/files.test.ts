import { expect, test } from 'vitest';
import { pageFiles } from './files';

test('the version that busts the cache changes with any script, and only then', async () => {
  const build = async (views: string) => {
    const { files } = await pageFiles(['libs/a.js'], { 'libs/a.js': 'a', 'js/views.js': views });
    return { page: files['index.html'], manifest: JSON.parse(files['manifest.json']) };
  };
  const [first, same, next] = await Promise.all(['old', 'old', 'new'].map(build));
  expect(same).toEqual(first);
  expect(next.manifest.ResVer).not.toBe(first.manifest.ResVer);
  expect(next.page).toContain(`href="libs/a.js?v=${next.manifest.ResVer}"`);
});
