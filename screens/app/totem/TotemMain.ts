import { backdrop, caption, comButton, frame, group, list, panel, part, view } from '../../kit';
import { bulletButton, side } from '../hero/HeroMain';

export default view('app/view/totem/TotemMainView', [
  backdrop('bg/totem_bg.jpg'),
  group('box_model', { left: 0, right: 0, top: 0, bottom: 0 }),
  group('point_model', { width: 10, height: 10, centerX: 0, bottom: 635 }),
  group('box_top', { left: 0, right: 0, top: 0, height: 340 }, [
    list('list_totem', {
      cell: 'app/view/totem/TotemMainListItem',
      direction: 'horizontal',
      rows: 1,
      selectEnable: true,
      gapX: 20,
      width: 406,
      height: 148,
      centerX: 0,
      y: 100,
    }),
    side('btn_discuss', 'hero_talk', '评论', 0),
    bulletButton(1),
  ]),
  // Below the lanes of the bullet comments.
  frame('plate', { width: 300, height: 68, centerX: 0, bottom: 548 }, [
    caption('lbl_name', { fontSize: 30, color: '#ffe08a', centerX: 0, centerY: -3, maxWidth: 220 }),
  ]),
  comButton('btn_rebirth', { text: '重置', state: 'blue', x: 12, bottom: 556 }),
  panel('paper', 'box_panel', { x: 6, width: 738, height: 440, bottom: 106, mouseEnabled: true }, [
    part('app/view/totem/TotemSkillActiveView', 'activeView'),
  ]),
  list('list_tab', {
    cell: 'app/view/totem/TotemTabItem',
    direction: 'horizontal',
    rows: 1,
    selectEnable: true,
    gapX: 6,
    x: 12,
    bottom: 21,
    width: 400,
    height: 71,
  }),
]);
