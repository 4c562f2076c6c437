import { LocalData } from '#core/utils/LocalData';
import { md5 } from '#engine';
import { RoleData } from './RoleData';

/** What the stored text keeps between its signs. */
export enum SetType {
  System = 0,
}

/** The digit of each switch among those of the system. */
export enum SetIndex {
  Sound = 0,
  Music = 1,
}

const OFF = '1';
const ON = '0';
const NOTHING = LocalData.SIGN_1.repeat(2);

const keyOf = (rid: number): string => md5(String(rid));

const slots = (): string[] => (LocalData.getData(keyOf(RoleData.rid)) || NOTHING).split(LocalData.SIGN_1);

/** The player's settings, stored on the device per role. All are on by default. */
export const switches = {
  isOff: (index: SetIndex): boolean => slots()[SetType.System][index] === OFF,

  turn(index: SetIndex, off: boolean): void {
    const kept = slots();
    const digits = [...kept[SetType.System].padEnd(SetIndex.Music + 1, ON)];
    digits[index] = off ? OFF : ON;
    kept[SetType.System] = digits.join('');
    LocalData.setData(keyOf(RoleData.rid), kept.join(LocalData.SIGN_1));
  },
};
