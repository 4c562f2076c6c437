import { caption, image, item, part, row, type Sample, swords } from '../../kit';

const hero = (i: number) =>
  part('app/components/extend/HeroIcon', `icon_${i}`, {
    x: (i % 3) * 80,
    y: 76 + Math.floor(i / 3) * 79,
    scaleX: 0.62,
    scaleY: 0.62,
  });

export default item('app/view/videoStudio/VideoStudioSide', { width: 236, height: 232 }, [
  image('img_result', { src: 'pack/jjc/jjc_win_1.png', width: 51, height: 64, y: 4 }),
  caption('lbl_name', { x: 58, y: 6 }),
  row({ x: 58, y: 38, gap: 4 }, [
    caption('lbl_level', { fontSize: 19, color: '#bfe3ff' }),
    swords(24),
    caption('lbl_power', { fontSize: 19, color: '#ffe9a8' }),
  ]),
  ...[0, 1, 2, 3, 4, 5].map(hero),
]);

export const sample: Sample = { lbl_name: '提灯的旅人', lbl_level: '112级', lbl_power: '138.62万' };
