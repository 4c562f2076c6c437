import { expect, test } from 'vitest';
import { HeroData } from '#app/data/HeroData';
import { sourcesOf } from '#app/data/hero/gains';
import { getHeroPower } from '#app/data/hero/strength';
import { ProtoDef } from '#enums/ProtoDef';
import { WAR_SPIRIT_PARTS } from '#enums/warSpirits';
import { heroesOf, powerOf } from '../server/game/features/heroes';
import { receive } from '../server/game/goods';
import { piecesOf } from '../server/game/warSpirits/pieces';
import { tables } from '../server/tables';
import { artifactId, inscriptionId } from '../server/tables/gearIds';
import { pieceId } from '../server/tables/warSpirits';
import * as game from './quietGame';

game.useGame();

test('a hero with all ten sources of power has the same power on both sides after a login', async () => {
  const { client, player } = await game.joinAs('mighty');
  const ask: typeof client.ask = async (id, fields) => {
    const reply = await client.ask(id, fields);
    expect(reply, ProtoDef[id]).not.toHaveProperty('error');
    return reply;
  };
  const [hero] = heroesOf(player);
  const { job, team: camp, heroId } = tables.HeroBaseCfg.get(tables.HeroCfg.get(hero.cardId)!.heroId)!;

  // It has its skills and its equipment from the start.
  const skin = [...tables.HeroSkinCfg.values()].find(row => row.heroId === heroId)!;
  Object.assign(hero, {
    churingaId: artifactId(1),
    crisId: 1,
    crisAttrId: 11,
    epigraphId: [inscriptionId(1, 4)],
    guiseId: 1,
    guiseTemId: skin.skinId,
  });
  for (const part of WAR_SPIRIT_PARTS) {
    const { id } = piecesOf(player).find(({ tid }) => tid === pieceId({ suit: 1, part, quality: 5, star: 2 }))!;
    await ask(ProtoDef.onWarSpiritUseReq_1362011, { id, heroid: hero.id, isUse: true });
  }
  receive(
    player,
    [...tables.HalidomCfg.values()].flatMap(({ cost }) => cost),
  );
  await ask(ProtoDef.onHalidomLevelUpReq_1359003, { camp });

  receive(
    player,
    [...tables.SociatySkillCostCfg.values()].flatMap(({ cost }) => cost),
  );
  const skill = [...tables.SociatySkillCfg.values()].find(({ skillType }) => skillType === job)!;
  await ask(ProtoDef.SkillUpReq, { id: skill.skillId });

  client.send(client.frame(ProtoDef.onFitHelpHeroReq_1321001, { heroId: [hero.id] }));
  await client.next(ProtoDef.onGetHelpHeroReq_1321000);
  const bond = [...tables.HeroFetterTypeCfg.values()].find(({ fetterHero }) => fetterHero.includes(heroId))!;
  for (const kind of bond.fetterHero) {
    const member = heroesOf(player).find(({ cardId }) => tables.HeroCfg.get(cardId)!.heroId === kind)!;
    await ask(ProtoDef.onFettersDataReq_1321022, { heroId: member.id, fid: player.rid, type: bond.type });
  }

  await game.enterAs('mighty');
  await game.pass(1000);
  const onClient = HeroData.getHeroById(hero.id)!;
  powerOf(game.me());
  expect([...sourcesOf(onClient, false)].filter(Boolean)).toHaveLength(10);
  expect(getHeroPower(onClient)).toBe(hero.power);
});
