import { beforeEach, expect, test, vi } from 'vitest';
import type { ANotification } from '#core/observer/ANotification';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { clock } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { stage, tap, tapAt } from '../../../../tests/stage';
import type { FilterBar } from './FilterBar';
import type { SortItem } from './SortItem';
import { SortTypeSelect } from './SortTypeSelect';
import { SortComp } from './sort/SortComp';
import type { SortItemList } from './sort/SortItemList';
import type { SortEntry } from './sort/SortPanelComp';
import { TypeSelectList } from './TypeSelectList';
import { TypeSelectList2 } from './TypeSelectList2';

const choices: unknown[] = [];
const post = vi.fn();
R.router.registerObserver(EEvent.Bag_ChangeType, new Observer((note: ANotification) => post(note.getBody()), R));
beforeEach(() => {
  choices.length = 0;
  post.mockClear();
});

/** What each slot that shows offers, by its number; the chosen one in brackets. */
function look(bar: FilterBar): string {
  const slots = Array.from({ length: 7 }, (_, i) => (bar as unknown as Record<string, SortItem>)[`item_${i}`]);
  const write = ({ lbl_index, select }: SortItem, i: number): string => {
    const words = lbl_index.visible ? `${i}:${lbl_index.text}` : String(i);
    return select ? `[${words}]` : words;
  };
  return slots.flatMap((slot, i) => (slot.visible ? write(slot, i) : [])).join(' ');
}

test.each<[kind: TypeSort, value: number, funType: EFuncType, shows: string, changes: boolean]>([
  [TypeSort.Team, 0, EFuncType.Hero, '[0] 1 2 3 4 5 6', true],
  [TypeSort.Job, 5, EFuncType.HeroTuJian, '1 2 3 4 [5]', true],
  [TypeSort.Ming, 2, EFuncType.BagMing, '1:1 [2:2] 3:3 4:4 5:5', false],
  [TypeSort.WarSpirit, 3, EFuncType.WarSpirit, '[3] 4 5', false],
  [TypeSort.Team, 0, EFuncType.HeroFetter, '[0] 1 2 3 4 5 6', false],
])('kind %d with %d, for function %d: %s', (sortType, type, funType, shows, changes) => {
  const bar = stage.addChild(new TypeSelectList2());
  bar.init(sortType, type, funType);
  expect([look(bar), bar.img_change.visible]).toEqual([shows, changes]);
  expect(post.mock.calls).toEqual([[{ sortType, type, funType }]]);
  // Slots that are left out leave no gap.
  const [first] = shows.match(/\d/)!;
  expect((bar as unknown as Record<string, SortItem>)[`item_${first}`].x).toBe(37.5);
});

test('a filter bar keeps its selection; hidden it reports nothing; without an "all" slot it keeps the number when the kind changes', () => {
  const bar = new TypeSelectList2();
  bar.init(TypeSort.Team);
  bar.showRed({ 2: 1 });
  stage.addChild(bar);
  expect(bar.item_2.img_red.visible).toBe(true);
  post.mockClear();
  bar.init(TypeSort.None);
  expect([bar.visible, post.mock.calls.length]).toEqual([false, 0]);
  const funType = EFuncType.HeroTuJian;
  bar.init(TypeSort.Team, 6, funType);
  tap(bar.img_change);
  tap(bar.item_1);
  clock.tick(100);
  expect(bar.item_2.img_red.alpha).toBe(0);
  clock.tick(1000);
  expect(bar.item_2.img_red.alpha).toBe(1);
  expect(post.mock.lastCall).toEqual([{ sortType: TypeSort.Job, type: 5, funType }]);
  tap(bar.item_1);
  expect(post.mock.lastCall).toEqual([{ sortType: TypeSort.Job, type: 1, funType }]);
  expect([bar.showRed({ 1: 1 }), bar.item_1.img_red.visible, bar.showRed({})]).toEqual([true, true, false]);
});

test('a bar that goes to another page while it changes its kind offers what that page asks for', () => {
  const bar = stage.addChild(new TypeSelectList2());
  bar.init(TypeSort.Team, 0, EFuncType.Hero);
  tap(bar.img_change);
  clock.tick(100);
  bar.init(TypeSort.Team, 1, EFuncType.HeroTuJian);
  clock.tick(1000);
  expect([look(bar), bar.item_2.x, bar.item_2.rotation]).toEqual(['[1] 2 3 4 5 6', 117.5, 0]);
});

test("the heroes' filter bar changes between camps and jobs at once", () => {
  const bar = stage.addChild(new TypeSelectList());
  const record = (name: string) => (value: number) => void choices.push(`${name} ${value}`);
  bar.init(TypeSort.Team, record('value'), true, record('kind'));
  tap(bar.item_3);
  choices.length = 0;
  for (const shows of ['[0] 1 2 3 4 5', '[0] 1 2 3 4 5 6']) {
    tap(bar.img_change);
    expect(look(bar)).toBe(shows);
  }
  expect(choices).toEqual([`kind ${TypeSort.Job}`, 'value 0', `kind ${TypeSort.Team}`, 'value 0']);
});

test('star filters start above their base, and the handler receives kind and value', () => {
  const bar = stage.addChild(new SortTypeSelect());
  bar.setStarBaseIndex(9);
  const record = (name: string) => (value: number) => void choices.push(`${name} ${value}`);
  bar.init([TypeSort.Star], record('value'), record('kind'));
  expect([look(bar), choices]).toEqual(['[0] 1:10 2:11 3:12 4:13', ['kind 4', 'value 9']]);
  tap(bar.item_4);
  expect(choices.at(-1)).toBe('value 13');
  const logError = vi.spyOn(console, 'error').mockImplementation(() => {});
  bar.setStarBaseIndex();
  bar.init([], record('value'));
  expect([look(bar), logError.mock.lastCall]).toEqual(['[0] 1 2 3 4 5 6', ['切换类型未空  设置默认切换类型']]);
});

test('a filter panel opens with the default selection and drops the previous one', () => {
  const filters = stage.addChild(new SortComp());
  filters.y = 600;
  const change = vi.fn();
  filters.init([TypeSort.Star, TypeSort.Team], change, 5);
  expect(change.mock.calls).toEqual([
    [
      [
        { type: TypeSort.Star, index: 5 },
        { type: TypeSort.Team, index: 0 },
      ],
    ],
  ]);
  const panel = filters.m_SortPanel;
  expect([panel.height, panel.y, panel.visible]).toEqual([170, -175, false]);
  tap(filters.m_BtnSort);
  const [stars, camps] = panel.m_BoxItem.children as SortItemList[];
  tap(stars.item_2);
  tap(camps.item_4);
  tap(camps.item_4);
  expect([panel.visible, change.mock.lastCall?.[0].map(({ index }: SortEntry) => index)]).toEqual([true, [7, 0]]);
  expect(filters.m_BoxShowItem.numChildren).toBe(1);

  filters.init([TypeSort.Color], change, 0, [{ dataList: [3, 4, 5], defaultSel: 2 }]);
  const [colours] = panel.m_BoxItem.children as SortItemList[];
  tap(colours.item_2);
  expect([colours.item_2.select, colours.item_4.visible]).toEqual([true, false]);
  expect(change.mock.lastCall).toEqual([[{ type: TypeSort.Color, index: 4 }]]);
  tapAt(740, 10);
  expect(panel.visible).toBe(false);
});
