import { beforeEach, expect, test, vi } from 'vitest';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { clock, type Image, type Label, List, type Node, nextId, type Row, Skeleton } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import { PropType } from '#enums/ItemEnums';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import { stage, tap } from '../../../../tests/stage';
import { HeroBigIcon } from './HeroBigIcon';
import { HeroIcon } from './HeroIcon';
import { ItemIcon } from './ItemIcon';
import { SpAwardItem } from './SpAwardItem';

const showItemInfo = vi.fn();
ports.items = { showItemInfo };
vi.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => {
  showItemInfo.mockClear();
  for (const node of [...stage.children]) if (node.name !== 'layer') node.destroy();
});

const COMMON = 901;
const FINE = 906;
const RARE = 907;
const PIECE = 910;
const LOST = 911;
const FRAME = 923;
const prop = (id: number, row: Partial<Cfg<'PropCfg'>>) => {
  C.PropCfg[id] = { id, icon: `${id}.png`, quality: 0, type: PropType.Normal, value: [], ...row } as Cfg<'PropCfg'>;
};
prop(COMMON, { value: [{ stars: 6, team: 2 }] });
prop(FINE, { quality: 6 });
prop(RARE, { quality: 7 });
prop(PIECE, { type: PropType.HeroPiece, value: [{ cardId: 1160105, team: 1 }] });
prop(LOST, { type: PropType.HeroPiece, value: [{ cardId: 7 }] });
prop(FRAME, { type: PropType.HeadFrame, value: [{ id: 3 }] });

const file = (image: Image): string => (image.visible ? image.src.replace(/^.*\/|\.png$/g, '') : '');
const stars = (row: Row): string[] => (row.visible ? (row.children as Image[]).map(file).filter(Boolean) : []);
const glows = (node: Node): boolean => node.children.some(child => child instanceof Skeleton);
const icon = () => stage.addChild(new ItemIcon());

const look = (shown: ItemIcon) => [
  file(shown.img_color),
  file(shown.img_icon),
  shown.m_pNum.text,
  [shown.img_hType, shown.img_pType, shown.img_piece].map(file).join(),
  [...stars(shown.box_star), ...(shown.m_pVStars.children as Image[]).map(file).filter(Boolean)].join(),
];
const EMPTY = ['item_frame', '', '', ',,', ''];

test.each([
  ['a currency as its prop', Kind.Gold, 0, 123456, ['item_frame_3', 'coin', '12.34万', ',,', '']],
  [
    'a prop with the stars and the camp it brings',
    Kind.Prop,
    COMMON,
    1,
    ['item_frame', '901', '1', 'heroType_2,,', 'com_star4'],
  ],
  [
    'pieces of a hero with a face',
    Kind.Prop,
    PIECE,
    0,
    ['item_frame', 'hero1', '', 'heroType_1,,com_piece1', 'com_star3,com_star3,com_star3,com_star3,com_star3'],
  ],
  ['a hero by the card', Kind.Hero, 1160106, 0, ['item_frame_6', 'hero1', '', 'heroType_1,heroJob_1,', '']],
  ['gear with stars at its side', Kind.Equip, 2030, 5, ['item_frame_2', 'equip_3_2', '5', ',,', 'com_star6,com_star6']],
  [
    'the finest gear with its job',
    Kind.Equip,
    7010,
    0,
    ['item_frame_7', 'equip_1_7', '', ',,heroJob_1', Array(5).fill('com_star6').join()],
  ],
  ['a crystal without an amount', Kind.Crystal, 2, 9, ['item_frame_2', 'crystal_2', '', ',,', 'com_star7']],
  ['an inscription', Kind.Ming, 102, 2, ['item_frame_2', 'icon_ming_bg2_1', '2', ',,', '']],
  [
    'a spirit with its suit',
    Kind.WarSpirit,
    1131,
    1,
    ['item_frame_3', 'warSpirit_1_1', '', ',,warSpiritEquip_1', 'com_star6'],
  ],
  ['no prop whose hero is unknown', Kind.Prop, LOST, 1, EMPTY],
  ['no thing that is not in its table', Kind.Equip, 1, 1, EMPTY],
  ['nothing for kinds without a look', Kind.DungeonPoker, 1, 1, EMPTY],
])('an icon that was used before shows %s', (_, kind, id, num, shown) => {
  const used = icon();
  used.setItem(Kind.Equip, 4070, 3);
  used.setItem(Kind.Hero, 1160105, 3);
  used.setItem(Kind.Ming, 303, 3);
  used.setItem(kind, id, num);
  expect(look(used)).toEqual(shown);
});

