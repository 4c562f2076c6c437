import { comButton, label, part, popup } from '../../../kit';

export default popup('app/view/guild/explore/GuildExploreSweep', { title: '扫荡', width: 520, height: 360 }, [
  label({ text: '请选择扫荡次数', centerX: 0, top: 76 }),
  part('app/components/extend/Selector', 'com_selector', { centerX: 0, y: 140 }),
  comButton('btn_sure', { kind: 'ComBigButton', text: '扫荡', state: 'yellow', centerX: 0, bottom: 40 }),
]);
