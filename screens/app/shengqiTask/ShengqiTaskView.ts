import {
  backdrop,
  caption,
  FILL,
  fightCounter,
  fixedPage,
  frame,
  goldCaption,
  group,
  image,
  row,
  type Sample,
  sprite,
  TRIAL_CAMPS,
  trialButton,
  view,
} from '../../kit';

const TILE = { width: 220, height: 400 };

const tile = (camp: number) =>
  group(`tile${camp}`, { ...TILE, mouseEnabled: true, pressed: true }, [
    image(`img_tile${camp}`, { src: `res/assets/superTask/task_team${camp}.png`, ...TILE }),
    row({ centerX: 0, y: 296, height: 44 }, [
      image(`img_camp${camp}`, { src: `pack/heroType/heroType_${camp}.png`, width: 42, height: 42 }),
      goldCaption(`lbl_name${camp}`, { fontSize: 30 }),
    ]),
    caption(`lbl_time${camp}`, { text: '待设置', fontSize: 22, centerX: 0, y: 348 }),
  ]);

export default view('app/view/shengqiTask/ShengqiTaskView', [
  backdrop('bg/superTask_shengqi.jpg', 'img_bg', { centerY: 0 }),
  group('box_page', FILL, [
    frame('plate', { width: 320, height: 68, centerX: 0, y: 37 }, [
      goldCaption({ text: 90132201, fontSize: 32, centerX: 0, centerY: -3 }),
    ]),
    sprite('help', 'btn_help', { x: 548, y: 45, pressed: true }),
    fixedPage({ height: 1180, centerY: -50 }, [
      trialButton('btn_schedule', 'schedule', '开放安排', { x: 24, y: 1070 }),
      trialButton('btn_rank', 'rank', '排行', { right: 24, y: 1070 }),
      row({ centerX: 0, y: 204, gap: 14 }, TRIAL_CAMPS.slice(0, 3).map(tile)),
      row({ centerX: 0, y: 660, gap: 14 }, TRIAL_CAMPS.slice(3).map(tile)),
      fightCounter({ centerX: 0, y: 1096 }),
    ]),
  ]),
]);

export const sample: Sample = {
  ...Object.fromEntries(TRIAL_CAMPS.map(camp => [`lbl_name${camp}`, '炽焰'])),
  lbl_time1: '周一、周日开放',
  lbl_count: '剩余挑战次数：25',
};
