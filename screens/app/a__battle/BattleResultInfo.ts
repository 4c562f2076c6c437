import { frame, group, image, label, list, type Part, type Place, part, popup, type Sample } from '../../kit';
import { figure, ICON, sample as row } from './BattleInfoItem';

const player = (side: 'my' | 'be'): Part => {
  const from = (distance: number): Place => (side === 'my' ? { left: distance } : { right: distance });
  return group({ width: 220, height: 130, top: 40, ...from(24) }, [
    part('app/components/extend/HeadComp', `head_${side}`, {
      scaleX: 0.75,
      scaleY: 0.75,
      width: 121,
      height: 121,
      ...(side === 'my' ? { x: 0 } : { x: 129 }),
    }),
    label(`lbl_${side}Role`, { fontSize: 22, y: 98, ...from(0) }),
  ]);
};

const totem = (side: 'my' | 'be'): Part =>
  figure(side, part('app/components/extend/TotemIcon', `totem_${side}`, ICON), 'barGold', 'Totem');

export default popup('app/view/battle/info/BattleResultInfo', { width: 750, height: 1075 }, [
  image('img_ribbon', { src: 'pack/battle/battle_su2.png', centerX: 0, top: 34 }, [
    image('img_word', { src: 'pack/battle/battle_su1.png', centerX: 0, centerY: -6 }),
  ]),
  player('my'),
  player('be'),
  list('list_tab', {
    cell: 'app/components/extend/TabItem3',
    direction: 'horizontal',
    selectEnable: true,
    gapX: 8,
    width: 337,
    height: 47,
    centerX: 0,
    top: 132,
  }),
  group('box_totem', { width: 728, height: 100, centerX: 0, top: 186 }, [frame('rowDone'), totem('my'), totem('be')]),
  list('list', { cell: 'app/view/battle/info/BattleInfoItem', width: 728, height: 760, centerX: 0, bottom: 22 }),
]);

export const sample: Sample = {
  head_my: { setHead: 10001, setLv: 86 },
  head_be: { setHead: 10005, setLv: 84 },
  lbl_myRole: '沼地深处旅人',
  lbl_beRole: '石楠谷的主人',
  list_tab: [
    { updateCell: { text: '输出' }, selected: true },
    { updateCell: { text: '治疗' } },
    { updateCell: { text: '防御' } },
  ],
  totem_my: { setData: { id: 2, activeLv: 12, passives: [] } },
  totem_be: { setData: { id: 1, activeLv: 9, passives: [] } },
  lbl_myTotem: '荆棘兽',
  lbl_beTotem: '沼泽鹿',
  lbl_myTotemValue: '12.4万 (8.2%)',
  lbl_beTotemValue: '10.4万 (7.1%)',
  list: Array.from({ length: 6 }, () => row),
};
