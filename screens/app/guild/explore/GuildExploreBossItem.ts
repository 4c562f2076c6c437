import {
  caption,
  comButton,
  frame,
  heading,
  healthBar,
  item,
  note,
  part,
  rewardRow,
  row,
  SAMPLE_REWARDS,
  type Sample,
} from '../../../kit';

export default item('app/view/guild/explore/GuildExploreBossItem', { width: 640, height: 160, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/HeroIcon', 'icon', { x: 16, y: 18 }),
  row({ x: 150, y: 18, gap: 10 }, [heading('lbl_name', { maxWidth: 122 }), note('lbl_level', { color: 'orange' })]),
  healthBar({ x: 150, y: 64, width: 220, height: 28 }),
  note('lbl_finder', { x: 150, y: 108 }),
  note({ text: '奖励', x: 402, y: 108 }),
  rewardRow('rewards', { x: 384, y: 28, width: 78, height: 76 }),
  comButton('btn_fight', { text: 5000112, state: 'yellow_small', right: 16, width: 144, centerY: 0 }),
  frame('namePlate', 'box_own', { x: 10, y: 116, width: 134, height: 38, visible: false }, [
    caption({ text: 5000111, fontSize: 20, color: '#ffe08a', centerX: 0, centerY: -2 }),
  ]),
]);

export const sample: Sample = {
  icon: { setHeroCardId: 1160105 },
  lbl_name: '余烬骑士团长',
  lbl_level: '120级首领',
  bar: { max: 100, value: 62, setText: '62%' },
  lbl_finder: '发现者：芝士就是力量',
  rewards: { show: SAMPLE_REWARDS.slice(1, 2) },
  box_own: { visible: true },
};
