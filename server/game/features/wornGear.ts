import { tables } from '../../tables';
import { gainsOfSkill } from '../../tables/attributes';
import { castingOf, castingStep } from '../castSkills';
import type { Feature } from '../feature';
import type { AttributeSource } from '../power';
import { baseOf, starOf } from '../startingHeroes';

const castParts: AttributeSource = hero =>
  castingOf(hero) ? hero.equipSpirits.flatMap(({ id }) => castingStep(id, 0)?.attribute ?? []) : [];

const equipment: AttributeSource = hero => {
  const pieces = hero.equipId.flatMap(id => tables.EquipCfg.get(id) ?? []);
  const own = pieces.flatMap(({ equipAttr, specialType, specialAttr }) =>
    specialType === baseOf(hero.cardId)?.job ? [...equipAttr, ...specialAttr] : equipAttr,
  );
  const suits = [...new Set(pieces.map(({ suitId }) => suitId))].flatMap(id => {
    const suit = tables.EquipSuitCfg.get(id);
    const worn = pieces.filter(({ suitId }) => suitId === id).length;
    return suit?.suitAttr.slice(0, Math.min(worn, suit.suitType) - 1) ?? [];
  });
  return [...own, ...suits];
};

const artifact: AttributeSource = hero => {
  const row = tables.ChuringaCfg.get(hero.churingaId);
  if (!row) return [];
  return row.spechurType === baseOf(hero.cardId)?.team ? [...row.churAttr, ...row.spechurAttr] : row.churAttr;
};

const crystal: AttributeSource = ({ crisId, crisAttrId }) =>
  (crisId && tables.AttrCrisCfg.get(crisAttrId)?.crisAttr) || [];

const skin: AttributeSource = ({ guiseId, guiseTemId }) =>
  (guiseId && tables.HeroSkinCfg.get(guiseTemId)?.guiseAttr) || [];

/** An inscription's skill counts on a hero with this many stars more than the inscription's slot. */
const INSCRIPTION_STARS = 10;

const inscriptions: AttributeSource = ({ cardId, epigraphId }) => {
  const worn = epigraphId.flatMap(id => tables.MingCfg.get(id) ?? []);
  return worn.flatMap(({ type, mingAttr, mingSkill }) =>
    starOf(cardId) >= type + INSCRIPTION_STARS ? [...mingAttr, ...gainsOfSkill(tables, mingSkill)] : mingAttr,
  );
};

/** The attributes that a hero gains by the gear in its record. */
const wornGear: Feature = { attributeSources: [castParts, equipment, artifact, crystal, skin, inscriptions] };

export default wornGear;
