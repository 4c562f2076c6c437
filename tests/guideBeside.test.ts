import { beforeEach, expect, test, vi } from 'vitest';
import { GuideData } from '#app/data/GuideData';
import { GuideControll } from '#app/view/guide/GuideControll';
import { R } from '#core/R';
import { List, Node, stage } from '#engine';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import * as game from './quietGame';

// What happens beside the finger.

game.useGame();
// The sample player is past the level of the first lessons.
beforeEach(() => void vi.spyOn(GuideData, 'isCanGuide').mockReturnValue(true));

/** The heroes' list, into which the guides of this file point. */
const heroes = (): List => game.shownNodes().find(node => node instanceof List && node.name === 'm_pList') as List;

/** Follows a guide up to the step that points at a hero. */
async function pointAtHero(guide: 'HeroHandle' | 'Vip_HeroWearRelic' | 'Vip_HeroLvUp'): Promise<void> {
  GuideControll.toGuide(GuideId[guide]);
  const isThere = () => GuideControll.isGuideStep(GuideId[guide], GuideStepBeginId[guide] + 10);
  for (let turn = 0; turn < 20 && !isThere(); turn++) {
    await game.obeyGuide();
    await game.pass(500);
  }
  expect(isThere()).toBe(true);
  await game.until(() => game.isAsking());
  await game.pass(2000);
}

// For the second one, the page scrolls to a hero whenever the guide looks for its target.
test.each(['Vip_HeroWearRelic', 'Vip_HeroLvUp'] as const)('%s ends when its target is scrolled away', async guide => {
  await pointAtHero(guide);
  const { value } = heroes().scrollBar;
  await game.drag(heroes(), 0, -400);
  await game.pass(500);
  const isMoved = heroes().scrollBar.value > value + 200;
  expect([isMoved, GuideControll.isGuiding, game.sees('finger')]).toEqual([true, false, false]);
  // The bubble on a building lets touches through while a guide runs.
  await game.tap('m_pMainCity');
  await game.tap('img_bg', 'FunTipsItem');
  await game.see('FunTipsView');
});

test('a forced guide stays at its target in a list that is dragged, covered, moved and filled anew', async () => {
  await pointAtHero('HeroHandle');
  const { value } = heroes().scrollBar;
  const finger = game.middleOf(await game.see('finger'));
  await game.dragBetween(finger, { x: finger.x, y: finger.y - 300 });
  expect(heroes().scrollBar.value).toBe(value);

  // Somebody's invitation appears over the finger.
  const notice = R.app.topLayer.addChild(new Node().resize(200, 200).moveTo(finger.x - 100, finger.y - 100));
  notice.mouseEnabled = true;
  await game.pass(500);
  expect(notice.active).toBe(false);
  const { width, height } = stage;
  stage.resize(width, height + 200);
  heroes().array = heroes().array.slice(1).reverse();
  await game.pass(1000);
  await game.obeyGuide();
  await game.see('HeroMainView');
  expect(notice.active).toBe(true);
  notice.destroy();
  stage.resize(width, height);
});

test('a new login in the middle of a lesson leaves nothing of it on the screen', async () => {
  await pointAtHero('HeroHandle');
  await game.enterAs();
  expect([GuideControll.isGuiding, game.isAsking()]).toEqual([false, false]);
  await game.tap('英雄');
  await game.drag(heroes(), 0, -300);
  expect(heroes().scrollBar.value).toBeGreaterThan(100);
});

test('a touch that comes before its button has sprung open does not count', async () => {
  game.delay('all', 2000);
  GuideControll.toGuide(GuideId.YuanZheng);
  expect(await game.followGuide(GuideId.YuanZheng)).toContain(game.lastStepOf(GuideId.YuanZheng));
});
