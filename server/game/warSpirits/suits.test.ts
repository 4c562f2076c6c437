import { afterAll, beforeAll, expect, test } from 'vitest';
import { BattleActType, BattleSkillType, BattleType } from '#enums/battle';
import { WAR_SPIRIT_PARTS } from '#enums/warSpirits';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { roster } from '../../tables/heroes';
import { pieceId } from '../../tables/warSpirits';
import { heroesOf } from '../features/heroes';
import { fight, seatOf, teamOf } from '../fight';
import type { Player } from '../Player';
import { TestClient } from '../TestClient';
import { makePiece } from './pieces';

const FIGHTS = 50;

let server: Server;
let player: Player;
beforeAll(async () => {
  server = await Server.start({ isNew: true });
  await TestClient.enter(server, 'ann');
  [player] = server.game.everybody();
});
afterAll(() => server.stop());

const suitsWithSkill = [...tables.WarSpiritSuitCfg.values()].filter(({ suitSkill4 }) => suitSkill4);
const oneOfEachJob = [1, 2, 3, 4, 5].map(job => roster.find(hero => hero.job === job && hero.rarity === 5)!);
const cases = suitsWithSkill.flatMap(suit =>
  oneOfEachJob.map(({ id, name }) => ({ ...suit, name, cardId: id * 100 + 5 })),
);

test.each(cases)('four pieces of suit $suitId at star $star act beside the own skill of $name', suit => {
  const { suitId, star, suitSkill4, cardId } = suit;
  const pieces = WAR_SPIRIT_PARTS.map(part => makePiece(player, pieceId({ suit: suitId, part, quality: 5, star })));
  const hero = { ...heroesOf(player)[0], cardId, level: 100, warSpirits: pieces };
  const seat = seatOf(player, hero, 0);
  const passives = seat.skillIds!.map(id => tables.SkillCfg.get(id)!).filter(s => s.type === BattleSkillType.Passive);
  expect(passives.map(({ id }) => id)).toContain(suitSkill4);
  expect(passives).toHaveLength(2);

  // The enemies have the active skill alone, and can't be beaten: the hero falls in each fight.
  const enemy = { seats: [0, 1].map(slot => ({ ...seat, slot, skillIds: seat.skillIds!.slice(0, 1), maxHp: 1e9 })) };
  const acts = Array.from({ length: FIGHTS }, () =>
    fight(player, { type: BattleType.Tower, formation: teamOf([player], [seat]), enemy }),
  )
    .flatMap(({ report }) => report.r!.flatMap(round => round.a!))
    .flatMap(action => [action, ...action.sa!]);
  const happened = (type: BattleActType, id: number) => acts.some(({ t, s }) => t === type && s === id);
  for (const { id, addbuff, extraEffectID, effect } of passives) {
    for (const buff of addbuff) expect(happened(BattleActType.AddBuff, buff.id)).toBe(true);
    for (const extra of extraEffectID) expect(happened(BattleActType.Exeffect, extra)).toBe(true);
    if (effect) expect(happened(BattleActType.Skill, id)).toBe(true);
  }
});
