import { type Part, type Parts, type Place, part } from './node';
import { frame, image } from './pictures';
import { SAMPLE_REWARDS, type Sample } from './sample';
import { claimButton, rewardRow } from './shared';
import { heading } from './texts';
import { item, view } from './windows';

interface TaskOptions {
  height?: number;
  /** By default, names may reach up to the progress bar. */
  nameWidth?: number;
  /** The place of the row of icons. */
  rewards?: Place;
}

/** What a subclass of `TaskCell` shows in a row of this width. */
export const taskParts = (width: number, { nameWidth = width - 212, rewards }: TaskOptions = {}): Part[] => [
  frame('rowDone', 'img_done', { visible: false }),
  image({ src: 'pack/tasks/nameGround.png', x: 3, y: 10, width: 320, height: 36 }),
  heading('lbl_name', { fontSize: 24, x: 22, y: 13, maxWidth: nameWidth }),
  rewardRow('rewards', { left: 20, right: 200, y: 53, height: 84, ...rewards }),
  part('app/components/base/Progress', 'bar', { width: 160, right: 20, y: 24 }),
  claimButton('btn_claim', { right: 20, y: 66 }),
];

export const taskRow = (type: string, width: number, { height = 150, ...options }: TaskOptions = {}): Part =>
  item(`app/view/${type}`, { width, height, ground: 'paper' }, [frame('row'), ...taskParts(width, options)]);

/** A full screen on the plain blue into which its header fades. */
export const taskScreen = (type: string, children: Parts): Part =>
  view(type, [
    image({ src: 'pack/tasks/ground.png', slice: '4,4,4,4', left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
    ...children,
  ]);

/** The picture across the top of a page of the task window. */
export const taskBanner = (name: string, children: Parts): Part => ({
  ...image(
    'img_banner',
    { src: `res/assets/aimages/activity/activityBg/${name}.jpg`, width: 640, height: 170, centerX: 0, y: 24 },
    children,
  ),
  ground: 'night',
});

/** The first is claimable, the last claimed. */
export const sampleTasks = (names: readonly string[]): Sample[] =>
  names.map((lbl_name, i) => ({
    lbl_name,
    rewards: { show: SAMPLE_REWARDS },
    bar: { max: 3, value: i ? 1 : 3, setText: '' },
    btn_claim: { goText: '前往', state: i === 0 ? 'ready' : i === names.length - 1 ? 'claimed' : 'unreached' },
  }));
