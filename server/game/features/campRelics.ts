import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { TrialSetting } from '#enums/trials';
import type { HalidomCamp } from '#formats/messages/relics';
import type { Gain, GItem } from '#formats/records';
import { tables } from '../../tables';
import { refusals, relicRowId } from '../../tables/campRelics';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { multiply, pay, reward, sum } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { baseOf } from '../startingHeroes';
import { pushPower } from './heroes';

const relicsOf = keep('campRelics', (): HalidomCamp[] => CAMPS.map(camp => ({ camp, lv: 0, exp: 0, grade: 0 })));

const levelRow = (camp: number, level: number) => tables.HalidomCfg.get(relicRowId(camp, level));
const gradeRow = (camp: number, grade: number) => tables.HalidomAdvanceCfg.get(relicRowId(camp, grade));

function gainsOf({ camp, lv, exp, grade }: HalidomCamp): Gain[] {
  const { attr, onceAttr, onceExp } = levelRow(camp, lv)!;
  const steps = Math.ceil(exp / onceExp);
  const ofSteps = steps ? multiply(onceAttr, steps) : [];
  return [...attr, ...ofSteps, ...gradeRow(camp, grade)!.attr];
}

function raiseLevel(player: Player, relic: HalidomCamp): void {
  if (!levelRow(relic.camp, relic.lv + 1)) refuse(Refusal.MaxLevel);
  const { cost, exp, onceExp } = levelRow(relic.camp, relic.lv)!;
  pay(player, cost);
  relic.exp += onceExp;
  if (relic.exp >= exp) Object.assign(relic, { lv: relic.lv + 1, exp: 0 });
}

function raiseGrade(player: Player, relic: HalidomCamp): void {
  if (!gradeRow(relic.camp, relic.grade + 1)) refuse(Refusal.MaxLevel);
  pay(player, gradeRow(relic.camp, relic.grade)!.cost);
  relic.grade++;
}

function resetGrade(player: Player, relic: HalidomCamp): void {
  if (!relic.grade) refuse(refusals.codes.NoGrade);
  const shares = tables.GlobalCfg.get(TrialSetting.RelicRefund)!.jsonValue as (GItem & { scale: number })[];
  const spent = sum(Array.from({ length: relic.grade }, (_, grade) => gradeRow(relic.camp, grade)!.cost).flat());
  const refund = spent.flatMap(item => {
    const scale = shares.find(({ attr, id }) => attr === item.attr && id === item.id)?.scale;
    return scale ? [{ ...item, num: Math.floor((item.num * scale) / 100) }] : [];
  });
  relic.grade = 0;
  reward(player, RewardType.GET_ITEM, refund);
}

/** The changed relic goes out before the reply: the client compares attributes when the reply comes. */
const changing =
  (change: (player: Player, relic: HalidomCamp) => void) =>
  (player: Player, { camp }: { camp: number }) => {
    checkOpen(player, EFuncType.ShengWu);
    const relic = relicsOf(player)[camp - 1] ?? refuse(Refusal.BadRequest);
    change(player, relic);
    player.push(ProtoDef.onUpdateHalidomCampResp_1359002, { camp: relic });
    pushPower(player);
    return {};
  };

export default {
  answers: {
    [ProtoDef.onHalidomInfoReq_1359001]: player => ({ camp: relicsOf(player) }),
    [ProtoDef.onHalidomLevelUpReq_1359003]: changing(raiseLevel),
    [ProtoDef.onHalidomGradeUpReq_1359004]: changing(raiseGrade),
    [ProtoDef.onHalidomGradeResetReq_1359005]: changing(resetGrade),
  },
  attributeSources: [
    ({ cardId }, player) => {
      const relic = relicsOf(player)[(baseOf(cardId)?.team ?? 0) - 1];
      return relic ? gainsOf(relic) : [];
    },
  ],
} satisfies Feature;
