import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Hero } from '#formats/messages/heroes';
import type { Discussion } from './hero/comments';
import { addCrystalId, type HeroInfo, readCard } from './hero/HeroInfo';

export type { HeroInfo } from './hero/HeroInfo';

export interface HeroRoom {
  num: number;
  buyCount: number;
}

/** The heroes that the player owns. Only the server's messages change them. */
export class HeroData {
  /** By their id. Screens hold these records: they change, and are never replaced. */
  static heroData: Record<number, HeroInfo> = {};
  /** How many heroes may be owned, and how often more room was bought. */
  static bagNum = 0;
  static buyCount = 0;
  /** The orders of the player's list, and which one was chosen. */
  static bagComboList = ['等  级', '星  级'];
  static bagComboSelected = 1;
  /** 1 while the server resolves weak heroes automatically. */
  static autoResolve = 0;
  /** A summon shows what it brought: rewards wait until it closes. */
  static isCalling = false;
  /** The player's cards in the album, by what their reward is: 1 to be taken, 2 done. Nothing before it came. */
  static heroTujianRewardData?: Record<number, number>;
  /** An album page has closed, and the hero root has not been shown since. */
  static isAlbumPageClosed = false;
  /** What others say of heroes, by hero. */
  static mapDiscussData: Record<number, Discussion> = {};
  /** What has come since the first page of a load, until its last. */
  private static arrived: Set<number> | null = null;

  static readonly clear = fresh(HeroData);

  /** Forgets which heroes an unfinished load has brought: some of them may be gone by the next one. */
  static restartLoad(): void {
    HeroData.arrived = null;
  }

  /** Takes a page of the player's heroes, as they come after each login. */
  static initHero({ hero, num, buyCount, isEnd }: Reply<ProtoDef.onLoadHero>): void {
    HeroData.arrived ??= new Set();
    HeroData.setRoom({ num, buyCount });
    HeroData.addHero(hero);
    if (!isEnd) return;
    // Heroes may have been removed while the connection was down.
    for (const { id } of Object.values(HeroData.heroData)) if (!HeroData.arrived.has(id)) delete HeroData.heroData[id];
    HeroData.arrived = null;
  }

  static setRoom({ num, buyCount }: HeroRoom): void {
    HeroData.bagNum = num;
    HeroData.buyCount = buyCount;
  }

  static addHero(heroes: readonly Hero[]): void {
    for (const hero of heroes) {
      const { id } = addCrystalId(hero);
      HeroData.heroData[id] = readCard(Object.assign(HeroData.heroData[id] ?? {}, hero));
      HeroData.arrived?.add(id);
    }
  }

  /** Each record replaces the old one completely. The message's records get their star too, for its observers. */
  static updateHeroList(heroes: readonly Hero[]): void {
    for (const hero of heroes) {
      const own = HeroData.heroData[addCrystalId(hero).id];
      if (!own) {
        sayError('hero == null,id=', hero.id);
        continue;
      }
      for (const field of Object.keys(own) as (keyof Hero)[]) Object.assign(own, { [field]: hero[field] });
      Object.assign(hero, { star: readCard(own).star });
    }
  }

  static removeHeros(heroes: readonly { id: number }[]): void {
    for (const { id } of heroes) delete HeroData.heroData[id];
  }

  static getHeroById(id: number): HeroInfo | undefined {
    return HeroData.heroData[id];
  }
  static getHeroExist(id: number): boolean {
    return HeroData.getHeroById(id) !== undefined;
  }
}

/** A hero whose card has no row was logged when it came, and stands in no list. It still takes room in the bag. */
export const getAllHeroes = (): HeroInfo[] =>
  Object.values(HeroData.heroData).filter(({ cardId }) => C.HeroCfg[cardId]);
