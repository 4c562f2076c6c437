import { afterEach, expect, test, vi } from 'vitest';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clock, type Node } from '#engine';
import { stage, tap } from '../../../tests/stage';
import { CountdownLabel } from './base/CountdownLabel';
import { ItemEmpty } from './pop/ItemEmpty';
import { RankingList } from './ranking/RankingList';
import type { RankingRow } from './ranking/RankingRow';
import type { ClaimState } from './rewards/ClaimButton';
import { RewardRow } from './rewards/RewardRow';
import { RewardTierList } from './rewards/RewardTierList';
import type { RewardTierRow } from './rewards/RewardTierRow';

const add = <T extends Node>(node: T, width = 560, height = 700): T => stage.addChild(node.resize(width, height));
const diamonds = (num: number) => ({ attr: 7, id: 0, num });

afterEach(() => {
  for (const child of [...stage.children]) if (!child.name) child.destroy();
});

test('a countdown follows the server clock and ends once, even if its end handler restarts it', () => {
  const label = add(new CountdownLabel());
  const onEnd = vi.fn(() => label.start(5000, { onEnd }));
  const setServerTime = (seconds: number) => vi.spyOn(TimeUtils, 'getServerTime').mockReturnValue(seconds);
  setServerTime(1000);
  label.start(5000, { onEnd });
  expect(label.text).toBe('01:06:40');
  setServerTime(6000);
  clock.tick(3000);
  expect([label.text, onEnd.mock.calls.length]).toEqual(['00:00:00', 1]);
  label.start(5500, { onEnd: () => onEnd() });
  expect(onEnd).toHaveBeenCalledTimes(1);
  label.destroy();
  clock.tick(1000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

const entry = (rank: number) => ({ rank, rid: rank, name: 'Ann', head: 10001, headFrame: 1, level: 9, score: 5 });

test('a ranking shows medals, the own row, and its empty state only after an empty answer', () => {
  const ranking = add(new RankingList());
  const isEmptyShown = () => ranking.list.children.some(child => child instanceof ItemEmpty);
  expect(isEmptyShown()).toBe(false);
  ranking.show({ entries: [], own: entry(0) });
  expect([isEmptyShown(), ranking.ownRow.badge.lbl_unranked.visible]).toEqual([true, true]);
  ranking.show({ entries: [entry(3), entry(4)] });
  const rows = ranking.list.cells as RankingRow[];
  expect(rows.map(({ badge, width }) => [badge.img_medal.src, badge.lbl_rank.text, width])).toEqual([
    ['pack/a__com_ui/rank_3.png', '', 560],
    ['', '4', 560],
  ]);
  expect([isEmptyShown(), ranking.box_own.visible]).toEqual([false, false]);
});

test('a newer ranking stays where the player has scrolled', () => {
  const ranking = add(new RankingList(), 560, 400);
  const entries = Array.from({ length: 50 }, (_, i) => entry(i + 1));
  ranking.show({ entries, own: entry(9) });
  ranking.list.scrollTo(20);
  const { value } = ranking.list.scrollBar;
  ranking.show({ entries, own: entry(8) });
  expect([value > 0, ranking.list.scrollBar.value]).toEqual([true, value]);
});

test('a reward row keeps its scroll position until it shows other rewards', () => {
  const row = add(new RewardRow(), 300, 100);
  row.show([1, 2, 3, 4].map(diamonds));
  row.scrollBar.value = 50;
  row.show([1, 2, 3, 4].map(diamonds), true);
  expect(row.scrollBar.value).toBe(50);
  row.show([4, 3, 2, 1].map(diamonds));
  expect(row.scrollBar.value).toBe(0);
});

test("a reused reward row shows only its new rewards, and scrolls only if they don't fit", () => {
  const row = add(new RewardRow(), 300, 100);
  row.align = 'right';
  row.show([1, 2, 3, 4].map(diamonds), true);
  expect([row.icons[0].x, row.scrollBar.touch]).toEqual([0, true]);
  row.show([diamonds(9)]);
  const shown = row.icons.filter(icon => icon.visible);
  expect(shown.map(icon => [icon.data.num, icon.x, icon.box_flog.visible])).toEqual([[9, 200, false]]);
  expect(row.scrollBar.touch).toBe(false);
});

test('tiers are sorted by state, and only a ready one is claimed', () => {
  const list = add(new RewardTierList());
  const events: string[] = [];
  for (const event of ['tierClaim', 'tierUnreached'] as const)
    list.on(event, list, ({ id }) => events.push(event + id));
  const states: ClaimState[] = ['claimed', 'unreached', 'ready'];
  list.show(states.map((state, id) => ({ id, state, title: '', rewards: [diamonds(1)] })));
  clock.tick(20);
  for (const row of list.cells as RewardTierRow[]) tap(row.btn_claim);
  expect(events).toEqual(['tierClaim2', 'tierUnreached1']);
});
