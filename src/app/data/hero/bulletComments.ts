import { ConfigUtils } from '#core/config/ConfigUtils';
import { storage } from '#engine';
import { RoleData } from '../RoleData';

const SETTING_CHANGE_DELAY = 206401;
const SETTING_LOOP_DELAY = 206402;

const switchKey = (): string => `${RoleData.rid}isOpenDanMu`;

/** The player's switch for bullet comments. It is on unless it was turned off. */
export const isOpenDanMu = (): boolean => storage.get(switchKey()) !== 'false';
export const saveOpenDanMu = (on: boolean): void => void storage.set(switchKey(), String(on));

/** Milliseconds before a hero's first bullet comment, and before its list runs again. */
export const getDanMuChangeDelay = (): number => ConfigUtils.getGlobalInt(SETTING_CHANGE_DELAY) ?? 0;
export const getDanMuLoopDelay = (): number => ConfigUtils.getGlobalInt(SETTING_LOOP_DELAY) ?? 0;
