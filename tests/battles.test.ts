import './stage';
import { expect, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { BattleHurtType, BattleSide, BattleType, BtStateType } from '#enums/battle';
import { type Camp, Fight } from '../server/game/fight/Fight';
import { tables } from '../server/tables';

const MOST = 15;
const bases = [...tables.HeroBaseCfg.values()].filter(({ job }) => job);
const cards = [...tables.HeroCfg.values()];
const suitSkills = [...tables.WarSpiritSuitCfg.values()].flatMap(({ suitSkill4 }) => suitSkill4 || []);

/** Six heroes and a totem, others for each number; sometimes with somebody in reserve, and with war spirits. */
function camp(number: number, level: number): Camp {
  const seat = (slot: number, place = slot) => {
    const { heroId } = bases[(number * 7 + place * 5) % bases.length];
    const own = cards.filter(card => card.heroId === heroId);
    const { cardId, skill } = own[Math.min(number % 6, own.length - 1)];
    const skillIds = skill.filter(({ open }) => open <= level).map(({ skillId }) => skillId);
    return { slot, cardId, level, skillIds: [...skillIds, ...suitSkills.slice(number % 9, (number % 9) + 1)] };
  };
  const totem = { id: 1 + (number % 3), activeLv: 3, passives: [{ order: 1, level: 5 }] };
  return { seats: [0, 1, 2, 3, 4, 5].map(slot => seat(slot)), totem, reserve: number % 4 ? [] : [seat(1, 9)] };
}

const fight = (seed: number) =>
  new Fight(camp(seed, 20 + (seed % 5) * 10), camp(seed + 3, 20 + (seed % 7) * 8), seed).run(MOST);

const { Idle, Back, Attack, Hit, WaitHit, Die } = BtStateType;
/** Every kind of step; the other values are states of units. */
const KINDS = Object.values(BtStateType).filter(
  (kind): kind is BtStateType => typeof kind === 'number' && ![Idle, Back, Attack, Hit, WaitHit, Die].includes(kind),
);

test('two hundred simulated battles end as the server reported', () => {
  const complaints = vi.spyOn(console, 'error');
  const seen = new Set<BtStateType>();
  for (let seed = 0; seed < 200; seed++) {
    const battle = BattleData.initBattle({ f: BattleType.FRIEND_FRIGHT, ...fight(seed) });
    const units = new Map(battle.campUnits.map(({ id, hp = 0, hpMax = 0 }) => [id, { hp, hpMax }]));
    for (let round = battle.doingRound; round; round = battle.doingRound) {
      for (const step of round.doingAction()!) {
        seen.add(step.type);
        for (const { beHiterId, flag, hurt } of step.affectList) {
          const unit = units.get(beHiterId)!;
          if (flag === BattleHurtType.MaxHp) unit.hpMax += hurt;
          else if (flag !== BattleHurtType.Energy) unit.hp = Math.max(0, Math.min(unit.hpMax, unit.hp + hurt));
        }
      }
    }
    const stands = (side: BattleSide) => battle.getCampUnits(side).some(({ id }) => units.get(id)!.hp > 0);
    const [isOwn, isOther] = [BattleSide.SideDown, BattleSide.SideUp].map(stands);
    const isLate = battle.round > MOST;
    expect({ seed, isOwn, isOther }).toEqual({ seed, isOwn: battle.isWin || isLate, isOther: !battle.isWin });
    battle.clear();
  }
  expect(KINDS.filter(kind => !seen.has(kind)).map(kind => BtStateType[kind])).toEqual([]);
  expect(complaints).not.toHaveBeenCalled();
});

test('one seed always gives the same fight, and stronger teams win', () => {
  expect(fight(7)).toEqual(fight(7));
  const wins = Array.from({ length: 50 }, (_, seed) => new Fight(camp(1, 60), camp(1, 40), seed).run(MOST).a.w);
  expect(wins.filter(Boolean).length).toBeGreaterThan(45);
});
