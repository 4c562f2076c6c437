import {
  caption,
  comButton,
  frame,
  guildBanner,
  guildFlag,
  input,
  label,
  type Part,
  part,
  popup,
  row,
  type Sample,
} from '../../../kit';

const levelField = (name: string): Part => input(name, { maxChars: 3, width: 130, right: 24, centerY: 0 });

export default popup('app/view/guild/hall/GuildSettingView', { title: 5000071, width: 710, height: 720 }, [
  guildBanner('hall', 220, 50, [
    guildFlag('flag', { x: 44, centerY: 0 }),
    caption('lbl_name', { fontSize: 34, color: '#ffe08a', x: 214, y: 44 }),
    row({ x: 210, y: 118, gap: 16 }, [
      comButton('btn_flag', { text: 5000288, state: 'blue_small', width: 180 }),
      comButton('btn_rename', { text: 1880022, state: 'blue_small', width: 180 }),
    ]),
  ]),
  frame('row', { centerX: 0, y: 286, width: 640, height: 90 }, [
    label({ text: '申请所需的最低等级', x: 24, centerY: 0 }),
    levelField('input_joinLevel'),
  ]),
  frame('row', { centerX: 0, y: 384, width: 640, height: 90 }, [
    label({ text: '自动通过申请', x: 24, centerY: 0 }),
    part('app/components/base/ACheckBox', 'check_auto', { width: 46, right: 62, centerY: 0 }),
  ]),
  frame('row', { centerX: 0, y: 482, width: 640, height: 90 }, [
    label({ text: '自动通过的最低等级', x: 24, centerY: 0 }),
    levelField('input_autoLevel'),
  ]),
  comButton('btn_confirm', { text: 5000047, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { lbl_name: '八个字的公会名字' };