test.each([
  [0, '', ''],
  [5, 'com_star3,com_star3,com_star3,com_star3,com_star3', ''],
  [6, 'com_star4', ''],
  [9, 'com_star4,com_star4,com_star4,com_star4', ''],
  [10, '', 'com_star5'],
  [13, '', 'com_star5 3'],
])('%d stars', (count, row, high) => {
  const shown = icon();
  shown.showStars(count);
  const number = shown.m_highStar.childAt(0) as Label;
  expect(stars(shown.box_star).join()).toBe(row);
  expect(file(shown.m_highStar) + (number.visible ? ` ${number.text}` : '')).toBe(high);
});

test('only props of the top quality glow, and only with a frame', () => {
  const shown = icon();
  const glowsWith = (id: number, kind: number = Kind.Prop) => {
    shown.setItem(kind, id, 1);
    return glows(shown);
  };
  expect([FINE, RARE, COMMON, RARE].map(id => glowsWith(id))).toEqual([false, true, false, true]);
  expect([glowsWith(1010, Kind.Equip), glowsWith(0, 0)]).toEqual([false, false]);
  shown.iconStateOnly();
  expect([glowsWith(RARE), shown.img_color.visible, shown.img_icon.width]).toEqual([false, false, 121]);
});

test("a tap on an icon opens the item's tips or runs its own handler", () => {
  const row = Object.freeze({ attr: Kind.Gold, id: 0, num: 5 });
  const shown = icon();
  shown.setItemJSON({ ...row, propCode: 8 });
  tap(shown);
  expect(showItemInfo.mock.calls).toEqual([[Kind.Gold, 0, 8]]);
  expect([shown.data.id, row.id]).toEqual([C.RoleAttributeCfg[Kind.Gold]!.getPath, 0]);

  const chosen = vi.fn();
  shown.addClickListener(stage, chosen, 'cell 3');
  tap(shown);
  shown.clickType = EItemCilckType.None;
  tap(shown);
  expect([chosen.mock.calls, showItemInfo.mock.calls.length]).toEqual([[['cell 3']], 1]);
});

test('the later callback of an icon overrides how a prop is drawn, until it is cleared', () => {
  const shown = icon();
  shown.setPropLaterCallBack(shown.showAsk, shown, true);
  shown.setItem(Kind.Prop, COMMON, 1);
  expect(glows(shown)).toBe(true);
  shown.clearPropLaterCallBack();
  shown.updateInfo();
  expect(glows(shown)).toBe(false);
});

test('an icon draws the entry of its constructor once it is on the stage, unless another was set', () => {
  const entry = { attr: Kind.Equip, id: 1010, num: 1 };
  const first = new ItemIcon(entry);
  const second = new ItemIcon(entry);
  second.setItem(Kind.Equip, 2020, 1);
  expect([first, second].map(one => file(stage.addChild(one).img_icon))).toEqual(['equip_1_1', 'equip_2_2']);
});

test('a light that was switched on before the first drawing stays', () => {
  const early = new ItemIcon({ attr: Kind.Equip, id: 1010, num: 1 });
  early.showAsk(true);
  expect(glows(stage.addChild(early))).toBe(true);
});

test.each([
  [RewardType.TOWER_1, '1', true],
  [RewardType.TOWER_1, '0', false],
  [RewardType.TOWER_2, '1', false],
])('a reward of %d with "%s" is special: %s', (rType, content, special) => {
  const cell = stage.addChild(new SpAwardItem());
  cell.updateCell({ item: { attr: Kind.Gold, id: 0, num: 1 }, content, rType });
  expect(cell.img_spTips.visible).toBe(special);
});

// --- Heroes ----------------------------------------------------------------------------------

