import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import { FormationType } from '#enums/formation';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import type { HeroInfo } from './HeroData';
import { HeroData } from './HeroData';
import { getModelByCardId } from './hero/cards';
import { TotemData } from './TotemData';

/** Who fights together. */
export interface Formation {
  /** Hero ids by slot, 0 for an empty one. An empty list is a formation that was not loaded yet. */
  team: number[];
  /** The totem, 0 for none. */
  craftId: number;
}

interface Save {
  /** The last confirmed formation. */
  former: Formation;
  sent: Formation;
}

/** A formation in the server's format. */
export type FormationReply = Reply<ProtoDef.onFormationReq>;

/** The saved formations, and the fight types that the player skips. */
export class BattleSetData {
  static battleSetData: Record<number, Formation> = {};
  static mapBattleSkip: Record<number, boolean> = {};
  /** Saves without a reply, by formation type. */
  private static saves: Record<number, Save> = {};

  static readonly clear = fresh(BattleSetData);

  // --- Formations --------------------------------------------------------------------------

  /** The stored record itself: copy it before you change it. */
  static getBattleTeamData(type: number): Formation {
    const formation = BattleSetData.battleSetData[type];
    if (!formation) return { team: [], craftId: 0 };
    // The totem can be checked only once the totem list has arrived.
    if (formation.craftId && TotemData.data && !TotemData.getTotemDataById(formation.craftId)?.activeLv)
      formation.craftId = 0;
    return formation;
  }

  /** Slots of heroes that no longer exist are emptied. */
  static setAllBaSetData({ formationId, heroIds, totemId }: FormationReply): void {
    const team = heroIds.map(id => (HeroData.getHeroExist(id) ? id : 0));
    const confirmed = { team, craftId: totemId };
    BattleSetData.battleSetData[formationId] = confirmed;
    const save = BattleSetData.saves[formationId];
    if (save) save.former = confirmed;
  }

  static setBattleSetData(type: number, team: readonly number[], craftId = 0): void {
    BattleSetData.battleSetData[type] = { team: [...team], craftId };
  }

  /** Before a formation is sent, and before the store is written. */
  static beginSave(type: number, sent: Formation): void {
    const former = BattleSetData.saves[type]?.former ?? structuredClone(BattleSetData.getBattleTeamData(type));
    BattleSetData.saves[type] = { former, sent };
  }
  static endSave(type: number, isRefused: boolean): void {
    const save = BattleSetData.saves[type];
    if (save) BattleSetData.battleSetData[type] = isRefused ? save.former : save.sent;
    delete BattleSetData.saves[type];
  }
  /** No reply came, or an error that may be another request's: then the reply still follows. */
  static undoSaves(): void {
    for (const [type, { former }] of Object.entries(BattleSetData.saves))
      BattleSetData.battleSetData[Number(type)] = former;
  }

  /** Whether the hero defends the player in the arena. */
  static checkArenaTeam(heroId: number): boolean {
    return BattleSetData.getBattleTeamData(FormationType.ARENA_DEF).team.includes(heroId);
  }

  /** Whether the hero stands in any of these formations. Two arenas keep theirs by themselves. */
  static checkInLineUp(heroId: number): boolean {
    return Object.values(BattleSetData.battleSetData).some(({ team }) => team.includes(heroId));
  }

  /** The model files of the campaign's heroes. */
  static mainBattleRes(): string[] {
    const heroes = BattleSetData.getBattleTeamData(FormationType.THRESHOLD_ATK).team.map(HeroData.getHeroById);
    const models = heroes.flatMap(hero => (hero && C.ModeCfg[getModelByCardId(hero.cardId)]) || []);
    return models.map(({ trialRes, res }) => `${GameConst.IsTrial ? trialRes : res}.lh`);
  }

  // --- Who may fight -----------------------------------------------------------------------

  /** Whether a formation admits a hero, and the card that was looked at. */
  static checkHeroCon(hero: HeroInfo, row: Cfg<'FormationCfg'>): false | [true, Cfg<'HeroCfg'>] {
    const card = C.HeroCfg[hero.cardId];
    const base = card && C.HeroBaseCfg[card.heroId];
    if (!base || row.lv > hero.level || (row.star && row.star >= card.star)) return false;
    const { team, job } = row;
    if ((team.length && !team.includes(base.team)) || (job.length && !job.includes(base.job))) return false;
    return [true, card];
  }

  /** Copies of the heroes whom a formation admits, the highest levels first. */
  static checkHerosCon(type: number, heroes: readonly HeroInfo[]): HeroInfo[] {
    const row = C.FormationCfg[type];
    if (!row) return [];
    const admitted = heroes.flatMap(hero => {
      const found = BattleSetData.checkHeroCon(hero, row);
      return found ? { ...structuredClone(hero), star: found[1].star } : [];
    });
    return admitted.sort((a, b) => b.level - a.level || b.star - a.star);
  }

  // --- Fights that are not watched ---------------------------------------------------------

  /** Whether the player may choose it. */
  static checkShowBattleSkip(type: number): boolean {
    const row = C.FormationCfg[type];
    if (!row) sayError('formationCfg == null,type =', type);
    return Boolean(row?.skip) && !row!.skipCon.length;
  }
  static saveBattleSkip(fightType: number, isSkipped = false): void {
    BattleSetData.mapBattleSkip[fightType] = isSkipped;
  }
  static checkBattleSkip(fightType: number): boolean {
    return BattleSetData.mapBattleSkip[fightType] ?? false;
  }
}
