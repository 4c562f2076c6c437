import { button, comButton, image, label, popup, row, type Sample, stepper } from '../../kit';

const step = (name: string, text: string) => button(name, { text, width: 76 });

export default popup('app/view/superTask/SuperTeamSweepView', { title: '扫荡', width: 620, height: 440 }, [
  label({ text: '请输入扫荡次数', fontSize: 26, centerX: 0, y: 76 }),
  row({ centerX: 0, y: 136, gap: 10 }, [
    step('btn_less5', '-5'),
    stepper({ less: 'btn_less', more: 'btn_more', value: 'input_count', maxChars: 6 }),
    step('btn_more5', '+5'),
  ]),
  row({ centerX: 0, y: 224 }, [
    label('lbl_ticket'),
    image('img_ticket', { width: 52, height: 52 }),
    label('lbl_held', { color: 'info' }),
  ]),
  comButton('btn_sweep', { text: '扫荡', kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 44 }),
]);

export const sample: Sample = { lbl_ticket: '扫荡券:', lbl_held: '12', input_count: { text: '12' } };
