import { comButton, digits, heading, image, note, panel, part, popup, rewardRow, row, type Sample } from '../../kit';
import { headOf } from '../../kit/teamCopy';

const title = (name: string, y: number) => part('app/components/pop/TitleSplit', name, { centerX: 0, y });
const enemy = () => part('app/view/battleSet/comp/BattleHeroItem', { scaleX: 0.8, scaleY: 0.8 });

export default popup('app/view/yuanZheng/YuanZhengFloorView', { width: 690, height: 720 }, [
  panel('night', { x: 28, y: 56, width: 634, height: 156 }, [
    headOf('com_head', 110, { x: 30, y: 23 }),
    row({ gap: 12, x: 164, y: 28 }, [heading('lbl_name', { fontSize: 28 }), note('lbl_server', { fontSize: 22 })]),
    row({ gap: 4, x: 160, y: 76, height: 50 }, [
      image({ src: 'pack/battleSet/bs_power.png' }),
      digits('lbl_power', { font: 'power' }),
    ]),
  ]),
  title('title1', 228),
  row('box_enemies', { gap: 8, centerX: 0, y: 282 }, Array.from({ length: 6 }, enemy)),
  title('title2', 416),
  rewardRow('rewards', { width: 630, centerX: 0, y: 470, align: 'center' }),
  comButton('btn_fight', { kind: 'ComBigButton', text: 1100016, state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = {
  com_head: { setHead: 10005 },
  lbl_name: '芝士就是力量',
  lbl_server: 'S.12',
  lbl_power: '28.64万',
};
