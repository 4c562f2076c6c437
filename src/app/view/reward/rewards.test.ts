import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import { ItemTipsCtrl } from '#app/controllers/ItemTipsCtrl';
import { RewardCtrl } from '#app/controllers/RewardCtrl';
import { RewardShowData } from '#app/data/RewardShowData';
import type { Award } from '#app/data/reward/record';
import { VipData } from '#app/data/VipData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import '#app/manager/panels';
import { RewardModel } from '#app/model/RewardModel';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { PropType } from '#enums/ItemEnums';
import { RewardType as T } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { PanelType } from '#enums/view';
import type { GItem } from '#formats/records';
import { rows } from '../../../../tests/rows';
import '../../../../tests/stage';
import type { AwardTips } from '../tips/AwardTips';

vi.spyOn(console, 'error').mockImplementation(() => {});
ItemTipsCtrl.register();
RewardCtrl.register();
const COIN = 10006;
const GEM = 3;
const EGG = 4;
rows(
  'PropCfg',
  { id: COIN, score: 1, quality: 3 },
  { id: GEM, score: 7, quality: 4 },
  { id: EGG, type: PropType.AutoOpenGift },
);
rows('RoleAttributeCfg', { id: Kind.Gold, getPath: COIN });

beforeEach(() => {
  ViewMgr.close(true);
  PopUpMgr.clear();
  RewardShowData.clear();
});

const award = (attr: Kind, id: number, num: number, more: Partial<Award> = {}): Award => ({
  item: { attr, id, num },
  ...more,
});
const gem = award(Kind.Prop, GEM, 2);
const coins = award(Kind.Gold, 0, 500);
const spirit = award(Kind.WarSpirit, 1131, 3, { content: '77' });

function give(type: T, ...awards: Award[]): void {
  RewardModel.onAwardShowResp({ type, awards });
  clock.tick(600);
}
/** The window on top, and the amounts that it shows. */
function seen(): string {
  const view = ViewMgr.view as AwardTips | null;
  const items = (view?.list.array ?? []) as GItem[];
  return [view?.$viewName, ...items.map(({ num }) => num)].join(' ');
}

test.each<[string, T, Award[], shows: string]>([
  [
    'money before props, and no egg that has opened by itself',
    T.GET_ITEM,
    [gem, award(Kind.Prop, EGG, 1), coins],
    'AwardTips 500 2',
  ],
  ['each war spirit by itself', T.GET_ITEM, [spirit], 'AwardTips 1 1 1'],
  ['what was used in a window of its own', T.ItemUsedReward, [gem], 'ComposeReward 2'],
  ['nothing of what its cause shows', T.GET_ITEM, [{ ...coins, content: String(T.VIP_INTEGRAL) }], ''],
  ['nothing before a fight has ended', T.DAILY_GOLD, [gem], ''],
  ['nothing where nothing is left', T.GET_ITEM, [award(Kind.Prop, EGG, 1)], ''],
  ['resolved heroes with the others', T.AutoDecmpose, [gem], 'AwardTips 2'],
])('a reward shows %s', (_, type, awards, shows) => {
  give(type, ...awards);
  expect(seen()).toBe(shows);
  expect(RewardShowData.fightRewData?.awards).toEqual(type === T.DAILY_GOLD ? awards : undefined);
});

test('queued rewards are shown one after another, also two for the same item', () => {
  give(T.ItemUsedReward, gem);
  give(T.ItemUsedReward, coins);
  const shown = [seen()];
  for (let i = 0; i < 2; i++) {
    ViewMgr.history();
    clock.tick(600);
    shown.push(seen());
  }
  expect(shown).toEqual(['ComposeReward 2', 'ComposeReward 500', '']);
});

test('a queued reward that opens nothing lets no other window interrupt the guide', () => {
  VipData.levelUpData = { oldLevel: 1, newLevel: 2 };
  PopUpMgr.setLock();
  PopUpMgr.addPopPanel(PanelType.VipLevelUp);
  give(T.DUNGEON_POKER, gem);
  expect(VipData.levelUpData).not.toBeNull();
});

test('the returns of automatically resolved heroes are shown together after the summon, and a logout clears them', () => {
  RewardShowData.heroResolveData = { type: T.AutoDecmpose, awards: [structuredClone(gem)] };
  give(T.AutoDecmpose, gem, coins);
  expect(seen()).toBe('AwardTips 4 500');
  give(T.DAILY_GOLD, gem);
  RewardShowData.clear();
  expect([RewardShowData.fightRewData, RewardShowData.allRewData]).toEqual([null, []]);
});
