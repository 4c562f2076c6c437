import { FetterData } from '#app/data/FetterData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { getHeroByCardId, getHeroByTeam } from '#app/data/hero/lists';
import { materialRule } from '#app/data/hero/worn';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { FetterModel } from '#app/model/FetterModel';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import type { BattleSetView } from '#app/view/battleSet/BattleSetView';
import type { YuanZhengMainView } from '#app/view/yuanZheng/YuanZhengMainView';
import { C } from '#core/config/C';
import { R } from '#core/R';
import type { Node } from '#engine';
import { DailyType } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { GuildPosition } from '#enums/guild';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { MsgPubTask } from '#formats/messages/bounty';
import { command } from '../../server/game/commands';
import { runOf } from '../../server/game/expedition/run';
import { heroesOf } from '../../server/game/features/heroes';
import { vipActivityOf } from '../../server/game/features/vipActivity';
import { fieldOf } from '../../server/game/mines/field';
import { saveOffer } from '../../server/game/mines/guards';
import { SINGLE } from '../../server/game/mines/modes';
import { roleOf } from '../../server/game/role';
import { admit, found } from '../../server/game/teamArena/teams';
import { inscriptionId } from '../../server/tables/gearIds';
import { hero } from '../../server/tables/give';
import { showActivity } from '../activityKinds/kindCase';
import { bestHeroes, finishBattle, openEntry, placeHeroes, resetMines, tapMine } from '../mineWar';
import * as game from '../quietGame';

/** A tap on a target, a text for a field, or something else to do. */
type Step = string | readonly [field: string, text: string] | (() => unknown);

export interface Choice {
  /** The class of the screen, unless `enter` is given. Words after it tell rows of one screen apart. */
  screen: string;
  /** What the player needs for it, besides what `prepare.ts` gives to all. Runs once. */
  prepare?: () => unknown;
  /** Opens the screen with real data. */
  enter?: () => unknown;
  /** What the player chooses, puts in or types before the screen sends its request. */
  steps: readonly Step[];
  /** The only button to try: what the row is for. Without it, each one is tried. */
  button?: string;
  /** How long its effect goes on before the request, if it is no skeleton's. */
  effectMs?: number;
}

const LEADER = 1160110;
/** Two of them are the price of the sanctuary's first exchange. */
const SANCTUARY_HERO = 1160105;
const HOUR = 3600;
/** Computer players without an arena team. */
const COMRADES = [1003, 1008];
const LOTTERY = 6209001;

const openHero = (funcType: EFuncType, hero = leader()) =>
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, funcType, arrHeroInfo: [hero] });

/** The strongest hero, who has skins. */
const dressed = () => getHeroByTeam(0, true).find(({ cardId }) => HeroSkinData.checkHaveSkin(cardId))!;

/** In the picker of a star-up or a compose. */
const pick = (slot: string, count: number): Step[] => [slot, ...nth('HCSelectMaterialItem', count), 'btn_ok'];

/** Taps the first cells of a kind, one after the other. */
const nth = (cell: string, count: number): Step[] =>
  Array.from({ length: count }, (_, i) => async () => game.tap(game.findAll(cell)[i]));

/** Fills each place for heroes. */
async function fillRequirements(): Promise<void> {
  const places = game.findAll('box_hero', 'SanctuaryExchange');
  for (const place of places) {
    await game.tap(place);
    await game.see('SanctuarySelectHero');
    for (const cell of game.findAll('HCSelectMaterialItem').slice(0, 2)) await game.tap(cell);
    await game.tap('btn_ok');
  }
}

const leader = () => [LEADER + 1, LEADER].flatMap(cardId => getHeroByCardId(cardId))[0];

/** Changes the player's heroes on the server. */
const forHeroes = (change: (hero: ReturnType<typeof heroesOf>[number]) => unknown): void =>
  heroesOf(game.me()).forEach(change);

/** A hero of which the player has several. */
const SPARE = 1260210;

/** Taps the cell of a hero's card. */
const ofCard = (cell: string, cardId: number) => async () => {
  await game.see(cell);
  const cells = game.findAll(cell) as unknown as { itemData: { cardId?: number; heroData?: { cardId: number } } }[];
  await game.tap(cells.find(({ itemData }) => (itemData.heroData ?? itemData).cardId === cardId) as never);
};

