import { HangUpData } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { TextUtils } from '#app/utils/TextUtils';
import { L } from '#core/config/L';
import { isLord, levelOf } from '#formats/stage';

/** What can be done on the stage that is looked at. */
export enum EHangUpFight {
  /** Win it. */
  Fight = 0,
  /** Let the heroes follow to the frontier. They do so by themselves, unless the server declines. */
  Next = 1,
  /** Nothing: the heroes are there. */
  Hanging = 2,
  /** Send the heroes there. */
  HangUp = 3,
  /** Choose the next chapter on the map. */
  Go = 4,
  /** Nothing: it is not open. */
  Lock = 5,
}

export interface FightState {
  /** What the button looks like. */
  state: EHangUpFight;
  /** What a tap does. */
  action: EHangUpFight;
  /** What the button says, or what stands in its place. */
  words: string;
}

const TEXT_FIGHT = 3000001;
const TEXT_HANG_UP = 3000002;
const TEXT_LEVEL = 3000006;
const TEXT_NEXT_CHAPTER = 3000039;
const TEXT_LOCKED = '未解锁';

const of = (state: EHangUpFight, words: number | string = '', action = state): FightState => ({
  state,
  action,
  words: typeof words === 'number' ? L.getLan(words) : words,
});

export function fightState(): FightState {
  const { selectId, curId, maxId, maxHId, isPass, selMainLine } = HangUpData;
  const { Fight, Next, Hanging, HangUp, Go, Lock } = EHangUpFight;
  if (selectId < maxId) {
    if (selectId === maxHId) return isLord(curId) ? of(Go, TEXT_NEXT_CHAPTER) : of(Next, TEXT_HANG_UP);
    if (selectId === curId) return of(Hanging);
    return selectId <= maxHId ? of(HangUp, TEXT_HANG_UP) : of(Lock, TEXT_LOCKED);
  }
  // The very last stage keeps its red button once it is won.
  if (isPass) return selectId === curId ? of(Hanging) : of(Fight, TEXT_HANG_UP, HangUp);
  if (selectId > maxId) return of(Lock, TEXT_LOCKED);
  if (RoleData.level < selMainLine.openLel) {
    return of(Lock, TextUtils.setColorString(L.getLanFM(TEXT_LEVEL, selMainLine.openLel), 'ff312d'));
  }
  // Viewing the frontier before the heroes were there means it was chosen on the map.
  if (selectId > maxHId) return of(Next, TEXT_HANG_UP);
  return of(Fight, levelOf(selectId) === 10 ? '挑战首领' : TEXT_FIGHT);
}
