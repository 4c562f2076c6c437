import { caption, group, image, item } from '../../kit';

export default item('app/view/battleSet/comp/BattleGuildSkillCom', { width: 100, height: 92 }, [
  group({ width: 100, height: 92, pressed: true }, [
    image({ src: 'pack/battleSet/bs_guild.png', centerX: 0, y: 0 }),
    caption({ text: '公会科技', fontSize: 21, centerX: 0, bottom: 0 }),
  ]),
]);
