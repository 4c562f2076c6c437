import { list, popup, type Sample } from '../../kit';
import { sample as chosen } from './TotemSelectItem';

export default popup('app/view/battleSet/TotemSelectView', { title: 3000401, width: 700, height: 860 }, [
  list('list_item', {
    cell: 'app/view/battleSet/comp/TotemSelectItem',
    emptyText: '所有图腾都已在其他队伍上阵',
    x: 30,
    width: 640,
    top: 64,
    bottom: 34,
    columns: 1,
    gapY: 6,
  }),
]);

const other = (totem: number, name: string, level: number) => ({
  ...chosen,
  img_icon: { src: `res/assets/icon/totemIcon/totem_${totem}_1.png` },
  img_frame: { src: `pack/itemFrame/item_frame_${level ? 5 : 'gray'}.png` },
  lbl_lv: level ? `${level}` : '',
  lbl_name: name,
  img_look: { visible: level > 0 },
});

export const sample: Sample = {
  list_item: [
    { ...chosen, btn_use: { text: '卸下', currentState: 'red_small' } },
    { ...other(2, '墨背兽 (3级)', 3), btn_use: { text: '选择', currentState: 'yellow_small' } },
    { ...other(3, '夜读鸮', 0), btn_use: { text: '前往激活', currentState: 'blue_small' } },
  ],
};
