import { healthBar, item, label, note, panel, type Sample } from '../../../kit';
import { skillList } from '../../../kit/heroGrowth';

const PLACES = [1, 2, 3, 4, 5];

export default item('app/view/guild/task/GuildTBossComp', { width: 720, height: 250 }, [
  panel('night', { width: 400, height: 250 }, [
    label({ text: 'BOSS信息', color: 'gold', x: 28, y: 22 }),
    label('lbl_name', { right: 28, y: 22 }),
    healthBar({ x: 26, y: 70, width: 348, height: 30 }),
    skillList({ gapX: 24, x: 41, y: 124, width: 318 }),
  ]),
  panel('night', { x: 408, width: 312, height: 250 }, [
    label({ text: '伤害排行', color: 'gold', centerX: 0, y: 22 }),
    ...PLACES.flatMap(place => [
      note({ text: `第${place}名`, color: place <= 3 ? 'orange' : 'note', x: 30, y: 30 + place * 33 }),
      label(`lbl_top${place}`, { text: '空', fontSize: 20, x: 106, y: 30 + place * 33 }),
    ]),
  ]),
]);

export const sample: Sample = {
  lbl_name: '余烬王座剑士',
  lbl_top1: '芝士就是力量',
  bar: { max: 100, value: 62, setText: '62%' },
};
