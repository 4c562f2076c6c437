import { activityPage, PAGE_PICTURE } from './activity';
import { group, type ListOptions, list, row } from './boxes';
import { type Part, type Parts, type Place, part } from './node';
import { frame, image } from './pictures';
import type { Sample } from './sample';
import { countdown } from './shared';
import { caption, label } from './texts';
import { popup } from './windows';

// Parts that the activities' shops and small games share.

const ICON_SIZE = 121;

/** An item icon in another size. */
export const sizedIcon = (name: string, size: number, place: Place = {}): Part =>
  part('app/components/extend/ItemIcon', name, { scaleX: size / ICON_SIZE, scaleY: size / ICON_SIZE, ...place });

/** The picture behind a whole page. Only tall screens show its foot. */
export const pageBackdrop = (file: string, name = ''): Part =>
  image(name, { src: `res/assets/aimages/activity/activityBg/${file}`, ...PAGE_PICTURE, height: 1400 });

/** A clock before a time. */
export const clockRow = (time: Part, place: Place): Part =>
  row(place, [image({ src: 'pack/activity/loginActivity/loginActivity_time.png', width: 30, height: 30 }), time]);

export const TIME_STYLE = { fontSize: 22, color: '#8df05a', stroke: 3, strokeColor: '#0b0d20' } as const;

/** A page with a header and a list of offers. */
export const tradePage = (type: string, offers: ListOptions): Part =>
  activityPage(type, [
    part('app/view/activity/ActivityBgComp', 'bgcomp'),
    list('list', { left: 10, right: 10, top: 260, bottom: 0, gapY: 10, emptyText: '暂时没有商品', ...offers }),
  ]);

/** The sample of a page's header. */
export const headerSample = (file: string, m_lblDesc: string): Sample => ({
  m_imgBg: { src: `res/assets/aimages/activity/activityBg/${file}` },
  m_lblDesc,
  m_lblTime: '6天 05:42:18',
});

/** The owned amount of an activity's prop. */
export const tokenCounter = (place: Place): Part =>
  frame('counter', { width: 170, height: 40, ...place }, [
    image('img_token', { width: 52, height: 52, x: -14, centerY: 0 }),
    caption('lbl_owned', { centerX: 12, centerY: 0 }),
  ]);

/** The window of a subclass of `TokenShop`. */
export const tokenShop = (type: string, title: string | number, more: Parts = []): Part =>
  popup(type, { title, width: 690, height: 760 }, [
    tokenCounter({ x: 56, y: 58 }),
    ...more,
    frame('insetPaper', { left: 28, right: 28, top: 114, bottom: 36 }),
    list('list', {
      cell: 'app/view/activity/trade/TokenShopItem',
      columns: 3,
      gapX: 8,
      gapY: 10,
      width: 610,
      centerX: 0,
      top: 126,
      bottom: 48,
    }),
  ]);

/** The window of a subclass of `ActMission`. */
export const missionList = (type: string, title: string): Part =>
  popup(type, { title, width: 670, height: 850 }, [
    countdown('lbl_time', { centerX: 0, y: 60 }),
    list('list', {
      cell: 'app/view/activity/missions/ActMissionListItem',
      gapY: 10,
      width: 600,
      centerX: 0,
      top: 104,
      bottom: 40,
    }),
  ]);

/** A picture that can be tapped, with its name at its foot. */
export const pictureButton = (name: string, src: string, text: string | number, place: Place, more: Parts = []): Part =>
  group(name, { width: 104, height: 104, mouseEnabled: true, pressed: true, ...place }, [
    image({ src, width: 88, height: 88, centerX: 0 }),
    caption({ text, fontSize: 21, centerX: 0, bottom: 0 }),
    ...more,
  ]);

/** The head of a column, centred on `x`. */
export const columnHead = (text: string | number, x: number): Part =>
  label({ text, fontSize: 22, color: 'note', x: x - 80, width: 160, align: 'center', centerY: 0 });
