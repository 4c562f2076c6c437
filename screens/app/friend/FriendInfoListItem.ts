import { comButton, group, headRow, image, nameAndState, note, row, SAMPLE_ROW, type Sample } from '../../kit';

const action = (name: string, text: string | number) =>
  group(`btn_${name}`, { width: 72, height: 96, mouseEnabled: true, pressed: true }, [
    image({ src: `pack/friend/friend_${name}.png`, width: 72, height: 72 }),
    note({ text, fontSize: 18, centerX: 0, y: 72 }),
  ]);

export default headRow('FriendInfoListItemView', [
  ...nameAndState(),
  row('box_actions', { right: 16, y: 14, gap: 4 }, [
    action('take', '领取'),
    action('give', '赠送'),
    action('fight', '切磋'),
    action('chat', 1820077),
  ]),
  comButton('btn_delete', { text: '删除', state: 'red_small', right: 20, centerY: 0, visible: false }),
]);

export const sample: Sample = { ...SAMPLE_ROW, lbl_state: '在线' };
