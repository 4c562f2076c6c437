import { group, heading, image, label, list, note, type Part, part, popup, row, type Sample } from '../../kit';
import { skillList } from '../../kit/heroGrowth';
import { sample as comment } from './HeroDiscussListItem';

const five = (make: () => Part): Part[] => Array.from({ length: 5 }, make);

export default popup('app/view/hero/discuss/HeroDiscussView', { title: '评论', width: 680, height: 960 }, [
  group('box_hero', { x: 40, y: 60 }, [
    part('app/components/extend/HeroIcon', 'icon_hero'),
    skillList({ gapX: 10, width: 390, x: 136, y: 46, scaleX: 0.82, scaleY: 0.82 }),
  ]),
  group('box_totem', { x: 40, y: 60, visible: false }, [
    part('app/components/extend/TotemIcon', 'icon_totem'),
    row(
      'box_totemSkills',
      { x: 136, y: 52 },
      five(() => image({ width: 64, height: 64, mouseEnabled: true })),
    ),
  ]),
  row({ gap: 14, x: 178, y: 60 }, [
    heading('lbl_name', { fontSize: 28, maxWidth: 190 }),
    row(
      'box_fire',
      { gap: 0 },
      five(() => image({ src: 'pack/a__com_ui/com_fire_0.png', width: 34, height: 34 })),
    ),
  ]),
  group('btn_like', { width: 100, height: 100, right: 36, y: 76, mouseEnabled: true, pressed: true }, [
    image('img_like', { src: 'pack/a__com_ui/com_heart.png', width: 60, height: 60, centerX: 0 }),
    label('lbl_like', { centerX: 0, y: 66 }),
  ]),
  list('list', {
    cell: 'app/view/hero/discuss/HeroDiscussListItemView',
    emptyText: 2060014,
    emptyKind: 'records',
    gapY: 8,
    width: 600,
    height: 650,
    centerX: 0,
    y: 200,
  }),
  part('app/components/chat/ChatComp2', 'com_input', { width: 600, x: 40, y: 864 }),
  note('lbl_locked', { text: 90112061, fontSize: 22, centerX: 0, y: 880, visible: false }),
]);

export const sample: Sample = {
  icon_hero: { setHeroCardId: 1160105 },
  lbl_name: '荆棘森林的守望者',
  lbl_like: '1024',
  list: [comment, comment],
};
