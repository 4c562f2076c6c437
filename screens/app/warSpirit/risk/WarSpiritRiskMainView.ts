import { RISK_STAGE_SPOTS } from '#formats/warSpiritTrial';
import {
  backdrop,
  caption,
  comButton,
  frame,
  goldCaption,
  group,
  heading,
  image,
  label,
  list,
  panel,
  part,
  rewardRow,
  row,
  type Sample,
  view,
} from '../../../kit';
import { fightCounter, rewardStrip } from '../../../kit/warSpirits';

const BAR = { x: 170, width: 480 };

const head = group('box_head', { width: 750, height: 220, centerX: 0, top: 16 }, [
  frame('plate', { width: 320, height: 68, centerX: 0, y: 0 }, [
    goldCaption('lbl_title', { fontSize: 32, centerX: 0, centerY: -3 }),
  ]),
  frame('inset', { width: 700, height: 124, centerX: 0, y: 78, alpha: 0.7 }),
  row({ gap: 4, x: 40, y: 116 }, [
    image({ src: 'pack/a__com_main/com_star8.png', width: 40, height: 40 }),
    caption('lbl_stars'),
  ]),
  part('app/components/base/Progress', 'bar', { ...BAR, y: 126 }),
  group(
    'box_chests',
    { width: 750, height: 200, mouseThrough: true },
    [1, 2, 3].map(n =>
      part('app/view/warSpirit/risk/WarSpiritRiskStarRewComp', {
        visible: false,
        x: BAR.x + (n * BAR.width) / 3 - 42,
        y: 86,
      }),
    ),
  ),
]);

const stage = panel('night', { width: 710, height: 310, centerX: 0, bottom: 112 }, [
  heading('lbl_stage', { fontSize: 30, color: 'gold', x: 38, y: 26 }),
  list('list_star', { cell: 'app/components/extend/BattleStarItem', width: 320, height: 150, x: 26, y: 62 }),
  label({ text: '关卡奖励', color: 'gold', x: 380, y: 32 }),
  rewardRow('rewards', { width: 304, height: 96, x: 378, y: 84 }),
  fightCounter({ x: 34, bottom: 28 }),
  comButton('btn_fight', { kind: 'ComBigButton', text: '挑战', state: 'yellow', x: 410, bottom: 26 }),
]);

export default view('app/view/warSpirit/risk/WarSpiritRiskMainView', [
  backdrop('warSpirit/chapter_bg.jpg'),
  group(
    'box_stages',
    { width: 750, height: 1224, centerX: 0, bottom: 0, mouseThrough: true },
    RISK_STAGE_SPOTS.map(([x, above]) =>
      part('app/view/warSpirit/risk/WarSpiritRiskItem', { visible: false, x: x - 65, y: 1224 - above - 96 }),
    ),
  ),
  head,
  stage,
  rewardStrip(),
]);

export const sample: Sample = { lbl_title: '第十章', lbl_stars: '30/30', lbl_stage: '本章第10关', lbl_fights: '10' };
