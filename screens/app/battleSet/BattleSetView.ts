import { comButton, emptyNotice, group, image, list, paperFilter, part, popup, row, type Sample } from '../../kit';
import { lineup, PLACES } from '../../kit/lineup';
import { sample as totem } from './BattleTotemCom';

const OWN = 'app/view/battleSet/comp/';

/** Their tap areas are larger than their pictures. */
const lenses = PLACES.map(({ x, y }, i) =>
  group(`img_see_${i}`, { x: x + 87, y: y + 80, width: 56, height: 56, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/battleSet/bs_lens.png', centerX: 0, centerY: 0 }),
  ]),
);

const big = { kind: 'ComBigButton' } as const;

export default popup('app/view/battleSet/BattleSetView', { title: '英雄出战', width: 718, height: 1150 }, [
  lineup({ y: 46 }, [part(`${OWN}BattleTotemCom`, 'com_totem', { x: 542, y: 170 })], lenses),
  paperFilter('TypeSelectList', 'm_pSort', { centerX: 0, y: 440 }),
  list('list_item', {
    cell: `${OWN}BattleSetItem`,
    x: 28,
    width: 662,
    top: 532,
    bottom: 146,
    columns: 5,
    // The floating chat button stands to the right of the last column.
    gapX: 10,
    gapY: 0,
    headroom: 14,
  }),
  emptyNotice('com_empty', 'heroes', { centerX: 0, y: 640, visible: false }),
  image({ src: 'pack/a__com_main/com_line.png', left: 30, right: 30, bottom: 140, height: 2 }),
  part(`${OWN}BattleGuildSkillCom`, 'com_guild', { x: 30, bottom: 30 }),
  comButton('btnFight', { ...big, text: '挑战', state: 'yellow', width: 300, centerX: 0, bottom: 38 }),
  row('boxSweep', { gap: 8, centerX: 0, bottom: 38, visible: false }, [
    comButton('btnSweep', { ...big, text: '扫荡', state: 'blue', width: 154 }),
    comButton('btnFight2', { ...big, text: '挑战', state: 'yellow', width: 154 }),
  ]),
  part(`${OWN}BattleSkipCom`, 'com_skip', { x: 540, bottom: 50 }),
]);

/** Cards with their levels: the first stand in the formation, 0 is an empty place. */
const TEAM = [6260105, 1160108, 1260105, 2460107, 0, 3360106];
const OTHERS = [4560106, 5160105, 2560104, 3360204, 5460104, 5560103, 6160103, 3460103, 6260203, 1360103, 4560202];
const hero = (cardId: number) => ({ setData: { cardId, level: (cardId % 100) * 30, star: cardId % 100 } });
const empty = { img_place: { visible: false }, lbl_pos: { visible: false } };

const halo = Object.fromEntries(
  TEAM.flatMap((card, i) =>
    card ? [[`img_camp${i}`, { visible: true, src: `pack/heroType/heroType_${Math.floor(card / 1e6)}.png` }]] : [],
  ),
);

export const sample: Sample = {
  ...Object.fromEntries(
    TEAM.map((card, i) => [
      `hero${i + 1}`,
      card ? { ...empty, icon: { visible: true, ...hero(card) } } : { lbl_pos: `${i + 1}` },
    ]),
  ),
  img_see_4: { visible: false },
  com_halo: halo,
  com_totem: totem,
  com_power: '1286400',
  m_pSort: { init: 1 },
  list_item: [
    ...TEAM.flatMap((card, i) => (card ? { icon: hero(card), img_cover: { visible: true }, lbl_pos: `${i + 1}` } : [])),
    ...OTHERS.map(card => ({ icon: hero(card) })),
  ],
  com_skip: { box_check: { check: true } },
};
