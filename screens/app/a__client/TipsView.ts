import { button, popup } from '../../kit/start';
import { label } from '../../kit/texts';

export default popup('client/loading/view/TipsView', { title: '提示', height: 392, close: true }, [
  label('lbl_tips', { fontSize: 27, leading: 5, wrap: true, align: 'center', width: 520, centerX: 0, centerY: -46 }),
  button('btn_sure', { text: '确定', centerX: 0, bottom: 44 }),
]);
