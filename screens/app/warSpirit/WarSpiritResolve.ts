import { comButton, frame, heading, popup, row } from '../../kit';

export default popup('app/view/warSpirit/WarSpiritResolve', { title: '战灵分解', width: 600, height: 400 }, [
  heading({ text: '分解战灵装备将获得:', centerX: 0, y: 70 }),
  frame('insetPaper', { width: 520, height: 130, centerX: 0, y: 124 }),
  row('box_items', { centerX: 0, y: 139, height: 100 }),
  row({ gap: 60, centerX: 0, bottom: 50 }, [
    comButton('btn_cancel', { text: '取消', state: 'red_small' }),
    comButton('btn_sure', { text: '确定', state: 'yellow_small' }),
  ]),
]);
