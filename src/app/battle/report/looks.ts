import { HangUpData } from '#app/data/HangUpData';
import { getNameByCardId } from '#app/data/hero/cards';
import { AUtils } from '#app/utils/AUtils';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { settingList } from '#core/config/setting';
import { BattleType } from '#enums/battle';
import { Setting } from '#enums/settings';
import type { ReportPlayer } from '#formats/messages/fights';
import type { BattleFighter } from './BattleFighter';

/** Who leads a camp: a player, or the first of its monsters. */
export interface BattleRole {
  nick: string;
  head: number;
  lv: number;
  rid?: number;
  viplv?: number;
  /** The card of the monster that stands for its camp. */
  tid?: number;
}

export const readRole = ({ r, n = '', h = 0, l = 0, v = 0 }: ReportPlayer): BattleRole => ({
  rid: r,
  nick: n,
  head: h,
  lv: l,
  viplv: v,
});

export const standIn = ({ templateId: tid, lv }: BattleFighter): BattleRole => ({
  nick: getNameByCardId(tid),
  head: tid,
  lv,
  tid,
});

const FIRST_MAP = 101;

/** What `FightTypeCfg.backGround` means beside a map's own id. */
enum Ground {
  Own = 0,
  Any = 1,
}

/** The map that a kind of fight takes place on. */
export function chooseMap(fightType: number): number {
  if (fightType <= 0) return FIRST_MAP;
  const row = C.FightTypeCfg[fightType];
  if (!row) sayError('FightTypeCfg == null', fightType);
  if (!row) return FIRST_MAP;
  if (row.backGround === Ground.Own) return (fightType === BattleType.Main && mapOfStage()) || FIRST_MAP;
  if (row.backGround !== Ground.Any) return row.backGround;
  const maps = settingList(Setting.RandomMaps);
  return maps[AUtils.random(1, maps.length - 1)] || FIRST_MAP;
}

const mapOfStage = (): number | undefined => C.MainLineCfg[HangUpData.curId]?.mapId;
