import { expect } from 'vitest';
import { VipData } from '#app/data/VipData';
import { AView } from '#core/base/AView';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { classes, files, Label } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { PopEnum } from '#enums/view';
import type { GItem } from '#formats/records';
import { addHeroes, heroesOf, pushHeroes, removeHeroes } from '../../server/game/features/heroes';
import { levelRewardsOf } from '../../server/game/features/vip';
import type { Player } from '../../server/game/Player';
import { roleOf } from '../../server/game/role';
import { tables } from '../../server/tables';
import { diamonds, give, gold, prop } from '../../server/tables/give';
import { linesOf } from '../lostAnswers/appearance';
import { type Entrance, open, topScreen } from '../lostAnswers/entrances';
import * as game from '../quietGame';
import { repeatChance } from '../serverState';

/** Another window that fills the stage. */
class Cover extends AView {}
const COVER = 'cover.scene';

/** Entrances whose screen differs from itself opened anew. */
const OUTDATED: Record<string, readonly string[]> = {
  'no way leads from it to such a change': [
    'DailyBuyView',
    'FetterOtherAid',
    'FetterSelect',
    'FountainItemBuy',
    'SpiritSelectMaterial',
    'SuperTeamSweepView',
  ],
  'it shows what was true at one moment': [
    'HangUpDrop',
    'HCSuccess',
    'HeroDetailView',
    'JJCCrossRankView',
    'OtherJJCHeroInfo',
  ],
  'it stays at the VIP level that is looked at': ['Vip', 'VipView'],
  "it closes, since it was for the hero's former level": ['HeroTuPoView'],
  'it closes, since a poor player can make nothing': ['EquipComposeOneKey'],
  'it closes, since a slot for mines is free': ['MineGiveUpView'],
  'it closes when another screen covers it': ['BattleResult'],
  'it counts as seen by the second opening': ['JJCTeamHall'],
};
/** Differences by chance, and marks that come or go a moment later, or wait for the data of another page. */
const RIGHT = [
  /^FunTipsView .*lab_con/,
  /^NameRoleView .*nameInput/,
  /^JJCCrossMeleeView (?!.*com_tickets)/,
  /^YuanZhengHelp /,
  /^Totem(MainView)? .*box\/img_red/,
  /^HeadBorder .*render\/img_red/,
  /^activity .*m_imgRedPoint/,
];

const ARRIVING_MS = 100;
const SETTLING_MS = 400;

/** Fails if a screen that came back differs from itself opened anew, or is wrongly listed above. */
export function expectUpToDate(name: string, differences: readonly string[]): void {
  const faults = differences.filter(line => !RIGHT.some(pattern => pattern.test(`${name} ${line}`)));
  const reason = Object.keys(OUTDATED).find(each => OUTDATED[each].includes(name));
  if (reason) expect(faults, `${name} is up to date: take it off the list "${reason}"`).not.toEqual([]);
  else expect(faults, 'these lines are out of date (-) when the screen comes back').toEqual([]);
}

/**
 * What a screen shows that was opened by a poor player, who has become rich under another window. Undefined if a poor
 * player can't open it.
 */
export async function showReturned(entrance: Entrance): Promise<string[] | undefined> {
  const makeRich = await makePoor();
  repeatChance();
  const view = await open(entrance);
  if (view) cover();
  await makeRich();
  if (!view) return undefined;
  ViewMgr.history();
  await game.pass(SETTLING_MS);
  return topScreen() === view ? appearanceOf(view) : [`closed/:${topScreen()?.constructor.name}`];
}

/** With the colours of texts: a price that can't be paid is red. */
export const appearanceOf = (view: AView): string[] => [
  ...linesOf(view),
  ...game
    .shownNodes(view)
    .flatMap(node => (node instanceof Label && node.text ? [`${node.parent?.name}/${node.name}:${node.color}`] : [])),
];

function cover(): void {
  classes.add('Cover', Cover);
  files.addScenes({ [COVER]: { type: 'Cover' } });
  ViewMgr.popView(new ViewInfo(COVER, undefined, PopEnum.Full));
}

/**
 * Takes all money, the props that stack and the VIP level, and gives a hero and gear that the player has only now; the
 * heroes have other levels. The result undoes it.
 */
async function makePoor(): Promise<() => Promise<void>> {
  const player = game.me();
  const goods = [gold(0), diamonds(0), ...stacks.map(({ id }) => prop(id, 0))];
  const taken = goods.map(item => ({ ...item, num: game.owned(item) })).filter(({ num }) => num > 0);
  const extraHero = { ...heroesOf(player)[0], ...BARE, id: player.game.state.nextId(), level: 1 };
  const trained = heroesOf(player).filter(({ level }) => level > 1);
  const raise = (by: number) => {
    for (const hero of trained) hero.level += by;
    pushHeroes(player, heroesOf(player));
  };
  const { vipLevel } = roleOf(player);
  change('take', taken);
  change('add', extraGear);
  setVip(player, 2);
  raise(-1);
  addHeroes(player, [extraHero]);
  await game.pass(ARRIVING_MS);
  return async () => {
    removeHeroes(player, [extraHero]);
    raise(1);
    change('take', extraGear);
    change('add', taken);
    setVip(player, vipLevel);
    await game.pass(ARRIVING_MS);
    // Its window would lie over the screen.
    VipData.levelUpData = null;
  };
}

function setVip(player: Player, vipLevel: number): void {
  roleOf(player).vipLevel = vipLevel;
  const vipExp = game.owned(give(RoleAttrEnum.Vip, 0));
  player.push(ProtoDef.VipDataUpdate, { vipLevel, vipExp, msgRewardState: levelRewardsOf(player) });
}

const BARE = { equipId: [], epigraphId: [], equipSpirits: [], warSpirits: [], guiseId: 0, guiseTemId: 0 };
const stacks = [...tables.PropCfg.values()].filter(({ numLimit }) => numLimit !== 1);
/** Of kinds that the player has none of. */
const extraGear = [
  ...[...tables.EquipCfg.values()]
    .filter(({ getPath }) => !getPath)
    .map(row => give(RoleAttrEnum.Equip, 1, row.equipId)),
  ...[...tables.MingCfg.values()].filter(({ lv }) => lv === 2).map(row => give(RoleAttrEnum.Ming, 1, row.mingId)),
];

function change(way: 'add' | 'take', goods: readonly GItem[]): void {
  for (const kind of new Set(goods.map(({ attr }) => attr)))
    game.server.game.stores.get(kind)![way](
      game.me(),
      goods.filter(({ attr }) => attr === kind),
    );
}
