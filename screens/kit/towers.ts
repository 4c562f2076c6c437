import { column, group, list, row } from './boxes';
import { redDot } from './items';
import { FILL, type Part, type Parts, type Place, part } from './node';
import { backdrop, frame, image, sprite } from './pictures';
import { rewardRow } from './shared';
import { caption, digits, goldCaption } from './texts';
import { item, view } from './windows';

/** The view gives these their height: margins would shrink them while they are scaled. */
const ZOOMING = { width: 750, height: 1224, x: 375, y: 612, anchorX: 0.5, anchorY: 0.5 };

export const towerButton = (name: string, picture: string, text: string, place: Place, more: Parts = []): Part =>
  group(name, { width: 96, height: 114, pressed: true, ...place }, [
    image({ src: `pack/tower/${picture}.png` }),
    caption({ text, fontSize: 20, centerX: 0, y: 80 }),
    ...more,
  ]);

interface Tower {
  title: number;
  sky: string;
  cell: string;
  /** Lies below the title. */
  top: Parts;
  /** The content of the box at the foot, beside its buy button. */
  counter: Parts;
}

/** The scene of a subclass of `TowerColumnView`. */
export const towerScreen = (type: string, { title, sky, cell, top, counter }: Tower): Part =>
  view(type, [
    backdrop(`bg/${sky}.jpg`),
    list('m_pList', { cell, ...ZOOMING }),
    group('box_model', { ...FILL, mouseEnabled: false }),
    group('box_mask', { ...ZOOMING, mouseEnabled: false }),
    image({ src: 'pack/tower/shade.png', left: 0, right: 0, top: 0, height: 220 }),
    group('box_top', { width: 750, height: 560, centerX: 0, top: 0, mouseThrough: true }, [
      ...top,
      frame('plate', { width: 290, height: 68, centerX: 0, y: 10 }, [
        goldCaption({ text: title, fontSize: 30, centerX: 0, centerY: -3 }),
      ]),
      sprite('help', 'btn_intro', { x: 536, y: 16, pressed: true }),
      towerButton('btn_rank', 'rank', '排行', { right: 10, y: 16 }, [redDot('img_rankRed', { right: 2, top: 0 })]),
    ]),
    frame('inset', 'box_counter', { width: 320, height: 80, left: 24, bottom: 16 }, [
      ...counter,
      sprite('more', 'btn_add', { width: 54, height: 54, right: 14, centerY: 0, pressed: true }),
    ]),
  ]);

/** The scene of a subclass of `TowerRow`. */
export const towerRow = (type: string, wall: string, children: Parts): Part =>
  item(type, { width: 750, height: 296, mouseEnabled: true }, [
    image({ src: `res/assets/tower/${wall}.png`, width: 750, height: 297 }),
    image('img_door', { src: 'pack/tower/door.png', x: 255, y: 0, visible: false }),
    group('box_effects', { x: 375, y: 148 }),
    group('guideNode', { x: 285, y: 60, width: 180, height: 180 }),
    frame('namePlate', 'img_name', { width: 112, height: 42, centerX: 0, y: 256 }, [
      caption('lbl_level', { fontSize: 24, centerX: 0, centerY: -3 }),
    ]),
    ...children,
  ]);

const HEADING = 'app/components/pop/TitleSplit';

/** The enemies, for `showEnemies`, on ground that they hold. */
export const enemies = (): Part =>
  group({ width: 640, height: 156 }, [
    image({ src: 'res/assets/aimages/bg/enemies.png', y: -10, width: 640, height: 176 }),
    row({ gap: 10, height: 48, centerX: 0 }, [
      image({ src: 'pack/a__hangUp/versus.png' }),
      digits('lbl_power', { font: 'power', text: '0' }),
    ]),
    group('box_enemy', { width: 630, height: 94, centerX: 0, bottom: 0 }),
  ]);

/** The enemies and the rewards of a floor, and more below them. */
export const floorContents = (more: Parts = []): Part =>
  column({ gap: 14, left: 0, right: 0, top: 66, align: 'center' }, [
    part(HEADING, 'title1'),
    enemies(),
    part(HEADING, 'title2'),
    rewardRow('rewards', { width: 630, height: 94, align: 'center' }),
    ...more,
  ]);
