import { C, rowsOf } from '#app/config/C';
import { BattleData } from '#app/data/BattleData';
import { HeroData } from '#app/data/HeroData';
import { tabsOf } from '#app/view/bag/verson2/tabs';
import { breakThrough } from '#app/view/hero/growth';
import { spHeadEntries } from '#app/view/roleSet/headEntries';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { PropType } from '#enums/ItemEnums';
import { EAwardTitileType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Item } from '../server/tables/items';
import { fight } from './battlefield';

/** Gives screens what they can't be opened without. The player has entered the game. */
export function openings(): Record<string, () => unknown> {
  const heroes = HeroData.getHeroByTeam(0, true);
  const [hero] = heroes;
  const cards = heroes.slice(0, 6).map(({ cardId }) => cardId);
  const prop = { attr: Kind.Prop, id: Item.Spirit, num: 3 };
  const choice = rowsOf(C.PropCfg).find(({ type }) => type === PropType.SelectGift)!;
  const [{ skillId }] = C.HeroCfg[hero.cardId]!.skill;
  return {
    AwardTips: () => ({ titleType: EAwardTitileType.GetItem, itemList: [prop] }),
    BagTemplateView: () => ({ tabList: tabsOf(EFuncType.Hero), showFunType: 0, rootFunType: EFuncType.Hero }),
    BattleAwardTips: () => ({ hurt: 7, rewards: { awards: [] } }),
    BattleResult: () => BattleData.createBattle(fight(1)) && undefined,
    BattleSetView: () => ({ formationType: FormationType.THRESHOLD_ATK }),
    BattleView: () => BattleData.createBattle(fight(1)) && undefined,
    CallNumView: () => ({ itemData: prop, num: 2, sNum: 1 }),
    ComposeReward: () => ({ awards: [] }),
    EquipTips: () => ({ itemData: { equipId: rowsOf(C.EquipCfg)[0].equipId } }),
    FuncNoticeView: () => ({ name: 0, funIcon: 'x.png', showHerald: 0, funcDes: 0 }),
    HaloFormation: () => cards,
    HaloSimpleFormation: () => cards,
    HeroMainView: () => ({ cardIndex: 0, teamType: 0 }),
    HeroSkillTipsView: () => ({ skillId, isOpen: true, openLv: 1, showTips: false }),
    HeroTuPoView: () => ({ heroInfo: hero }),
    HeroUpgradeTipsView: () => breakThrough({ ...hero, level: 41 }),
    ItemBuyTips: () => ({ itemId: rowsOf(C.PropCfg).find(({ buyPrice }) => buyPrice.num)!.id }),
    ItemSellTips: () => prop,
    ItemTips: () => ({ data: prop }),
    ItemUseView: () => prop,
    LevelRewardView: () => ({ oldLevel: 4, nowLevel: 5 }),
    ResItemTips: () => prop,
    SelectGiftView: () => ({ attr: Kind.Prop, id: choice.id, num: 2 }),
    ShenqiTips: () => ({ itemData: { churId: rowsOf(C.ChuringaCfg)[0].churId } }),
    SimpleBuyTips: () => ({
      title: '',
      price: 1,
      needAttr: Kind.Diamond,
      maxNum: 5,
      buyStep: 1,
      confirmHandler: () => {},
    }),
    SpHeadDetailView: () => ({ newData: spHeadEntries()[0] }),
    TotemSelectView: () => ({ craftId: 0, filterCraftId: [], formationType: FormationType.THRESHOLD_ATK }),
  };
}
