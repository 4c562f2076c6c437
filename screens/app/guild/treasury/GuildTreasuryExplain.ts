import { column, image, label, popup } from '../../../kit';

const LINES = [
  '购买者立即获得礼包里的全部奖励。',
  '宝库里会出现一个写着购买者名字的宝箱。',
  '每名成员可以打开一次，得到钻石、金币、公会币或英雄的养成材料。',
];

export default popup('app/view/guild/treasury/GuildTreasuryExplain', { title: 5000160, width: 620, height: 520 }, [
  image({ src: 'pack/guild/treasury/guild_treasuryBox2.png', centerX: 0, y: 64 }),
  column(
    { centerX: 0, y: 246, gap: 16 },
    LINES.map(text => label({ text, wrap: true, leading: 6, width: 510 })),
  ),
]);
