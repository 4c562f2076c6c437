import type { EmptyKind } from '#formats/emptyKinds';
import { activityPage, PAGE_PICTURE } from './activity';
import { group, list, row } from './boxes';
import { type Part, type Parts, type Place, part } from './node';
import { offerButton } from './offers';
import { image, sprite } from './pictures';
import type { Sample } from './sample';
import { rewardRow } from './shared';
import { caption } from './texts';
import { item } from './windows';

const VIEWS = 'app/view/activity';
const ITEM_ICON = 'app/components/extend/ItemIcon';

export const activityHeader = (): Part => part(`${VIEWS}/ActivityBgComp`, 'bgcomp');

export const activityPicture = (file: string): string => `res/assets/aimages/activity/activityBg/${file}`;

/** The list below a header. Code moves its top. */
export const tierList = (cell: string, place: Place & { emptyText?: string; emptyKind?: EmptyKind } = {}): Part =>
  list('list', { cell: `${VIEWS}/${cell}`, gapY: 6, left: 10, right: 10, top: 260, bottom: 0, ...place });

export const progressBar = (name: string, place: Place): Part =>
  part('app/components/base/Progress', name, { height: 26, ...place });

/** An item's picture that takes no taps. */
export const stillIcon = (name: string, place: Place = {}): Part =>
  group({ ...place, mouseEnabled: false }, [part(ITEM_ICON, name)]);

export const rulesButton = (name = 'img_rule', place: Place = { right: 14, y: 14 }): Part =>
  sprite('help', name, { ...place, pressed: true, mouseEnabled: true });

/** A clock and the label `m_lblTime`. */
export const timeLeft = (place: Place): Part =>
  row(place, [
    image({ src: 'pack/activity/loginActivity/loginActivity_time.png', width: 30, height: 30 }),
    caption('m_lblTime', { fontSize: 22, color: '#8df05a' }),
  ]);

/** The background of the row that sums up all goals. */
export const overallGround = (name: string, place: Place = {}): Part =>
  image(name, { src: 'pack/activity/base/activity_itembg2.png', left: -5, right: -5, top: 0, bottom: 0, ...place });

/** Goals that the server pays by itself. `type` is the path below the activities' views. */
export const goalPage = (type: string, emptyText?: string): Part =>
  activityPage(`${VIEWS}/${type}`, [
    activityHeader(),
    part<object>(`${VIEWS}/tiers/GoalItem`, 'm_AllTask', {
      x: 10,
      y: 260,
      height: 160,
      visible: false,
    }),
    tierList('tiers/GoalItem', { emptyText, emptyKind: 'tasks' }),
  ]);

/** Rewards that the player claims. */
export const claimPage = (type: string, more: Parts = []): Part =>
  activityPage(`${VIEWS}/${type}`, [activityHeader(), tierList('tiers/ClaimItem'), ...more]);

/** The height of the window below a poster's figures, where `children` stand in the middle. */
const STAND = 380;

/** A picture as large as the page, with a description and a countdown. `children` stand on its ground. */
export const posterPage = (type: string, children: Parts, height = STAND): Part =>
  activityPage(`${VIEWS}/${type}`, [
    image('m_imgBg', { ...PAGE_PICTURE, height: 1400 }),
    caption('m_lblDesc', {
      fontSize: 26,
      color: '#ffffff',
      strokeColor: '#1e1c1a',
      wrap: true,
      x: 30,
      y: 130,
      width: 310,
    }),
    timeLeft({ x: 100, y: 90 }),
    group({ left: 0, right: 0, top: 970 - height, bottom: 0 }, [
      group({ left: 0, right: 0, height, centerY: 0 }, children),
    ]),
  ]);

/** An open chest, and its content above the brim. Up to four rewards fit in; more of them scroll. */
export const openChest = (file: string): Part[] => [
  image({ src: `res/assets/aimages/activity/${file}.png`, width: 704, height: 440, centerX: 0, y: -60 }),
  rewardRow('m_ListReward', { width: 508, centerX: 0, y: 70, height: 121, align: 'center' }),
];

export const posterSample = (file: string, m_lblDesc: string): Sample => ({
  m_imgBg: { src: activityPicture(file) },
  m_lblDesc,
  m_lblTime: '6天 05:42:18',
});

/** The pack and the price of a limited gift. */
export const limitedGift = (chest: string): Part[] => [
  ...openChest(chest),
  offerButton('btn_buy', { centerX: 0, y: 288 }),
];

/** An icon of the main screen with one reward. */
export const rewardBadge = (type: string, title: string): Part =>
  item(`${VIEWS}/online/${type}`, { width: 104, height: 128, mouseEnabled: true }, [
    group('m_BoxIcon', { width: 104, height: 104 }),
    image('m_imgColor', { src: 'pack/itemFrame/item_frame.png', x: 14, y: 10, width: 76, height: 76 }),
    stillIcon('m_ItemIcon', { x: 14, y: 10, scaleX: 0.63, scaleY: 0.63 }),
    group('effectBox', { width: 104, height: 104 }),
    caption('m_lblNum', { fontSize: 18, right: 16, y: 60 }),
    caption({ text: title, fontSize: 20, centerX: 0, y: 84 }),
    caption('m_lblTime', { fontSize: 19, color: '#8df05a', centerX: 0, y: 106 }),
  ]);
