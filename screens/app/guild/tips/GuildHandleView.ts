import {
  comButton,
  heading,
  lineUpRow,
  note,
  type Part,
  playerHead,
  popup,
  powerPlate,
  row,
  SAMPLE_MEMBER,
  type Sample,
} from '../../../kit';

const action = (name: string): Part => comButton(name, { width: 184, visible: false });

export default popup('app/view/guild/tips/GuildHandleView', { width: 690, height: 520 }, [
  playerHead(132, { x: 44, y: 56 }),
  heading('lbl_name', { fontSize: 32, x: 200, y: 56 }),
  note('lbl_id', { fontSize: 22, x: 200, y: 110 }),
  note('lbl_guild', { fontSize: 22, x: 200, y: 146 }),
  comButton('btn_add', { text: 1820023, state: 'blue_small', width: 160, right: 44, y: 124, visible: false }),
  powerPlate(),
  lineUpRow(),
  comButton('btn_chat', { text: 5000080, kind: 'ComBigButton', state: 'yellow', centerX: 0, y: 404 }),
  row({ centerX: 0, y: 414, gap: 20 }, [action('btn_action1'), action('btn_action2'), action('btn_action3')]),
]);

export const sample: Sample = {
  com_head: SAMPLE_MEMBER.com_head,
  lbl_name: '芝士就是力量',
  lbl_id: 'ID:100382',
  lbl_guild: '公会:八个字的公会名字',
  lbl_power: '965210',
  btn_add: { visible: true },
};
