import {
  comButton,
  goldCaption,
  group,
  guildList,
  headerPicture,
  healthBar,
  ownStanding,
  part,
  popup,
  rich,
  roundButton,
  SAMPLE_STANDING,
  type Sample,
  sampleMembers,
} from '../../../kit';

export default popup('app/view/guild/risk/GuildRiskFight', { title: 5000107, width: 700, height: 1020 }, [
  headerPicture('risk_header', { width: 644, height: 190, top: 48 }),
  group('box_boss', { x: 56, y: 82, width: 480, height: 121, visible: false }, [
    part('app/components/extend/HeroIcon', 'icon'),
    goldCaption('lbl_name', { fontSize: 32, x: 142, y: 16 }),
    healthBar({ x: 140, y: 72, width: 320, height: 30 }),
  ]),
  roundButton('btn_reward', 'risk/btn_reward', { right: 48, top: 92 }),
  guildList('risk/GuildRiskFightItem', { width: 640, top: 250, bottom: 200, emptyText: 5000192, emptyKind: 'ranks' }),
  ownStanding('lbl_rank', 'lbl_hurt', { bottom: 124 }),
  rich('lbl_count', { x: 52, bottom: 56, width: 360 }),
  comButton('btn_fight', { kind: 'IconButton', text: 5000102, state: 'yellow_small', right: 44, bottom: 42 }),
]);

export const sample: Sample = {
  box_boss: { visible: true },
  icon: { setHeroCardId: 1160105 },
  lbl_name: '余烬王座剑士',
  bar: { max: 100, value: 62, setText: '62 %' },
  list: sampleMembers({ lbl_hurt: '386.52万' }),
  ...SAMPLE_STANDING,
  lbl_hurt: '我的伤害：<color=#008409>1286.55万</color>',
  lbl_count: '今日剩余挑战次数：3/5',
  btn_fight: { setItemJSON: { attr: 7, id: 0, num: 20 } },
};
