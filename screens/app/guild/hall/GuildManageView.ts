import { caption, comButton, guildBanner, guildPage, list, row, SAMPLE_MEMBER, type Sample } from '../../../kit';

const WIDTH = 152;

export default guildPage('hall/GuildManageView', [
  guildBanner('manage', 130, 4, [
    caption({ text: '打理公会', fontSize: 32, color: '#ffe08a', x: 30, y: 20 }),
    caption({ text: '点击成员，可以任免职位或踢出公会', fontSize: 22, x: 32, y: 72 }),
  ]),
  list('list', { cell: 'app/view/guild/hall/GuildManageItem', centerX: 0, top: 144, bottom: 84, width: 630, gapY: 4 }),
  row({ centerX: 0, bottom: 10 }, [
    comButton('btn_dissolve', { text: 5000072, state: 'red_small', width: WIDTH }),
    comButton('btn_settings', { text: 5000071, state: 'blue_small', width: WIDTH }),
    comButton('btn_notice', { text: 5000069, state: 'blue_small', width: WIDTH }),
    comButton('btn_recruit', { text: 5000068, state: 'yellow_small', width: WIDTH }),
  ]),
]);

export const sample: Sample = { list: [SAMPLE_MEMBER, SAMPLE_MEMBER] };
