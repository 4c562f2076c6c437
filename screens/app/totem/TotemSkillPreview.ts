import { label, list, popup } from '../../kit';

export default popup('app/view/totem/TotemSkillPreviewView', { title: 1120006, width: 700, height: 670 }, [
  label({ text: '天赋', color: 'note', x: 68, y: 68 }),
  label({ text: '等级', color: 'note', x: 176, y: 68 }),
  label({ text: '效果', color: 'note', x: 430, y: 68 }),
  list('list', { cell: 'app/view/totem/TotemSkillPreviewListItem', gapY: 8, x: 30, y: 110, width: 640, height: 510 }),
]);