const heroLook = (shown: HeroIcon) => [
  file(shown.itemIcon.img_color),
  file(shown.itemIcon.img_icon),
  [shown.itemIcon.img_hType, shown.itemIcon.img_pType].map(file).join(),
  shown.m_pLv.text,
  stars(shown.com_star.box_star).length || file(shown.com_star.m_highStar),
  glows(shown),
];

test.each([
  ['nobody', { cardId: 0, star: 0, level: 5 }, ['item_frame', '', ',', '', '', false]],
  ['any hero of a camp', { cardId: 0, star: 6, team: 2 }, ['item_frame_6', 'hero0', 'heroType_2,', '', 1, false]],
  [
    'a great hero',
    { cardId: 1160105, star: 10, level: 80 },
    ['item_frame_5', 'hero1', 'heroType_1,', '80', 'com_star5', true],
  ],
  ['a hero without stars', { cardId: 1160105 }, ['item_frame_5', 'hero1', 'heroType_1,', '', '', false]],
])('a cell reused for another hero shows %s', (_, data, shown) => {
  const used = stage.addChild(new HeroIcon());
  used.setData({ cardId: 2460105, star: 12, level: 99 });
  used.setData(data);
  expect(heroLook(used)).toEqual(shown);
});

test("a hero's number replaces the previous one, and 0 removes it", () => {
  const shown = stage.addChild(new HeroIcon());
  const before = shown.numChildren;
  const added = [3, 4, 0].map(count => {
    shown.addNum(count);
    return shown.children.slice(before).map(label => (label as Label).text);
  });
  expect(added).toEqual([['3'], ['4'], []]);
});

test('a hero card can be filled after it was empty, and has no glow while it is grey', () => {
  const card = stage.addChild(new HeroBigIcon());
  const hero = { cardId: 1160105, level: 80, star: 11, job: 1 };
  card.setHeroData(hero);
  card.setEmpty();
  expect([file(card.img_head), card.lbl_lv.visible, glows(card)]).toEqual(['', false, false]);
  card.setHeroData(hero);
  expect([file(card.img_head), card.lbl_lv.text, file(card.img_type), glows(card)]).toEqual([
    'hero1',
    '80',
    'heroJob_1',
    true,
  ]);
  card.setGray(true);
  expect(glows(card)).toBe(false);
  card.setHeroCardId(7);
  expect(file(card.img_head)).toBe('');
});

test('a long hero list creates only the cells of its first screen', () => {
  const cards = Object.values(C.HeroCfg) as Cfg<'HeroCfg'>[];
  const roster = Array.from({ length: 1000 }, (_, i) => cards[i % cards.length]).sort((a, b) => b.star - a.star);
  const list = new List();
  list.cell = HeroIcon;
  list.renderHandler = (cell, index) => (cell as HeroIcon).setHeroCardId(roster[index].cardId, index);
  stage.addChild(list).resize(750, 10 * 121);
  list.array = roster;
  clock.tick(50);
  expect(list.cells).toHaveLength(66);
  list.scrollTo(1);

  const before = nextId();
  for (let row = 0; row < roster.length; row += 30) {
    list.scrollTo(row);
    clock.tick(50);
  }
  expect(nextId() - before).toBe(1);
  expect((list.getCell(999) as HeroIcon).m_pLv.text).toBe('999');
});

test.each([0.5, 0.8, 1.2])('texts can be read on an icon of scale %d, and stay inside it', scale => {
  const item = icon();
  item.setScale(scale);
  item.setItem(Kind.Gold, 0, 123456789);
  const hero = stage.addChild(new HeroIcon());
  hero.setData({ cardId: 1160105, level: 240, star: 12 });
  hero.setScale(scale);
  const onStage = (node: Node, height: number) => node.toStage(0, height).y - node.toStage(0, 0).y;
  const star = hero.com_star.m_highStar;
  const number = star.childAt(0) as Label;
  for (const text of [item.m_pNum, hero.m_pLv, number]) {
    expect(onStage(text, text.fontSize)).toBeGreaterThanOrEqual(17.99);
    expect(text.textWidth * text.scaleX).toBeLessThan(ItemIcon.SizeWidth);
  }
  // Or the number hides it.
  expect(onStage(star, star.height)).toBeGreaterThan(1.6 * onStage(number, number.fontSize));
});
