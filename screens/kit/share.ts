import { type ListOptions, list } from './boxes';
import { type Part, type Parts, part } from './node';
import { item } from './windows';

export const SHARE_VIEWS = 'app/view/share/';

/** A page of the invitation window. */
export const sharePage = (name: string, children: Parts): Part =>
  item(SHARE_VIEWS + name, { width: 580, height: 690, ground: 'paper' }, children);

export const shareList = (cell: string, options: ListOptions = {}): Part =>
  list('list', { cell: SHARE_VIEWS + cell, gapY: 6, width: 557, centerX: 0, top: 0, bottom: 150, ...options });

export const copyBox = (): Part => part(`${SHARE_VIEWS}ShareCopyComp`, 'com_copy', { x: 0, y: 550 });
