import { heading, item, label, note, row, type Sample, spacer } from '../../../kit';
import { MINE, minePart } from '../../../kit/mine';

export default item(`${MINE}comp/MineRoleInfoComp`, { width: 604, height: 164, ground: 'paper' }, [
  row({ gap: 0, y: 2 }, [
    heading('lbl_name'),
    spacer(18),
    label({ text: 'Lv.', color: 'orange' }),
    label('lbl_level', { color: 'orange' }),
  ]),
  note({ text: '点击英雄查看详情', right: 0, y: 8 }),
  minePart('comp/MineHeroListComp', 'com_heroes', { y: 48 }),
]);

export const sample: Sample = { lbl_name: '神秘玩家', lbl_level: '98' };
