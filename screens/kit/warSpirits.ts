import {
  caption,
  closeHint,
  frame,
  group,
  heading,
  image,
  item,
  label,
  type Part,
  type Place,
  part,
  popup,
  row,
  sprite,
} from '.';
import type { Colour } from './colours';
import { gearGrid } from './gear';
import { redDot } from './items';
import { paperFilter } from './shared';

export const spiritPicture = (file: string, place: Place, name = ''): Part =>
  image(name, { src: `res/assets/aimages/warSpirit/${file}`, ...place });

export const spiritLink = (name: string, picture: string, text: string, place: Place): Part =>
  group(name, { width: 100, height: 104, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: `pack/warSpirit/link_${picture}.png`, centerX: 0 }),
    caption({ text, fontSize: 21, centerX: 0, y: 76 }),
  ]);

/** Pieces in a grid, over a filter of three values. */
export const spiritGrid = (type: string, title: string): Part =>
  popup(type, { title, height: 720 }, [
    ...gearGrid('app/view/warSpirit/WarSpiritItem', 66, 520, { emptyText: '什么都没有' }),
    paperFilter('TypeSelectList2', 'sortType', { centerX: 0, y: 604 }),
  ]);

/** A card of attribute lines; the view gives it their height. */
export const linesCard = (type: string, title: string, color: Colour): Part =>
  item(type, { width: 460, height: 200, ground: 'night' }, [
    frame('night', { mouseEnabled: true }),
    heading({ text: title, color, x: 40, y: 32 }),
    label('lbl_lines', { color: '#5fc03e', leading: 10, x: 40, y: 80 }),
    closeHint(),
  ]);

/** The trial's fights left, and the button that buys one more. */
export const fightCounter = (place: Place): Part =>
  frame('inset', { width: 270, height: 60, ...place }, [
    row({ x: 24, centerY: 0 }, [caption({ text: '挑战次数:' }), caption('lbl_fights', { color: '#8df06a' })]),
    sprite('more', 'btn_add', { right: 10, centerY: 0, pressed: true }),
  ]);

/** A chest with the number that it needs. */
export const spiritChest = (type: string): Part =>
  item(type, { width: 84, height: 104, mouseEnabled: true }, [
    image('img_chest', { src: 'pack/warSpirit/chest.png', anchorX: 0.5, anchorY: 0.5, x: 42, y: 42 }),
    caption('lbl_need', { fontSize: 22, centerX: 0, y: 78 }),
    redDot('img_red', { right: 2, top: 0 }),
  ]);

export const rewardStrip = (): Part =>
  part('app/view/warSpirit/risk/WarSpiritRiskStarRewTips2', 'strip', {
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    visible: false,
  });