/** The best hero who can join the first bond. */
const bonded = () => getHeroByTeam(0, true).find(({ heroId }) => FetterData.getFetterTypeList(heroId).includes(1))!;

const becomePresident = () => command(game.me(), `@guildPost ${GuildPosition.President}`);

async function onExpedition(open: () => unknown): Promise<void> {
  await game.openFunction(EFuncType.YuanZheng);
  await open();
}

async function openMap(): Promise<void> {
  await openEntry();
  await game.tap('card_single');
  await game.see('MineMainView');
}

/** As many mines as a player without VIP levels can hold. */
async function takeMines(): Promise<void> {
  roleOf(game.me()).vipLevel = RoleData.vipLv = 0;
  resetMines();
  await openMap();
  for (const slot of [7, 5]) {
    await tapMine(slot);
    await game.tap('占领');
    await placeHeroes(2);
    await game.tap('挑战', 'BattleSetView');
    await finishBattle();
  }
}

/** All heroes have fought on the expedition, and are left with so much of their life. */
async function wound(hp: number): Promise<void> {
  YuanZhengModel.ExploreChooseDegreeReq(1);
  await game.pass(500);
  const run = runOf(game.me());
  forHeroes(({ id }) => {
    run.conditions[id] = { hp, energy: 0, maxHp: 100 };
  });
}

const onMap = (pick: (map: YuanZhengMainView) => Node) => async () =>
  game.tap(pick(await game.see<YuanZhengMainView>('YuanZhengMainView')));

const cast = (hero: ReturnType<typeof heroesOf>[number]) => Object.assign(hero, { equipSpirits: [{ id: 1, num: 3 }] });

/** On the blood temple's fourth level. */
async function saveParty(): Promise<void> {
  await game.openFunction(EFuncType.Dungeon);
  await follow([...nth('DungeonHeroItem', 4), '保存']);
  await game.pass(500);
  command(game.me(), '@temple 4');
}

/** The bounty board with started tasks, which end in so many seconds. */
const bounties = (button: string, secondsLeft: number): Choice => ({
  screen: `XuanShangView, ${button}`,
  prepare: async () => {
    await game.openFunction(EFuncType.XuanShang);
    const { tasks } = game.me().record.kept.bounties as { tasks: MsgPubTask[] };
    tasks.length = 2;
    for (const task of tasks) {
      const [hero] = heroesOf(game.me());
      task.msgPartakeHero = [{ heroId: hero.id, cardId: hero.cardId, lv: 1 }];
      Object.assign(task, { locking: true, endTime: game.me().game.now + secondsLeft });
    }
  },
  enter: () => game.openFunction(EFuncType.XuanShang),
  steps: [],
  button,
});

