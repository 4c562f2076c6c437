import { caption, guildBanner, note, type Part, part, popup, type Sample } from '../../../kit';

const box = (type: number): Part =>
  part('app/view/guild/donate/GuildDonateBox', `box_${type}`, { x: 25 + (type - 1) * 224, y: 384, visible: false });

export default popup('app/view/guild/donate/GuildDonateView', { title: 5000092, width: 710, height: 860 }, [
  guildBanner('donate', 280, 50, [
    caption('lbl_level', { fontSize: 44, color: '#ffe08a', x: 34, y: 62 }),
    caption({ text: '公会经验', fontSize: 22, x: 36, y: 146 }),
    part('app/components/base/Progress', 'bar', { x: 34, y: 184, width: 330, height: 30 }),
  ]),
  note({ text: 5000094, fontSize: 22, centerX: 0, y: 342 }),
  ...[1, 2, 3].map(box),
]);

export const sample: Sample = { lbl_level: '6级公会', bar: { max: 3200, value: 780, setText: '' } };
