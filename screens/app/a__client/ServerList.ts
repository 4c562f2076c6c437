import { frame, image, list, note, row, type Sample, scroll, startPopup } from '../../kit';

const dot = (number: number, text: string) =>
  row([image({ src: `pack/a__launch/ld_point${number}.png`, width: 20, height: 20 }), note({ text })]);
/** The legend of the status dots. */
const legend = row({ gap: 40, centerX: 0, top: 52 }, [dot(3, '爆满'), dot(1, '流畅'), dot(2, '维护')]);

const tabs = list('list_left', {
  cell: 'client/loading/view/ServerLeftItem',
  selectEnable: true,
  direction: 'horizontal',
  gapX: 8,
  left: 34,
  right: 34,
  top: 98,
  height: 75,
});

const window = { title: '选择服务器', titleName: 'lbl_title', width: 500, height: 960, close: 'btn_close' };

export default startPopup('client/loading/view/ServerList', window, [
  tabs,
  frame('insetPaper', { left: 30, right: 30, top: 172, bottom: 40 }),
  scroll('panel_right', { width: 380, centerX: 0, top: 190, bottom: 54 }),
  note('lbl_empty', { fontSize: 24, centerX: 0, top: 420, visible: false }),
  legend,
]);

const tab = (lbl_name: string) => ({ lbl_name, img_sel: { visible: lbl_name === '我的角色' } });
const ROW = 'client/loading/view/ServerRightItem';

export const sample: Sample = {
  list_left: [tab('我的角色'), tab('41-60服'), tab('21-40服'), tab('1-20服')],
  panel_right: [
    { type: ROW, lbl_server: 'S40 雾灯渡口', lbl_state: '流畅', lbl_name: '渡鸦', lbl_level: 'Lv.62' },
    { type: ROW, lbl_server: 'S12 石楠谷', lbl_state: '火爆', lbl_name: '长夜旅人', lbl_level: 'Lv.128' },
  ],
};
