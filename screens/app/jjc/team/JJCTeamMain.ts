import {
  backdrop,
  caption,
  comButton,
  countdown,
  fixedPage,
  frame,
  group,
  image,
  list,
  type Part,
  panel,
  part,
  row,
  type Sample,
  sprite,
  titlePlate,
  track,
  view,
} from '../../../kit';
import { SAMPLE_TEAM, TEAM } from '../../../kit/teamArena';

/** By rank: where its banner hangs. */
const BANNERS = [
  { x: 257, y: 0 },
  { x: 14, y: 26 },
  { x: 500, y: 26 },
];

const banner = (i: number): Part =>
  group(`box_banner_${i + 1}`, { width: 236, height: 380, ...BANNERS[i] }, [
    image({ src: `res/assets/aimages/jjc/team_banner_${i + 1}.png`, width: 236, height: 380 }),
    part(`${TEAM}JJCTeamPodiumItem`, `top_${i + 1}`, { visible: false }),
  ]);

const entrance = {
  length: 700,
  tracks: BANNERS.flatMap(({ y }, i) => [
    track(`box_banner_${i + 1}`, 'y', [y - 60, y], 400, 'back.out', 150 * i),
    track(`box_banner_${i + 1}`, 'alpha', [0, 1], 200, 'quad.out', 150 * i),
  ]),
};

const WAY = { state: 'blue_small', width: 200 } as const;

export default view(
  `${TEAM}JJCTeamMain`,
  [
    backdrop('bg/jjc_team.jpg'),
    fixedPage([
      group({ left: 0, right: 0, y: 56, height: 34 }, [titlePlate(undefined, 1093001)]),
      sprite('help', 'btn_help', { x: 572, y: 30, pressed: true }),
      countdown('lbl_time', { color: '#fff3cf', stroke: 3, strokeColor: '#0b0d20', centerX: 0, y: 94 }),
      group({ width: 750, height: 410, y: 132 }, [banner(1), banner(2), banner(0)]),
      frame('namePlate', { width: 520, height: 42, centerX: 0, y: 556 }, [
        row({ centerX: 0, centerY: -1, gap: 40 }, [
          caption('lbl_myRank', { color: '#ffe9a8' }),
          caption('lbl_myPoint', { visible: false }),
        ]),
      ]),
      row({ x: 24, bottom: 658, gap: 12 }, [
        comButton('btn_reward', { text: 1093012, ...WAY }),
        comButton('btn_record', { text: 1091085, ...WAY }),
        comButton('btn_defence', { text: 1093013, ...WAY }),
      ]),
      panel('paper', { width: 738, height: 516, centerX: 0, bottom: 120 }, [
        list('list', {
          cell: `${TEAM}JJCTeamRankListItem`,
          emptyText: '还没有更多队伍报名',
          emptyKind: 'people',
          gapY: 4,
          left: 22,
          right: 22,
          top: 18,
          bottom: 20,
        }),
      ]),
    ]),
    comButton('btn_fight', {
      kind: 'ComBigButton',
      text: 1093014,
      state: 'yellow',
      width: 320,
      centerX: 0,
      bottom: 16,
    }),
  ],
  { entrance },
);

const ranked = (rank: number) => ({ ...SAMPLE_TEAM, visible: true, badge: { rank } });

export const sample: Sample = {
  lbl_time: '赛季剩余：04天12:00:00',
  lbl_myRank: '我的排名：未上榜',
  top_1: ranked(1),
  top_2: ranked(2),
  top_3: ranked(3),
  list: [4, 5, 6].map(ranked),
};
