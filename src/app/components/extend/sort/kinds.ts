import { PathMgr } from '#core/utils/PathMgr';
import { TypeSort } from '#enums/ComEnums';
import { CAMPS } from '#enums/camps';

/** One value that a list can be filtered by; 0 is all. */
export interface Choice {
  value: number;
  icon: string;
  /** Written on the icon. */
  index?: number;
}

interface Kind {
  from?: number;
  to: number;
  icon: (value: number) => string;
  numbered?: boolean;
}

const Max_TeamNum = CAMPS.length;
const Max_jobNum = 5;
const Max_ColorNum = 6;
const MOST_STARS = 13;

const colour = (value: number): string => PathMgr.getComUiPath(`color_${value}`);
const star = (): string => PathMgr.getComUiPath('com_sortStarBg');
const rune = (): string => PathMgr.getComUiPath('com_sortMing');

const KINDS: Partial<Record<TypeSort, Kind>> = {
  [TypeSort.Team]: { to: Max_TeamNum, icon: PathMgr.getHeroTeamIcon },
  [TypeSort.Job]: { to: Max_jobNum, icon: PathMgr.getHeroJobIcon },
  [TypeSort.Color]: { to: Max_ColorNum, icon: colour },
  [TypeSort.Star]: { to: 6, icon: star, numbered: true },
  [TypeSort.Ming]: { to: 5, icon: rune, numbered: true },
  [TypeSort.WarSpirit]: { from: 3, to: 5, icon: colour },
  [TypeSort.WarSpiritTuJian]: { to: 3, icon: rune, numbered: true },
  [TypeSort.WarSpiritPart]: { to: 4, icon: rune, numbered: true },
};

export const ALL: Choice = { value: 0, icon: PathMgr.getRes('heroType/type_all.png') };

/** What stands for a value of a kind. */
export function choiceOf(kind: TypeSort, value: number): Choice {
  const { icon, numbered } = KINDS[kind] ?? { icon: () => '' };
  return { value, icon: icon(value), index: numbered ? value : undefined };
}

/** The values of a kind. Star values begin after `starBase`. */
export function choicesOf(kind: TypeSort, starBase = 0): Choice[] {
  const { from = 1, to } = KINDS[kind] ?? { to: 0 };
  const base = kind === TypeSort.Star ? starBase : 0;
  const count = base ? Math.min(to, MOST_STARS - base) : to - from + 1;
  return Array.from({ length: Math.max(0, count) }, (_, i) => choiceOf(kind, base + from + i));
}
