import { beforeEach, expect, test, vi } from 'vitest';
import { ports } from '#core/ports';
import { SoundUtils } from '#core/utils/SoundUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clock, type LoadedPicture, pictures, Resource, ResourceCache, resources } from '#engine';
import { MemoryMgr } from './MemoryMgr';

const GRAPHICS = 1000;
const cache = new ResourceCache(async address => new Resource(address, 0, GRAPHICS));
const put = (count: number) => {
  for (let i = 0; i < count; i++) cache.put(new Resource(`res/model3d/${i}.lh`, 0, GRAPHICS));
};
const left = () => [...cache.all].length;

let now = 100_000;
beforeEach(() => {
  clock.tick(20_000);
  MemoryMgr.destroyUnusedResources();
  vi.spyOn(TimeUtils, 'getServerTime').mockImplementation(() => now);
});

test('unused models are released in batches, except those that a battle has preloaded', async () => {
  put(50);
  const locked = cache.get('res/model3d/1.lh')!;
  locked.lock = true;
  MemoryMgr.destroyUnusedModel3d();
  cache.load('res/model3d/49.lh', {}, () => {});
  clock.tick(17);
  expect(left()).toBe(30);
  clock.tick(100);
  expect([...cache.all].map(({ address }) => address)).toEqual(['res/model3d/1.lh', 'res/model3d/49.lh']);
  locked.lock = false;
});

test('a memory warning frees memory at most once in five minutes, and never in a battle', () => {
  const battle = { isInBattle: true };
  ports.battle = battle;
  const warn = (seconds: number) => {
    now += seconds;
    put(5);
    MemoryMgr.onMemoryWarning();
    clock.tick(20_000);
    return left();
  };
  expect(warn(0)).toBe(5);
  battle.isInBattle = false;
  expect([warn(0), warn(300), warn(1)]).toEqual([0, 5, 0]);
  expect(SoundUtils.soundSwitch).toBe(false);
});

test('unused pictures are released only above the memory limit, once a minute, and never while in use', () => {
  const sheet = new Resource('res/atlas/pack/hall.atlas');
  vi.spyOn(pictures, 'get').mockReturnValue({ sheet } as unknown as LoadedPicture);
  const graphics = vi.spyOn(resources, 'graphics', 'get').mockReturnValue(100 * 2 ** 20);
  const release = vi.spyOn(resources, 'release').mockReturnValue(true);
  const frees = (seconds: number) => {
    now += seconds;
    release.mockClear();
    MemoryMgr.pushImages('pack/hall/door.png', 'atlas');
    MemoryMgr.destroyUi();
    return release.mock.calls.length;
  };
  expect(frees(1000)).toBe(0);
  graphics.mockReturnValue(140 * 2 ** 20);
  expect([frees(0), frees(59), frees(1)]).toEqual([1, 0, 1]);
  sheet.hold();
  expect(frees(60)).toBe(0);
  vi.restoreAllMocks();
});
