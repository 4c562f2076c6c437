import { button, label, type Sample, startPopup } from '../../kit';

const window = { title: '提示', name: 'box_window', height: 392, close: 'btn_close' };

export default startPopup('client/loading/view/TipsView', window, [
  label('lbl_tips', {
    fontSize: 27,
    leading: 5,
    wrap: true,
    // With more, the button would leave a low stage.
    maxLines: 22,
    align: 'center',
    width: 520,
    centerX: 0,
    centerY: -46,
  }),
  button('btn_sure', { text: '确定', color: 'yellow', big: true, centerX: 0, bottom: 44 }),
]);

export const sample: Sample = { lbl_tips: '亲，当前服务器已经爆满了，请选择新的服务器进入哦(￣▽￣)~*' };
