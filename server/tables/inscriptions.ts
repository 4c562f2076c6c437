import { BattleSkillType, BattleAttrType as Key } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { flat, RATE } from './attributes';
import { describeSkill } from './battle/skillTexts';
import { INSCRIPTION_LEVELS, INSCRIPTION_QUALITIES, inscriptionId } from './gearIds';
import { gold, prop } from './give';
import { idsOf } from './ids';
import { Item, plainProp } from './items';
import type { Seed, Seeds } from './seeds';

const id = idsOf('inscriptions');

const PREFIXES: Record<number, string> = { 2: '青苔', 3: '湖光', 4: '暮紫', 5: '曜金' };

/** By slot type: the name, two attributes with their values for one unit of strength, and the skill's attribute. */
const TYPES: [name: string, first: [Key, number], second: [Key, number], skill: Key][] = [
  ['锋芒', [Key.ATTACK, 72], [Key.MaxHp, 120], Key.CRIT_CHANCE],
  ['生机', [Key.MaxHp, 480], [Key.ARMOR, 9], Key.MaxHp],
  ['磐石', [Key.ARMOR, 36], [Key.MaxHp, 270], Key.BLOCK],
  ['疾风', [Key.SPEED, 9], [Key.ATTACK, 42], Key.IMMUNE_CONTROL],
  ['灵息', [Key.ATTACK, 42], [Key.MaxHp, 270], Key.SKILL_HURT_ADD],
];
const SKILL_QUALITY = 4;
/** The star from which a hero has the inscription tab: setting 202402. */
const FIRST_STAR = 8;

const upgradeDust = (quality: number, level: number): number => 20 * (quality - 1) ** 2 * level;

const lines = TYPES.flatMap((spec, i) => INSCRIPTION_QUALITIES.map(quality => ({ spec, type: i + 1, quality })));

/** The daily dungeon gives all types of the lower qualities, and composing gives all but the lowest. */
function waysTo(quality: number): EEvent[] {
  const { Daily_Main: DUNGEON, MingComposeView: COMPOSE } = EEvent;
  if (quality === INSCRIPTION_QUALITIES[0]) return [DUNGEON];
  return quality > 3 ? [COMPOSE] : [DUNGEON, COMPOSE];
}

const rows = lines.flatMap(({ spec: [name, first, second], type, quality }) =>
  Array.from({ length: INSCRIPTION_LEVELS }, (_, i): Seed<'MingCfg'> => {
    const lv = i + 1;
    const strength = (quality - 1) * (quality - 1 + lv);
    const spent = (upgradeDust(quality, 1) * lv * (lv - 1)) / 2;
    return {
      mingId: inscriptionId(type, quality, lv),
      mingName: `${PREFIXES[quality]}${name}铭文`,
      icon: `icon_ming_${type}_${quality}.png`,
      lv,
      quality,
      type,
      cost: lv < INSCRIPTION_LEVELS ? [prop(Item.InscriptionDust, upgradeDust(quality, lv))] : [],
      mingAttr: [first, second].map(([attr, num]) => flat(attr, num * strength)),
      mingSkill: quality >= SKILL_QUALITY ? id(10 * type + quality) : 0,
      resolve: [prop(Item.InscriptionDust, upgradeDust(quality, 1) / 2 + spent)],
      isShow: 1,
      heroLv: FIRST_STAR + Math.max(0, quality - 3) + Math.floor(i / 2),
      getPath: waysTo(quality).join(';'),
    };
  }),
);

const skills = lines
  .filter(({ quality }) => quality >= SKILL_QUALITY)
  .map(({ spec: [name, , , attr], type, quality }): Seed<'SkillCfg'> => {
    const skill = { type: BattleSkillType.AttrSkill, parameter: [[0, attr, RATE, 300 * (quality - 3)]] };
    return { ...skill, id: id(10 * type + quality), name: `${name}之力`, level: 1, desc: describeSkill(skill) };
  });

// --- Compose -------------------------------------------------------------------------------------

const COMPOSED = INSCRIPTION_QUALITIES.slice(0, -1);
export const MAX_COMPOSED = 5;
/** The success rate in percent, by the number of inscriptions put in. */
export const COMPOSE_RATES = { 2: 25, 3: 50, 4: 75, 5: 100 };

/** Type 0 takes any mix and gives a random type. */
const recipes = COMPOSED.flatMap(quality =>
  [
    ...Object.entries(COMPOSE_RATES).map(([num, heroLv]) => ({ num: Number(num), heroLv, type: 0 })),
    ...TYPES.map((_, i) => ({ num: 5, heroLv: COMPOSE_RATES[5], type: i + 1 })),
  ].map(
    (recipe): Seed<'MingComCfg'> => ({
      ...recipe,
      id: 100 * quality + 10 * recipe.num + recipe.type,
      quality,
      cost: [gold(2000 * quality * quality * recipe.num)],
      showItem: id(10 * (quality + 1) + recipe.type),
    }),
  ),
);

/** Props that stand for the outcome of a recipe. Nobody owns them. */
const previews = COMPOSED.flatMap(from =>
  ['随机', ...TYPES.map(([name]) => name)].map((name, type) =>
    plainProp({
      id: id(10 * (from + 1) + type),
      icon: `ming_preview_${from + 1}_${type}.png`,
      name: `${PREFIXES[from + 1]}${name}铭文`,
      quality: from + 1,
      des: `合成成功后获得一枚1级的${PREFIXES[from + 1]}${type ? `${name}铭文` : '铭文，种类随机'}。`,
      showInBag: 0,
      showNum: 0,
    }),
  ),
);

export default { MingCfg: rows, MingComCfg: recipes, SkillCfg: skills, PropCfg: previews } satisfies Seeds;
