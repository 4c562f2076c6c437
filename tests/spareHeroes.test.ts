import { expect, test } from 'vitest';
import { HeroResolveData } from '#app/data/HeroResolveData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { needsOf } from '#app/data/hero/materials';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { FetterModel } from '#app/model/FetterModel';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { MineModel } from '#app/model/MineModel';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { HeroMaterialComp } from '#app/view/heroCompose/HeroMaterialComp';
import type { AView } from '#core/base/AView';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { CrossFormation, EditorMode, JJCCrossState } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { HOUR } from '#enums/time';
import { WEEK } from '../server/game/arena/cross/season';
import { saveFormation } from '../server/game/features/formation';
import { guideOf } from '../server/game/features/guide';
import { heroesOf, removeHeroes } from '../server/game/features/heroes';
import { receive } from '../server/game/goods';
import { meetsNeed } from '../server/game/heroMaterials';
import { fieldOf } from '../server/game/mines/field';
import { squadFrom } from '../server/game/mines/guards';
import { rowsOf, SINGLE } from '../server/game/mines/modes';
import { tables } from '../server/tables';
import { hero } from '../server/tables/give';
import { buttonAt, buttonsOf } from './buttons';
import { type Entrance, entrances, open, topScreen } from './lostAnswers/entrances';
import * as game from './quietGame';
import { hasChanged, restore, save } from './serverState';

game.useGame({ isNew: true });

const { THRESHOLD_ATK, TOWER_ATK, DAILY_GOLD_COPY_ATK } = FormationType;
const AFTER_TAP_MS = 300;
const CLOSE = 'img_close';
/** On the compose screen it holds the hero who is raised. */
const MAIN_SLOT = 'com_slot1';

const byStar = (a: { star: number; cardId: number }, b: { star: number; cardId: number }): number =>
  a.star - b.star || a.cardId - b.cardId;

/** All that the first card of the compose screen is made of. */
function firstRecipe(): number[] {
  const [recipe] = [...tables.HeroComCfg.values()].filter(({ isShow, team }) => isShow && team === 1).sort(byStar);
  const cards = [...tables.HeroCfg.values()].filter(({ isShow }) => isShow);
  return needsOf(recipe).flatMap(need => {
    const card = cards.find(({ cardId }) => meetsNeed(cardId, need, recipe.cardId))!;
    return Array<number>(need.num).fill(card.cardId);
  });
}

/** The copies that the first swap costs. */
function firstSwap(): number[] {
  const [target] = [...tables.HeroSExCfg.keys()].map(cardId => tables.HeroCfg.get(cardId)!).sort(byStar);
  const { cardCon, cardNum } = tables.HeroSExCfg.get(target.cardId)!;
  return Array<number>(cardNum).fill(cardCon);
}

/** Whether a tap chooses one of the player's heroes. */
function isHero(node: Node | null): boolean {
  if (!node) return false;
  const { heroData } = ((node instanceof ItemBox && node.itemData) || {}) as { heroData?: { id?: number } };
  return Boolean(heroData?.id) || isHero(node.parent);
}

/** Where no hero is shown, none is chosen. */
const hasHeroes = (view: AView): boolean =>
  game.shownNodes(view).some(node => node instanceof HeroMaterialComp || isHero(node));

const entrance = (name: string, enter: () => void): Entrance => ({ name, address: '', isJump: true, enter });

/** Tabs to which no function leads: the next star on the heroes' pages, and the swap. */
const tabs = (): Entrance[] => [
  ...getHeroByTeam(0).map(({ id, cardId }) =>
    entrance(`page of hero ${cardId}`, () => {
      const arrHeroInfo = getHeroByTeam(0).filter(one => one.id === id);
      R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, funcType: EFuncType.HeroHeCheng, arrHeroInfo });
    }),
  ),
  entrance('swap', () => R.notifyView(EEvent.HeroResolveView, { funType: EFuncType.HeroChange })),
];

