import { setting } from '#core/config/setting';
import { storage } from '#engine';
import { Setting } from '#enums/settings';
import { RoleData } from '../RoleData';

const switchKey = (): string => `${RoleData.rid}isOpenDanMu`;

/** The player's switch for bullet comments. It is on unless it was turned off. */
export const isOpenDanMu = (): boolean => storage.get(switchKey()) !== 'false';
export const saveOpenDanMu = (on: boolean): void => void storage.set(switchKey(), String(on));

/** Milliseconds before a hero's first bullet comment, and before its list runs again. */
export const getDanMuChangeDelay = (): number => setting(Setting.CommentIntervalMs);
export const getDanMuLoopDelay = (): number => setting(Setting.CommentRepeatMs);
