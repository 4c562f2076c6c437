import { caption, group, image, item, type Part, part, type Sample } from '../../kit';

const side = (head: string, name: string, centerX: number): Part =>
  group({ width: 240, height: 164, centerX }, [
    part('app/components/extend/HeadComp', head, { centerX: 0 }),
    caption(name, { fontSize: 24, centerX: 0, y: 130 }),
  ]);

export default item('app/view/battle/result/BattleFriendVsResultView', { width: 620, height: 164, ground: 'night' }, [
  side('head_my', 'lbl_myName', -180),
  image({ src: 'pack/battle/battle_vs.png', centerX: 0, y: 12 }),
  side('head_be', 'lbl_beName', 180),
]);

export const sample: Sample = {
  head_my: { setHead: 10001, setLv: 86 },
  head_be: { setHead: 10005, setLv: 84 },
  lbl_myName: '沼地深处旅人',
  lbl_beName: '石楠谷的主人',
};
