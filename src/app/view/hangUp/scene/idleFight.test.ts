import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Battle3DMgr } from '#app/battle/scene/Battle3DMgr';
import { BattleComUnit } from '#app/battle/units/BattleComUnit';
import { BattleSetData } from '#app/data/BattleSetData';
import { FunTipsData } from '#app/data/FunTipsData';
import { HangUpData } from '#app/data/HangUpData';
import { HeroData } from '#app/data/HeroData';
import { createHeroInfoInstance } from '#app/data/hero/HeroInfo';
import { RoleData } from '#app/data/RoleData';
import { AUtils } from '#app/utils/AUtils';
import { C } from '#core/config/C';
import { SoundUtils } from '#core/utils/SoundUtils';
import { clock, Node } from '#engine';
import { until } from '#engine/three/fixture';
import { FormationType } from '#enums/formation';
import { serveBattles } from '../../../../../tests/battlefield';
import { stage } from '../../../../../tests/stage';
import { stageMonsters } from './fighters';
import { HangUpScene } from './HangUpScene';

const CARDS = [1_160_105, 2_460_105, 3_360_105, 1_160_105];
const attack = vi.spyOn(BattleComUnit.prototype, 'doAttack');
const fall = vi.spyOn(BattleComUnit.prototype, 'doHitAndDie');
const come = vi.spyOn(BattleComUnit.prototype, 'initHero');
vi.spyOn(SoundUtils, 'play').mockImplementation(() => {});
vi.spyOn(console, 'error').mockImplementation(() => {});
/** Of those who may speak the first does: the monster. */
vi.spyOn(AUtils, 'random').mockImplementation(lowest => lowest);

let layer: Node;
let speakNode: Node;
beforeEach(() => {
  serveBattles();
  RoleData.level = 60;
  HeroData.clear();
  HeroData.addHero(CARDS.map((cardId, i) => ({ ...createHeroInfoInstance(), id: i + 1, cardId })));
  BattleSetData.setBattleSetData(FormationType.THRESHOLD_ATK, [0, 4, 2]);
  layer = stage.addChild(new Node());
  layer.resize(750, 600);
  speakNode = layer.addChild(new Node());
  const onScene = (fight: HangUpScene | null) => fight!.setTweenNodePos(layer, layer, speakNode);
  Battle3DMgr.getIns().loadScene3d(null, onScene, HangUpScene, layer, 'battle/guaji');
});
afterEach(() => {
  Battle3DMgr.getIns().removeScene3d(layer);
  layer.destroy();
  vi.clearAllMocks();
});

test('the idle monster dies after twelve hits, and the next one appears', async () => {
  vi.spyOn(FunTipsData, 'getNextSpeak').mockReturnValue(null);
  const [first, second] = stageMonsters(HangUpData.maxMainLine.mons);
  await until(() => fall.mock.calls.length > 0);
  expect(attack).toHaveBeenCalledTimes(12);
  const cards = () => come.mock.calls.map(([card]) => card);
  // The formation leaves room for one who is not in it, and does not look like those who are.
  expect(cards()).toEqual([CARDS[3], CARDS[1], CARDS[2], first.cardId]);
  await until(() => cards().length > 4);
  expect(cards()[4]).toBe(second.cardId);
});

test('the idle fight pauses while the monster speaks', async () => {
  const line = { ...Object.values(C.FuncpromptsCfg)[0]!, time: 5000 };
  vi.spyOn(FunTipsData, 'getNextSpeak').mockReturnValue(line);
  vi.spyOn(FunTipsData, 'getCurSpeak').mockReturnValue(line);
  await until(() => Boolean(speakNode.childAt(0)?.visible));
  for (let i = 0; i < 48; i++) clock.tick(100);
  expect(attack).not.toHaveBeenCalled();
  await until(() => attack.mock.calls.length > 0);
  expect(speakNode.childAt(0)!.visible).toBe(false);
});