/** The player owns only heroes who fight, spread over the line-ups. Every button but the heroes' own cells is tapped. */
test.each([
  [8, firstRecipe(), [THRESHOLD_ATK]],
  [16, firstRecipe(), [THRESHOLD_ATK, TOWER_ATK]],
  [28, firstRecipe(), [THRESHOLD_ATK, TOWER_ATK, DAILY_GOLD_COPY_ATK]],
  [40, firstSwap(), [THRESHOLD_ATK, TOWER_ATK]],
])('at level %i, nobody who fights is spent unless the player chooses them', async (level, cards, lineUps) => {
  const player = game.me();
  guideOf(player).largeGuide = [...tables.GuideCfg.values()].map(({ id }) => id);
  removeHeroes(player, heroesOf(player));
  receive(
    player,
    cards.map(card => hero(card)),
  );
  const ids = heroesOf(player).map(({ id }) => id);
  for (const [nth, type] of lineUps.entries())
    saveFormation(player, type, { heroIds: ids.filter((_, i) => i % lineUps.length === nth), totemId: 0 });
  await game.setLevel(level);
  const begun = save();

  const faults = new Set<string>();
  const tried: string[] = [];
  for (const way of [...entrances().filter(({ isJump }) => isJump), ...tabs()]) {
    // A button may have locked a hero.
    if (hasChanged(begun)) await restore(begun);
    const view = await open(way);
    if (!ViewMgr.view || !view || !hasHeroes(view)) continue;
    tried.push(way.name);
    const paths = [...buttonsOf(view, true)]
      .filter(([path, node]) => !path.endsWith(CLOSE) && !isHero(node))
      .map(([path]) => path);
    // Twice: what one button chooses, another one spends.
    for (const path of ['', ...paths, ...paths]) {
      if (topScreen() !== view) {
        ViewMgr.history();
        await game.pass(AFTER_TAP_MS);
      }
      const button = buttonAt(view, path, true);
      if (button) game.tapAt(game.middleOf(button));
      await game.pass(AFTER_TAP_MS);
      for (const slot of game.findAll('HeroMaterialComp') as HeroMaterialComp[])
        if (slot.name !== MAIN_SLOT && !slot.lbl_num.text.startsWith('0/')) faults.add(`${way.name}: ${slot.name}`);
      if (heroesOf(player).length === ids.length) continue;
      faults.add(`${way.name}: ${path}`);
      break;
    }
  }
  expect([...faults]).toEqual([]);
  expect(tried).toContain(EFuncType[EFuncType.FZ_FenJie]);
});

test('a login tells who stands only in a mode that keeps its teams by itself, in a mine or in a bond', async () => {
  const player = game.me();
  const server = game.server.game;
  // The expedition opens two hours later.
  const reachSignUp = () => game.setTime(WEEK.next(JJCCrossState.APPLY_B, server.now).begins + 3 * HOUR);
  guideOf(player).largeGuide = [...tables.GuideCfg.values()].map(({ id }) => id);
  const [bond] = tables.HeroFetterTypeCfg.values();
  const { cardId } = [...tables.HeroCfg.values()].find(({ heroId }) => bond.fetterHero.includes(heroId))!;
  receive(player, [hero(firstSwap()[0], 13), hero(cardId)]);
  await game.setLevel(50);
  await reachSignUp();
  const ids = heroesOf(player).map(({ id }) => id);
  const friend = ids.pop()!;
  const [timed, first, second, third, guard, explorer, ...others] = ids;
  const [miners, idle] = [others.slice(0, 6), others.slice(6)];
  const team = (id: number) => [id, 0, 0, 0, 0, 0];
  JJCTimeModel.TimeArenaSaveFormationReq_363014(EditorMode.Defence, 0, [...team(timed), ...team(0)]);
  const teams = [first, second, third].flatMap(team);
  JJCCrossModel.ArenaCrossDeployFormation3v3Req_261008(teams, [0, 0, 0], CrossFormation.Defence);
  MineModel.ReqTeamSaveFightInfo(miners, 0);
  MineModel.ReqMineData();
  YuanZhengModel.ExploreChooseDegreeReq(1);
  FetterModel.FitHelpHeroReq_1321001([friend]);
  await game.pass(500);
  FetterModel.FettersDataReq_1321022(friend, bond.type, player.rid);
  YuanZhengModel.ExploreFightReq(team(explorer), 0);
  fieldOf(server, SINGLE).push({
    ...squadFrom(player, { heroIds: [guard], totemId: 0 }),
    temId: rowsOf(SINGLE)[0].id,
    sideId: player.rid,
    collectedAt: server.now,
    protectedUntil: 0,
    coolDownUntil: 0,
  });
  await game.pass(500);

  const expectIdleChosen = async () => {
    await game.enterAs();
    await game.openFunction(EFuncType.FZ_FenJie);
    await game.tap('一键选择');
    expect(HeroResolveData.getSelectHeroIds().sort()).toEqual(idle.sort());
  };
  await expectIdleChosen();
  // An attack takes other heroes than the defence.
  await game.setTime(WEEK.next(JJCCrossState.PREMATCH_B, server.now).begins);
  JJCCrossModel.ArenaCrossPreMatchGetInfoReq_261005();
  await game.until(() => JJCCrossData.meleeData);
  const [{ rid }] = JJCCrossData.meleeData!.oppoents;
  JJCCrossModel.ArenaCrossPreMatchFightReq_261004(rid, [timed, guard, explorer].flatMap(team), [0, 0, 0]);
  await game.pass(500);
  // Nobody has signed up for the new season yet.
  await reachSignUp();
  await expectIdleChosen();
});
