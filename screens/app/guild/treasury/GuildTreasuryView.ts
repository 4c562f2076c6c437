import { caption, comButton, guildBanner, list, offerButton, popup, rewardRow, rich, type Sample } from '../../../kit';

export default popup('app/view/guild/treasury/GuildTreasuryView', { title: 5000172, width: 710, height: 1040 }, [
  guildBanner('treasury', 430, 50, [
    caption({ text: '一人购买，全会同享', fontSize: 34, color: '#ffe08a', x: 30, y: 52 }),
    caption({ text: '立即获得以下奖励，', fontSize: 22, x: 32, y: 112 }),
    caption({ text: '并为每名成员留下一份宝箱奖励', fontSize: 22, x: 32, y: 144 }),
    comButton('btn_explain', { text: '奖励说明', state: 'blue_small', width: 160, x: 30, y: 192 }),
    rewardRow('rewards', { x: 24, y: 306, width: 376, height: 88, align: 'left' }),
    offerButton('btn_buy', { right: 20, y: 306, width: 210 }),
    rich('lbl_left', { fontSize: 20, align: 'center', width: 210, right: 20, y: 384 }),
  ]),
  list('list', {
    cell: 'app/view/guild/treasury/GuildTreasuryItem',
    columns: 3,
    gapX: 12,
    gapY: 10,
    centerX: 0,
    top: 496,
    bottom: 30,
    width: 654,
    headroom: 8,
    emptyText: 5000193,
  }),
]);

export const sample: Sample = { lbl_left: '今日还可购买3次' };
