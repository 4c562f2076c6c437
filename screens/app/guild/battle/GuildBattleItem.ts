import { caption, column, comButton, image, item, label, part, type Sample } from '../../../kit';

const TEXT = { color: '#fdf6cc', fontSize: 20 } as const;

export default item('app/view/guild/battle/GuildBattleItem', { width: 710, height: 170 }, [
  image('img_bg', {
    src: 'pack/guild/guild_battleBg2.png',
    slice: '20,20,20,20',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
  }),
  part('app/components/extend/HeadComp', 'head', { x: 16, y: 12, scaleX: 0.5, scaleY: 0.5 }),
  label('lbl_name', { ...TEXT, fontSize: 24, x: 88, y: 12 }),
  label('lbl_power', { ...TEXT, x: 88, y: 46 }),
  label('lbl_point', { ...TEXT, x: 270, y: 46 }),
  ...[1, 2, 3, 4, 5, 6].map(n =>
    part('app/view/guild/battle/GuildBattleHeroItem', `hero${n}`, { x: n * 81 - 65, y: 78 }),
  ),
  column({ width: 190, right: 22, centerY: 0, gap: 12, align: 'center' }, [
    label('lbl_attacks', { ...TEXT, visible: false }),
    label('lbl_defences', TEXT),
    caption('lbl_beaten', { text: '已击败', fontSize: 32, color: '#ffb39a', visible: false }),
    comButton('btn_fight', { text: 5000112, state: 'yellow_small' }),
  ]),
]);

export const sample: Sample = {
  head: { setHead: 10001 },
  lbl_name: '芝士就是力量',
  lbl_power: '战力 337120',
  lbl_point: '积分 6',
  lbl_defences: '剩余防守次数：5',
  hero1: { setHero: { cardId: 1160105, level: 120, curHp: 60 } },
};
