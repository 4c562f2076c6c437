import { frame, image, item, label, note, part, row, type Sample } from '../../kit';
import { skillList } from '../../kit/heroGrowth';

export default item('app/view/stronger/StrongerRankItem', { width: 640, height: 108, ground: 'paper' }, [
  frame('row'),
  part('app/components/ranking/RankBadge', 'badge', { x: 4, centerY: 0 }),
  part('app/components/extend/HeroIcon', 'icon', { x: 96, y: 11, scaleX: 0.7, scaleY: 0.7, mouseEnabled: true }),
  label('lbl_name', { x: 192, y: 12 }),
  skillList({ gapX: 12, x: 190, y: 50, scaleX: 0.5, scaleY: 0.5 }),
  row(
    'box_fire',
    { gap: -2, x: 396, y: 18 },
    [1, 2, 3, 4, 5].map(() => image({ src: 'pack/a__com_ui/com_fire_0.png', width: 32, height: 32 })),
  ),
  note('lbl_likes', { centerX: 152, y: 62 }),
  image('btn_discuss', { src: 'pack/hero/hero_talk.png', width: 60, height: 64, right: 16, centerY: 0, pressed: true }),
]);

export const sample: Sample = { lbl_name: '赤羽剑士', lbl_likes: '点赞 1280' };
