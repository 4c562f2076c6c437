import { BattleSetData } from '#app/data/BattleSetData';
import { getAllHeroes, HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { getModelByCardId } from '#app/data/hero/cards';
import { C } from '#core/config/C';
import { FormationType } from '#enums/formation';

/** A fighter of the idle fight: its card, and its figure. */
export interface Part {
  cardId: number;
  model: number;
}

const HEROES = 3;

const inSkin = ({ id, cardId, guiseShow }: HeroInfo): Part => {
  const skin = HeroSkinData.getSkinByHeroId(id)?.guiseId ?? 0;
  return { cardId, model: HeroSkinData.getModel(cardId, skin, guiseShow) };
};

/** The first heroes of the campaign's formation, filled up with others. Empty until the formation is known. */
export function idleHeroes(): Part[] {
  const { team } = BattleSetData.getBattleTeamData(FormationType.THRESHOLD_ATK);
  if (!team.length) return [];
  const chosen = team.flatMap(id => HeroData.getHeroById(id) ?? []).slice(0, HEROES);
  for (const hero of getAllHeroes()) {
    if (chosen.length >= HEROES) break;
    if (!chosen.some(({ cardId }) => cardId === hero.cardId)) chosen.push(hero);
  }
  return chosen.map(inSkin);
}

/** The monsters of a stage, in their order. */
export function stageMonsters(group: number): Part[] {
  const { m1, m2, m3, m4, m5, m6 } = C.MonsterGroupCfg[group] ?? {};
  const cards = [m1, m2, m3, m4, m5, m6].flatMap(id => C.MonsterCfg[id ?? 0]?.cardId ?? []);
  return cards.map(cardId => ({ cardId, model: getModelByCardId(cardId) }));
}
