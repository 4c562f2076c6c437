import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { artifacts } from './artifacts';
import { chests } from './chests';
import { JUMP_TO_CARDS, JUMP_TO_DIAMONDS } from './coupons';
import { Item, items } from './items';
import { pieces } from './pieces';
import { amend } from './seeds';
import { jumpToShop, shops } from './shops';

/** The jumps to the modes that give a prop, the best first. Shops that sell it follow by themselves. */
const MODES: Partial<Record<number, (EEvent | number)[]>> = {
  [Item.Gold]: [EEvent.MidaOpen, EEvent.HangUpView, EEvent.Daily_Main],
  [Item.Diamond]: [JUMP_TO_DIAMONDS, EEvent.DailyTasksMain],
  [Item.Exp]: [EEvent.HangUpView, EEvent.HangUpFastView],
  [Item.GuildExp]: [EEvent.GuildDonateViewOpen],
  [Item.VipExp]: [JUMP_TO_DIAMONDS],
  [Item.ActivityScore]: [EEvent.DailyTasksMain],
  [Item.GuildCoin]: [EEvent.GuildDonateViewOpen, EEvent.GuildRiskViewOpen, EEvent.GuildExploreBossListOpen],
  [Item.ArenaCoin]: [EEvent.jjc_arena_main],
  [Item.ExpeditionCoin]: [EEvent.EYuanZhengMain],
  [Item.HeroSoul]: [EEvent.HeroResolveView],
  [Item.SummonPoint]: [EEvent.MatrixView],
  [Item.LuckPoint]: [EEvent.Fountain_FountainView],
  [Item.TrialCoin]: [EEvent.SuperMain],
  [Item.MineCoin]: [EEvent.Mine_MineEnterOpen],
  [Item.EternityCoin]: [EEvent.TowerEternityView],
  [Item.SilverCard]: [JUMP_TO_CARDS],
  [Item.GoldCard]: [JUMP_TO_CARDS],
  [Item.Heart]: [EEvent.Friend_Main],
  [Item.CommonTicket]: [EEvent.DailyTasksMain],
  [Item.HighTicket]: [EEvent.DailyTasksMain, EEvent.SignMain],
  [Item.Spirit]: [EEvent.HangUpView, EEvent.HangUpFastView, EEvent.Daily_Main],
  [Item.BreakStone]: [EEvent.HangUpView, EEvent.Daily_Main, EEvent.HeroResolveView],
  [Item.CrystalPowder]: [EEvent.team_MainView, EEvent.Mine_MineEnterOpen],
  [Item.TotemBlood]: [EEvent.team_MainView, EEvent.Fountain_FountainView],
  [Item.TotemHeart]: [EEvent.Fountain_FountainView],
  [Item.LuckCoin]: [EEvent.DailyTasksMain],
  [Item.CarnivalCoin]: [EEvent.CrazyMoonView],
  [Item.RelicDust]: [EEvent.ShengqiTaskView],
  [Item.RelicOil]: [EEvent.ShengqiTaskView],
  [Item.SpiritStone]: [EEvent.WarSpiritRiskEnterView, EEvent.WarSpiritPray, EEvent.WarSpiritShop],
  [Item.SpiritCandle]: [EEvent.WarSpiritRiskEnterView, EEvent.WarSpiritShop],
  [Item.Inscription]: [EEvent.Daily_Main],
  [Item.InscriptionDust]: [EEvent.Daily_Main],
  [Item.WarSpirit]: [EEvent.WarSpiritRiskEnterView, EEvent.WarSpiritPray, EEvent.WarSpiritShop],
};

/** Of what modes give. The quick purchase lists the ways below its window, where a low stage has little room. */
const MOST_WAYS = 3;

function shopsSelling(kind: Kind, id: unknown): number[] {
  const goods = shops.ShopGoodsCfg!.filter(({ content }) => content!.attr === kind && content!.id === id);
  return [...new Set(goods.map(({ type }) => jumpToShop(Number(type))))];
}

function waysTo(prop: number): (EEvent | number)[] {
  const sellers = shopsSelling(Kind.Prop, prop);
  const modes = MODES[prop];
  return modes ? [...modes, ...sellers].slice(0, MOST_WAYS) : sellers;
}

export default amend({
  PropCfg: [items, pieces, chests]
    .flatMap(seeds => seeds.PropCfg!)
    .filter(({ getPath }) => !getPath)
    .map(({ id }) => ({ id, getPath: waysTo(Number(id)).join(';') })),
  /** The endless tower has the pieces of all artifacts. Their first stars are also for sale. */
  ChuringaCfg: artifacts.ChuringaCfg!.map(({ churId, starLv }) => ({
    churId,
    getPath: [EEvent.TowerMain, ...shopsSelling(Kind.Shenqi, Number(churId) - Number(starLv) + 1)].join(';'),
  })),
});
