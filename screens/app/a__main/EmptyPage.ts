import { frame, image, label, note, panel, view } from '../../kit';

export default view('app/view/main/EmptyPage', [
  frame('night'),
  panel('paper', { width: 560, height: 330, centerX: 0, centerY: -40 }, [
    image({ src: 'pack/activity/activityIcon/castle.png', centerX: 0, top: 60 }),
    label({ text: '石匠们正在这里忙碌', fontSize: 28, centerX: 0, top: 176 }),
    note({ text: '这一页很快就会与你见面，先去别处逛逛吧', centerX: 0, top: 226 }),
  ]),
]);
