import {
  caption,
  comButton,
  frame,
  goldCaption,
  image,
  list,
  note,
  paperFilter,
  part,
  popup,
  row,
  type Sample,
} from '../../kit';

const party = image({ src: 'res/assets/aimages/dungeon/party.png', width: 640, height: 220, centerX: 0, y: 52 }, [
  row(
    { gap: 24, centerX: 0, y: 26 },
    [1, 2, 3, 4].map(n => part('app/view/battleSet/comp/BattleHeroItem', `hero${n}`, { mouseEnabled: true })),
  ),
  row({ gap: 8, centerX: 0, y: 160, height: 44 }, [
    caption({ text: '战力', color: '#ffe08a' }),
    goldCaption('lbl_power', { fontSize: 32 }),
  ]),
]);

export default popup('app/view/dungeon/DungeonSelectView', { title: '英雄出战', width: 700, height: 980 }, [
  party,
  note({ text: 1170025, fontSize: 22, centerX: 0, y: 282 }),
  frame('insetPaper', { left: 24, right: 24, y: 318, height: 454 }),
  list('list', {
    cell: 'app/view/dungeon/DungeonHeroItem',
    columns: 5,
    gapX: 5,
    gapY: -20,
    width: 625,
    height: 434,
    centerX: 0,
    y: 328,
    emptyText: '什么都没有',
    emptyKind: 'heroes',
  }),
  paperFilter('SortTypeSelect', 'filter', { centerX: 0, y: 782 }),
  comButton('btn_save', { kind: 'ComBigButton', text: '保存', state: 'yellow', centerX: 0, bottom: 30 }),
]);

export const sample: Sample = { lbl_power: '21.36万' };