export const CHOICES: readonly Choice[] = [
  // --- Heroes
  {
    screen: 'HeroMainView, star-up',
    enter: () => openHero(EFuncType.HeroUpStar),
    steps: pick('com_heroMaterial_2', 1),
  },
  {
    screen: 'HeroMainView, skins',
    enter: () => openHero(EFuncType.HeroSkin, dressed()),
    steps: [],
  },
  {
    screen: 'HeroUpStarSkillSelectView',
    prepare: () =>
      forHeroes(hero =>
        Object.assign(hero, { cardId: hero.cardId === LEADER ? LEADER + 1 : hero.cardId, skillIds: [0] }),
      ),
    enter: () => R.notifyView(EEvent.HeroUpStarSkillSelectView, { heroInfo: leader() }),
    steps: [],
  },
  {
    screen: 'HeroComposeView',
    enter: () => R.notifyView(EEvent.HeroComView, { cardId: 1460106 }),
    steps: [...pick('com_slot3', 2), ...pick('com_slot4', 2)],
  },
  { screen: 'HeroResolveView', steps: ['btn_oneKey'] },
  {
    screen: 'HeroResolveView, a hero for a copy',
    enter: () => R.notifyView(EEvent.HeroResolveView, { funType: EFuncType.HeroBack }),
    steps: [ofCard('HeroFallBackListItem', SPARE)],
  },
  {
    screen: 'HeroResolveView, a swap',
    enter: () => R.notifyView(EEvent.HeroResolveView, { funType: EFuncType.HeroChange }),
    steps: [ofCard('HeroChangeListItem', 1460110), 'tab_own', ofCard('HeroChangeListItem', SPARE)],
  },
  { screen: 'XuKongChange', steps: ['XuKongChangeItem'] },
  {
    screen: 'XuKongChange, with a card to save',
    steps: ['XuKongChangeItem', async () => game.sees('btn_change') && game.tap('btn_change')],
  },
  { screen: 'FetterSelect', steps: ['render'] },
  {
    screen: 'FetterOtherAid',
    prepare: async () => {
      FetterModel.FitHelpHeroReq_1321001([bonded().id]);
      await game.pass(200);
    },
    enter: () => R.notifyView(EEvent.FetterOtherAid, { heroId: bonded().heroId, type: 1 }),
    steps: ['render'],
  },
  { screen: 'HeroDiscussView', steps: [['m_pInput', '好看']] },
  // --- Gear
  { screen: 'EquipCompose', steps: ['btn_reduce'] },
  {
    screen: 'EquipTips, worn',
    enter: () =>
      R.notifyView(EEvent.EquipInfo, {
        itemData: { equipId: leader().equipId.find(Boolean)!, heroInfo: leader(), part: 1 },
        clkSource: EClkSource.Hero,
      }),
    steps: [],
  },
  {
    screen: 'EquipTips, from the choice for a hero',
    enter: () => R.notifyView(EEvent.HeroEquipSelect, { heroInfo: leader(), equipId: 0, part: 1 }),
    steps: ['render'],
  },
  { screen: 'ShenqiUpgradeView', steps: ['btn_fill'] },
  { screen: 'CrystalUpgradeView', steps: ['check_lock'] },
  {
    screen: 'SpiritMain',
    steps: ['box_part2', () => follow(pick('com_material', materialRule(2)!.num))],
  },
  // --- Inscriptions
  { screen: 'MingCompose', steps: ['btn_addAll'] },
  { screen: 'MingBatchResolve', steps: ['check_blue'] },
  {
    screen: 'MingUpgrade, worn',
    prepare: () => forHeroes(hero => Object.assign(hero, { epigraphId: [inscriptionId(1, 2)] })),
    enter: () => R.notifyView(EEvent.Equip_MingUpgrade, { heroInfo: leader(), temId: leader().epigraphId[0] }),
    steps: [],
  },
  {
    screen: 'MingInfo, worn',
    prepare: () => forHeroes(hero => Object.assign(hero, { epigraphId: [inscriptionId(1, 2)] })),
    enter: () =>
      R.notifyView(EEvent.Equip_MingInfo, { heroInfo: leader(), temId: inscriptionId(1, 2), from: MingFrom.Worn }),
    steps: [],
  },
  {
    screen: 'MingInfo, from the choice for a hero',
    enter: () => R.notifyView(EEvent.Equip_MingSelect, { heroInfo: leader(), mingType: 1 }),
    steps: ['render'],
  },
  // --- War spirits
  { screen: 'WarSpiritCompose', steps: ['btn_addAll'] },
  { screen: 'WarSpiritXiLian', steps: ['lock_1'] },
  {
    screen: 'WarSpiritTips, from the choice for a hero',
    enter: () => R.notifyView(EEvent.HeroWarSpiritUseSelect, { heroInfo: leader(), part: 1, type: 0, quality: 5 }),
    steps: ['WarSpiritItem'],
  },
  // --- Goods
  { screen: 'ItemBuyTips', steps: ['btn_plus'] },
  { screen: 'ShopBuyTips', steps: ['btn_plus'] },
  {
    screen: 'SelectGiftView',
    enter: () => {
      const { propId: id, propCode } = ItemData.getProp(false).find(
        prop => C.PropCfg[prop.propId]?.type === PropType.SelectGift,
      )!;
      R.notifyView(EEvent.SelectGiftView, { attr: RoleAttrEnum.Prop, id, propCode, num: 2 });
    },
    steps: [0, 1].map(i => () => game.tap('lbl_name', game.findAll('SelectGiftItem')[i])),
  },
  {
    screen: 'VipActMainView',
    prepare: () => Object.assign(vipActivityOf(game.me()), { actOnLineTime: 1e6 }),
    steps: [],
  },
  // --- The expedition
  {
    screen: 'YuanZhengRebirth',
    prepare: () => wound(0),
    enter: () => onExpedition(() => game.tap('复活')),
    steps: ['YuanZhengPropListItemView'],
  },
  {
    screen: 'YuanZhengUsePropView',
    prepare: () => wound(50),
    enter: () => onExpedition(() => R.notifyView(EEvent.EYuanZhengUseProp, { type: 0 })),
    steps: ['YuanZhengPropListItemView'],
  },
  // --- Mines
  {
    screen: 'MineGiveUpView',
    prepare: takeMines,
    enter: async () => {
      await openMap();
      R.notifyView(EEvent.Mine_GiveUpViewOpen);
    },
    steps: ['黑铁矿'],
  },
  // --- Activities
  { screen: 'ActSelect6223', steps: ['render'] },
  { screen: 'ActSelect6254', steps: ['render', 'btn_sure', 'render', 'btn_sure', 'render'] },
  {
    screen: 'SanctuaryExchange',
    prepare: () => game.giveGoods(hero(SANCTUARY_HERO), hero(SANCTUARY_HERO)),
    steps: [fillRequirements],
  },
  // --- What needs time, or other people
  { screen: 'FastExpView', steps: [], button: 'btn_buy', effectMs: 3500 },
  {
    screen: 'MatrixView, normal',
    enter: () => game.openFunction(EFuncType.FZ_ZhaoHuan),
    steps: [() => game.pass(1000), () => game.drag(game.findAll('MatrixPlatform')[2], 330, 0), () => game.pass(600)],
    button: 'btn_once',
    effectMs: 3500,
  },
  { screen: 'XuKongSummon', steps: [], button: 'btn_once', effectMs: 3500 },
  {
    screen: 'MineMainView, a full cart',
    prepare: async () => {
      await takeMines();
      for (const holding of fieldOf(game.server.game, SINGLE)) holding.collectedAt -= 5 * HOUR;
    },
    enter: openMap,
    steps: [],
    button: 'm_MineCar_7',
  },
  { screen: 'SignMainView', enter: () => game.openFunction(EFuncType.Sign), steps: [], button: 'img_today' },
  {
    screen: 'QiriMainView, shop',
    steps: ['特惠'],
    button: 'btn_buy',
  },
  {
    screen: 'JJCTeamMyTeam, sign-up',
    prepare: () => {
      const team = found(game.me(), '试剑小队', 0);
      for (const rid of COMRADES) admit(game.server.game.find(rid)!, team);
    },
    enter: async () => {
      R.notifyView(EEvent.jjc_main);
      await game.pass(1200);
      await game.tap('box_team');
      await game.pass(800);
      await game.tap('btn_fight', 'JJCTeamMain');
    },
    steps: [],
    button: 'btn_ready',
  },
  { screen: 'LotteryView', enter: () => showActivity(LOTTERY), steps: [], button: 'btn_callOne', effectMs: 3500 },
  { screen: 'HeroResolveView, all', steps: ['btn_oneKey'], button: 'btn_resolve', effectMs: 3500 },
  {
    screen: 'DailyBuyView',
    enter: async () => {
      await game.openFunction(EFuncType.Daily);
      R.notifyView(EEvent.Daily_Buy, { type: DailyType.Gold });
    },
    steps: [],
    button: 'btn_buy',
  },
  ...['btn_speedAll', 'btn_speed'].map(button => bounties(button, 100)),
  ...['btn_submitAll', 'btn_submit'].map(button => bounties(button, -100)),
  { screen: 'GuildSkillBaseView', enter: () => game.openFunction(EFuncType.GuildSkill), steps: [], button: 'btn_up' },
  {
    screen: 'MailInfoView',
    enter: () => game.openFunction(EFuncType.Mail),
    steps: ['MailItem'],
    button: 'btn_claim',
  },
  {
    screen: 'DungeonSelectView',
    enter: () => game.openFunction(EFuncType.Dungeon),
    steps: nth('DungeonHeroItem', 4),
    button: '保存',
  },
  {
    screen: 'DungeonMainView, a fight',
    prepare: saveParty,
    enter: () => game.openFunction(EFuncType.Dungeon),
    steps: [() => game.pass(1000)],
    button: '挑战',
  },
  {
    screen: 'WarSpiritRiskMainView',
    enter: () => R.notifyView(EEvent.WarSpiritRiskEnterView),
    steps: [
      () =>
        game.tap(
          'img_art',
          game.findAll('WarSpiritRiskEnterItem').find(cell => game.sees('第二章', cell)),
        ),
      () => game.pass(1000),
      '2-1',
    ],
    button: 'btn_fight',
  },
  {
    screen: 'GuildCreateView',
    prepare: () => command(game.me(), '@guildKick'),
    enter: () => R.notifyView(EEvent.GuildCreatePanelOpen),
    steps: ['创建', ['input_name', '山海']],
    button: 'btn_create',
  },
  ...['btn_wear', 'img_see'].map(
    (button): Choice => ({
      screen: `HeroMainView, worn skin, ${button}`,
      prepare: async () => {
        openHero(EFuncType.HeroSkin, dressed());
        await game.pass(1500);
        await game.tap('btn_wear');
        await game.pass(500);
      },
      enter: () => openHero(EFuncType.HeroSkin, dressed()),
      steps: [],
      button,
    }),
  ),
  { screen: 'WarSpiritXiLian, rolled', steps: ['btn_baptize', () => game.pass(2000)], button: 'btn_save' },
  { screen: 'CrystalChangeView, rolled', steps: ['btn_change', () => game.pass(2000)], button: 'btn_save' },
  { screen: 'CommonFountain, not free', steps: ['m_pRefBtn', () => game.pass(2000)], button: 'm_pRefBtn' },
  {
    screen: 'GuildSkillBaseView, raised',
    enter: () => game.openFunction(EFuncType.GuildSkill),
    steps: ['btn_up', () => game.pass(500)],
    button: 'btn_reset',
  },
  {
    screen: 'MineMainView, a fight',
    prepare: resetMines,
    enter: openMap,
    steps: [() => tapMine(7), '占领', () => placeHeroes(3)],
    button: '挑战',
  },
  {
    screen: 'SuperTeamSelectView, a fight',
    enter: () => game.openFunction(EFuncType.SuperTask),
    steps: [
      '阵营试炼',
      () => game.pass(1000),
      '挑战',
      () => game.tap('挑战', 'SuperTeamSelectView'),
      () => game.pass(500),
    ],
    button: '挑战',
  },
  { screen: 'SpiritMain, cast', prepare: () => forHeroes(cast), steps: [], button: 'btn_reset' },
  {
    screen: 'YuanZhengMainView, a fight',
    prepare: () => wound(100),
    enter: () => game.openFunction(EFuncType.YuanZheng),
    steps: [
      onMap(map => map.box_levels.children[0]),
      () => game.tap('挑战', 'YuanZhengFloorView'),
      () => game.pass(500),
      async () => game.tap((await game.see<BattleSetView>('BattleSetView')).unSelectNode!),
    ],
    button: '挑战',
  },
  {
    screen: 'YuanZhengMainView, a chest',
    prepare: async () => {
      await wound(100);
      runOf(game.me()).floor = 5;
    },
    enter: () => game.openFunction(EFuncType.YuanZheng),
    steps: [onMap(map => map.box_chests.children[0])],
    button: '领取',
  },
  {
    screen: 'YuanZhengMainView, help',
    prepare: () => wound(50),
    enter: () => onExpedition(() => game.tap('助战')),
    steps: [() => game.pass(500)],
    button: '选择',
  },
  // --- Texts
  { screen: 'RoleRenameView', steps: [['txt_name', '青山不改']] },
  { screen: 'GuildChangeName', prepare: becomePresident, steps: [['input_name', '青山不改']] },
  { screen: 'GuildSettingView', prepare: becomePresident, steps: [['input_joinLevel', '30']] },
  { screen: 'GuildInputTips', steps: [['input_text', '欢迎']] },
  { screen: 'JJCTeamCreate', steps: [['input_name', '青山']] },
  {
    screen: 'MineTeamCreate',
    prepare: () => saveOffer(game.me(), { heroIds: bestHeroes(game.me()).slice(0, 6), totemId: 0 }),
    steps: [['input_name', '青山']],
  },
];

export async function follow(steps: readonly Step[]): Promise<void> {
  for (const step of steps) {
    if (typeof step === 'function') await step();
    else if (typeof step === 'string') await game.tap(step);
    else await game.typeInto(...step);
  }
}
