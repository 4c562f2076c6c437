import { EFuncType } from '#enums/EFuncType';
import { GuildSetting } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Hero } from '#formats/messages/heroes';
import type { Cfg, Gain, GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import { GUILD_SKILL_GOLD_REFUND } from '../../tables/rules';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { pay, reward } from '../goods';
import { guildOf, ownGuild } from '../guild';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { jobOf } from '../startingHeroes';
import { pushPower } from './heroes';

type Skill = Cfg<'SociatySkillCfg'>;

/** The player paid for the levels, so they outlast a change of guild. They count only while the player is in one. */
const learnedOf = keep('guildSkills', () => ({ levels: {} as Record<number, number>, resetJobs: [] as number[] }));

const levelOf = (player: Player, skill: Skill): number => learnedOf(player).levels[skill.skillId] ?? 0;

const skillsOf = (job: number): Skill[] => [...tables.SociatySkillCfg.values()].filter(row => row.skillType === job);

const costOf = ({ skillSort }: Skill, level: number): GItem[] =>
  [...tables.SociatySkillCostCfg.values()].find(row => row.skillSort === skillSort && row.skillLv === level)?.cost ??
  [];

function checkAccess(player: Player): void {
  ownGuild(player);
  checkOpen(player, EFuncType.GuildSkill);
}

function infoOf(player: Player) {
  ownGuild(player);
  const { levels, resetJobs } = learnedOf(player);
  return { skill: Object.entries(levels).map(([id, lv]) => ({ id: Number(id), lv })), resetType: resetJobs };
}

function raise(player: Player, id: number) {
  checkAccess(player);
  const skill = tables.SociatySkillCfg.get(id) ?? refuse(Refusal.BadRequest);
  const previous = skillsOf(skill.skillType).find(({ skillSort }) => skillSort === skill.skillSort - 1);
  if (skill.unlockLv > (previous ? levelOf(player, previous) : 0)) refuse(Refusal.NotReached);
  const lv = levelOf(player, skill) + 1;
  if (lv > skill.levelMax) refuse(Refusal.MaxLevel);
  pay(player, costOf(skill, lv));
  learnedOf(player).levels[id] = lv;
  pushPower(player);
  return { skill: { id, lv } };
}

/** Half of the gold comes back, and all of the rest. */
const refundOf = (skill: Skill, level: number): GItem[] =>
  Array.from({ length: level }, (_, i) => costOf(skill, i + 1))
    .flat()
    .map(cost =>
      cost.attr === RoleAttrEnum.Gold ? { ...cost, num: Math.floor((cost.num * GUILD_SKILL_GOLD_REFUND) / 100) } : cost,
    );

/** The first reset of each job is free. */
function reset(player: Player, job: number) {
  checkAccess(player);
  const skills = skillsOf(job);
  const { levels, resetJobs } = learnedOf(player);
  if (!skills.some(skill => levelOf(player, skill))) refuse(Refusal.BadRequest);
  if (resetJobs.includes(job)) pay(player, [diamonds(setting(GuildSetting.SkillResetPrice))]);
  else resetJobs.push(job);
  const refund = skills.flatMap(skill => refundOf(skill, levelOf(player, skill)));
  for (const { skillId } of skills) delete levels[skillId];
  reward(player, RewardType.GET_ITEM, refund);
  pushPower(player);
  return { skill: skills.map(({ skillId }) => ({ id: skillId, lv: 0 })), resetType: resetJobs };
}

function gainsOf({ cardId }: Hero, player: Player): Gain[] {
  const learned = Object.entries(learnedOf(player).levels);
  if (!learned.length || !guildOf(player)) return [];
  const job = jobOf(cardId);
  return learned.flatMap(([id, level]) => {
    const skill = tables.SociatySkillCfg.get(Number(id));
    if (!skill || skill.skillType !== job) return [];
    return skill.skillAttr.map(({ type, attr, upNum }) => ({ type, attr, num: upNum * level }));
  });
}

export default {
  answers: {
    [ProtoDef.SkillInfoReq]: infoOf,
    [ProtoDef.SkillUpReq]: (player, { id }) => raise(player, id),
    [ProtoDef.SkillResetReq]: (player, { type }) => reset(player, type),
  },
  attributeSources: [gainsOf],
} satisfies Feature;
