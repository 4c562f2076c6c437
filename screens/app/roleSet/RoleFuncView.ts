import { column, comButton, frame, heading, image, item, type Part, part, row, type Sample, sprite } from '../../kit';

const title = (name: string): Part => part('app/components/pop/TitleSplit', name, {});
const line = (name: string, children: Part[]): Part =>
  frame('row', name, { width: 602, height: 88, mouseEnabled: true, pressed: true }, children);

/** A row with an on/off switch. */
const toggle = (kind: string, text: number): Part =>
  line(`btn_${kind}`, [
    image(`img_${kind}`, { width: 58, height: 58, left: 22, centerY: -1 }),
    heading({ text, left: 98, centerY: -1 }),
    sprite('switchOff', { right: 24, centerY: -1 }, [sprite('switchOn', `on_${kind}`)]),
  ]);

const mentions = frame('row', 'box_at', { width: 602, height: 88 }, [
  part('app/components/base/ACheckBox', 'check_at', { left: 30, centerY: -1 }),
]);

const credits = line('btn_credits', [
  heading({ text: '制作鸣谢', left: 30, centerY: -1 }),
  sprite('arrow', { right: 26, centerY: -1, anchorX: 0.5, anchorY: 0.5, rotation: 90 }),
]);

export default item('app/view/roleSet/RoleFuncView', { width: 690, height: 700, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  column('box_all', { x: 44, y: 40, gap: 14, align: 'center' }, [
    title('com_sounds'),
    toggle('music', 1880028),
    toggle('sound', 1880029),
    title('com_others'),
    mentions,
    credits,
    row({ gap: 30 }, [
      comButton('btn_moreGames', { kind: 'ComBigButton', text: '更多游戏', state: 'yellow', visible: false }),
      comButton('btn_logout', { kind: 'ComBigButton' }),
    ]),
  ]),
]);

export const sample: Sample = {
  com_sounds: { setTextCon: '声音' },
  com_others: { setTextCon: '其他' },
  img_music: { src: 'pack/a__com_ui/com_musicOn.png' },
  img_sound: { src: 'pack/a__com_ui/com_soundOff.png' },
  on_sound: { visible: false },
  check_at: { text: '屏蔽提到我的消息', check: true },
  btn_logout: { text: '退出登录', currentState: 'blue' },
};
