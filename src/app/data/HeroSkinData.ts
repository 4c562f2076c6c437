import { sayError } from '#core/common/log';
import { C, rowsOf, type Table } from '#core/config/C';
import { Derived } from '#core/config/Derived';
import { groupBy } from '#core/config/grouping';
import { settingMap } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { Reply } from '#formats/messages';
import type { GuiseData } from '#formats/messages/skins';
import type { Cfg } from '#formats/records';
import { HeroData } from './HeroData';
import { getModelByCardId, rowOf } from './hero/cards';

type Skin = Cfg<'HeroSkinCfg'>;

export type SkinList = Reply<ProtoDef.onGuiseDataReq_1313001>;

export type SkinWorn = Reply<ProtoDef.onGuiseWearReq_1313002>;

export type SkinOff = Reply<ProtoDef.onGuiseTakeOffReq_1313003>;

const shown = new Derived('HeroSkinCfg', rows => rows.filter(({ isShow }) => isShow));

/** The player's skins, and what the tables say of all. */
export class HeroSkinData {
  /** By their id. */
  static skinData: Record<number, GuiseData> = {};

  static readonly clear = fresh(HeroSkinData);

  // --- Server messages ---------------------------------------------------------------------

  static initSkinList(list: SkinList): void {
    HeroSkinData.addSkinList(list);
  }

  static addSkinList({ guiseData }: SkinList): void {
    for (const skin of guiseData) {
      if (rowOf('HeroSkinCfg', skin.guiseId)) HeroSkinData.skinData[skin.id] = skin;
    }
  }

  static updateSkinList({ guiseData }: SkinList): void {
    for (const skin of guiseData) HeroSkinData.updateSkin(skin);
  }

  static updateSkin({ id, guiseId, heroId, isNew }: GuiseData): void {
    const own = HeroSkinData.getSkinById(id);
    if (!own) sayError('myData == null,targetId', id);
    else if (own.guiseId === guiseId) Object.assign(own, { heroId, isNew });
  }

  static wearSkin({ newGuise, oldGuise, guiseShow }: SkinWorn): void {
    HeroSkinData.updateSkin(newGuise);
    if (oldGuise) HeroSkinData.updateSkin(oldGuise);
    const { id, guiseId, heroId } = newGuise;
    dress(heroId, { guiseId: id, guiseTemId: guiseId, guiseShow });
  }

  static takeOffSkin({ guiseData, heroId }: SkinOff): void {
    HeroSkinData.updateSkin(guiseData);
    dress(heroId, { guiseId: 0, guiseTemId: 0 });
  }

  static removeSkin({ id, heroId }: { id: number; heroId: number }): void {
    delete HeroSkinData.skinData[id];
    dress(heroId, { guiseId: 0, guiseTemId: 0 });
  }

  // --- The player's skins ------------------------------------------------------------------

  static getSkinById(id: number): GuiseData | undefined {
    return HeroSkinData.skinData[id];
  }

  static getSkinByHeroId(heroId: number): GuiseData | null {
    const wearer = heroId;
    return (wearer && Object.values(HeroSkinData.skinData).find(skin => skin.heroId === wearer)) || null;
  }

  /** Those that fit a card: free ones, worn ones, or both. */
  static getSkinList(cardId: number, free = true, worn = true): GuiseData[] | null {
    const card = rowOf('HeroCfg', cardId);
    if (!card) return null;
    const fits = ({ guiseId, heroId }: GuiseData) =>
      C.HeroSkinCfg[guiseId]?.heroId === card.heroId && (heroId ? worn : free);
    return Object.values(HeroSkinData.skinData).filter(fits);
  }

  /** The player's own skin of a row that a hero wears, by its id; 0 for none. */
  static checkUseSkinId(skinId: number, heroId: number): number {
    return find(skinId, heroId);
  }
  static getFreeSkinId(skinId: number): number {
    return find(skinId, 0);
  }

  // --- What the tables say -----------------------------------------------------------------

  /** The skins of a hero that may be shown, by their rows. */
  static getSkinIdListByHeroId(heroId: number): number[] {
    return shown.value.filter(skin => skin.heroId === heroId).map(({ skinId }) => skinId);
  }

  static checkHaveSkin(cardId: number): boolean {
    const card = rowOf('HeroCfg', cardId);
    return card !== undefined && rowOf('HeroBaseCfg', card.heroId)?.skin === 1;
  }

  /** The camp of a hero, whatever the star. */
  static getSkinTeam(heroId: number): number {
    return rowOf('HeroBaseCfg', heroId)?.team ?? 0;
  }
  static getSkinTeamBySkinId(skinId: number): number {
    const skin = rowOf('HeroSkinCfg', skinId);
    return skin ? HeroSkinData.getSkinTeam(skin.heroId) : 0;
  }

  static getSkinModelId(skinId: number): number {
    return rowOf('HeroSkinCfg', skinId)?.model ?? 0;
  }
  /** The model of a card, or of the skin that is worn and shown. */
  static getModel(cardId: number, skinId: number, isShown = true): number {
    return isShown && skinId ? HeroSkinData.getSkinModelId(skinId) : getModelByCardId(cardId);
  }

  static getSkinComposeNum(quality: number): number {
    return settingMap(Setting.SkinPieces)[quality] ?? 0;
  }

  /** The album: shown skins by the camp of their heroes, and under 0 those of all camps. */
  static get mapTujianConfig(): Table<Skin[]> {
    const camps = groupBy(
      shown.value.map(skin => ({ skin, team: C.HeroBaseCfg[skin.heroId]?.team ?? 0 })),
      'team',
    );
    delete camps[0];
    const album: Table<Skin[]> = {};
    for (const team in camps) album[team] = camps[team]!.map(({ skin }) => skin);
    return { ...album, 0: rowsOf(album).flat() };
  }
}

function find(skinId: number, heroId: number): number {
  const skins = Object.values(HeroSkinData.skinData);
  return skins.find(skin => skin.guiseId === skinId && skin.heroId === heroId)?.id ?? 0;
}

/** Sets the worn skin on a hero's record. */
function dress(heroId: number, skin: { guiseId: number; guiseTemId: number; guiseShow?: boolean }): void {
  const hero = HeroData.getHeroById(heroId);
  if (hero) Object.assign(hero, skin);
}
