import { SShowModel } from '#app/components/model/SShowModel';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { getHeroMaterial, staysChosen } from '#app/data/hero/materials';
import { canCast } from '#app/data/hero/redPoints';
import { getHeroEquipIdByPart2, materialRule } from '#app/data/hero/worn';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { EquipModel } from '#app/model/EquipModel';
import { TextUtils } from '#app/utils/TextUtils';
import type { CostFormat } from '#app/view/equip/comp/CostLine';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { GameRulesConfig, GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { type Node, subjects, timers } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { TOP_CASTING } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { castablePiece, castLevel, showSkill, skillAt } from './casting';

export interface SpiritMain extends Nodes<'equip/spirit/SpiritMain'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SpiritUpdate]: { heroCode: number };
  }
}

const NEEDS_RED_PIECE = '穿戴红色及以上装备才能进行操作';
const MODEL_SCALE = 0.8;
/** Of the skills in their panel: over the cost, or in the middle once there is none. */
const SKILLS_Y = { overCost: 10, alone: 95 };

const costFormat: CostFormat = (owned, need, isShort) =>
  isShort ? TextUtils.setColorString(`${need}/${owned}`, 'ff0000') : `${need}/${owned}`;

type CastReply = Reply<ProtoDef.onEquipSpiritReq_1241031>;

/** Casting: unlocks an equipment part for other heroes, then raises the skill that belongs to it. */
export class SpiritMain extends AView<{ heroInfo: HeroInfo }> {
  override $viewName = 'SpiritMain';
  private part = 1;
  /** The confirmed materials for the rule of the selected part. */
  private materials: HeroInfo[] = [];
  private hasChanged = false;
  private figure: SShowModel | null = null;

  private get heroInfo(): HeroInfo {
    return this.data.heroInfo;
  }
  private get level(): number | undefined {
    return castLevel(this.heroInfo, this.part);
  }
  private get nextCost(): readonly GItem[] {
    return ConfigUtils.getEquipSpiritMap(this.part, (this.level ?? 0) + 1)?.cost ?? [];
  }
  private get partBoxes(): Node[] {
    return [this.box_part1, this.box_part2, this.box_part3, this.box_part4];
  }

  protected override onCreate(): void {
    const { heroInfo } = this;
    this.com_name.setData(heroInfo.team, C.HeroBaseCfg[heroInfo.heroId]?.name ?? 0);
    this.com_star.setData(heroInfo.star);
    const { desBar, desCon } = C.FunctionOpenCfg[EFuncType.EquipSpirit] ?? {};
    if (desBar && desCon) {
      GameRulesConfig.addRulesConfig(GameRuleType.EquipSpirit, desBar, desCon);
      this.popUp.ruleType = GameRuleType.EquipSpirit;
    }
    for (const [i, box] of this.partBoxes.entries()) box.on('click', this, () => this.selectPart(i + 1));
    this.com_material.on('click', this, this.onPickMaterials);
    this.btn_unlock.on('click', this, this.onUnlock);
    this.btn_up.on('click', this, this.onUpgrade);
    this.btn_reset.on('click', this, this.onReset);
    this.btn_preview.on('click', this, () => R.notifyView(EEvent.SpiritPreview, { heroInfo, part: this.part }));
    for (const button of [this.btn_unlock, this.btn_up])
      this.dimWhileWaiting(button, ProtoDef.onEquipSpiritReq_1241031);
    this.onRefresh();
    timers.frameOnce(2, this, this.showModel);
  }

  private showModel(): void {
    const { cardId, guiseTemId, guiseShow } = this.heroInfo;
    const model = HeroSkinData.getModel(cardId, guiseTemId, guiseShow);
    if (!model) {
      sayError('model == 0', cardId);
      return;
    }
    const figure = this.addScript(SShowModel);
    const point = this.point_model.toStage(0, 0);
    figure.init({ node: this.box_model, point, sceneKey: 'SpiritMain', canRotate: false });
    figure.showModel(model, MODEL_SCALE);
    this.figure = figure;
  }

  override onResizeAfter(): void {
    this.figure?.setPos(this.point_model.toStage(0, 0));
  }

  override toDestroy(): void {
    if (this.hasChanged) R.notifyView(EEvent.SpiritUpdate, { heroCode: this.heroInfo.id });
  }

  // --- What is shown -----------------------------------------------------------------------

  override onRefresh(): void {
    const { heroInfo, level } = this;
    // Some may be gone: spent under another window, or for an unlock whose answer was lost.
    this.materials = this.materials.filter(hero => staysChosen(hero, true));
    for (const [i, slot] of [this.equip1, this.equip2, this.equip3, this.equip4].entries()) {
      const part = i + 1;
      const equipId = getHeroEquipIdByPart2(heroInfo, part);
      slot.setData({ heroInfo, part, equipId, showRed: canCast(heroInfo, part) });
    }
    const { x, y } = this.partBoxes[this.part - 1];
    this.img_select.moveTo(x, y);
    this.box_unlock.visible = level === undefined;
    this.box_upgrade.visible = level !== undefined;
    if (level === undefined) this.showUnlock();
    else this.showUpgrade(level);
  }

  private showUnlock(): void {
    const { heroInfo, part, com_material } = this;
    const rule = materialRule(part);
    this.btn_unlock.currentState = castablePiece(heroInfo, part) ? ButtonState.Yellow : ButtonState.Gray;
    this.lbl_baseSkill.text = showSkill(this.skill_base, skillAt(heroInfo, part, 0), part).name;
    if (!rule) return;
    com_material.setInfo(rule, heroInfo.heroId);
    com_material.setNum(this.materials.length);
    com_material.showRed(!com_material.checkReady() && canCast(heroInfo, part));
  }

  private showUpgrade(level: number): void {
    const { heroInfo, part, nextCost } = this;
    const isAtTop = level >= TOP_CASTING;
    this.lbl_skillNow.text = showSkill(this.skill_now, skillAt(heroInfo, part, level), part).name;
    this.box_skillNext.visible = this.img_arrow.visible = this.box_cost.visible = this.btn_up.visible = !isAtTop;
    this.box_skills.y = isAtTop ? SKILLS_Y.alone : SKILLS_Y.overCost;
    if (isAtTop) return;
    this.lbl_skillNext.text = showSkill(this.skill_next, skillAt(heroInfo, part, level + 1), part).name;
    this.cost1.show(nextCost[0], costFormat);
    this.cost2.show(nextCost[1], costFormat);
    subjects.set(this.btn_up, nextCost, 'decision');
    const fits = (castablePiece(heroInfo, part)?.starLevel ?? 0) > level;
    this.btn_up.currentState = fits ? ButtonState.Yellow : ButtonState.Gray;
  }

  // --- Taps --------------------------------------------------------------------------------

  /** Materials that were chosen by another rule must not be spent on this part. */
  private selectPart(part: number): void {
    if (JSON.stringify(materialRule(part)) !== JSON.stringify(materialRule(this.part))) this.materials = [];
    this.part = part;
    this.onRefresh();
  }

  private onPickMaterials(): void {
    const { heroInfo } = this;
    const rule = materialRule(this.part);
    if (!rule) return;
    R.notifyView(EEvent.SpiritSelectMaterial, {
      id: heroInfo.id,
      arrMaterial: getHeroMaterial(heroInfo, rule),
      arrSelected: [...this.materials],
      maxNum: rule.num,
      needCardJson: rule,
    });
  }

  private onUnlock(): void {
    const { heroInfo, part } = this;
    const costs = this.materials.map(({ id }) => id);
    if (!castablePiece(heroInfo, part)) MsgTips.tipsError(NEEDS_RED_PIECE);
    else if (!this.com_material.checkReady()) MsgTips.tipsError('材料不足');
    else askToConfirm('是否解锁铸魂?', () => EquipModel.EquipSpiritReq_1241031(part, heroInfo.id, costs));
  }

  private onUpgrade(): void {
    const { heroInfo, part, level = 0 } = this;
    const piece = castablePiece(heroInfo, part);
    if (!piece) MsgTips.tipsError(NEEDS_RED_PIECE);
    else if (piece.starLevel <= level) MsgTips.tipsError(`需要${level + 1}星级的装备`);
    else if (MoneyMgr.checkJsonList(this.nextCost, TipsType.TIPS))
      EquipModel.EquipSpiritReq_1241031(part, heroInfo.id, []);
  }

  private onReset(): void {
    const { heroInfo, part } = this;
    if (this.level) askToConfirm('是否重置铸魂为0级?', () => EquipModel.EquipSpiritResetReq_1241032(part, heroInfo.id));
    else MsgTips.tipsError('当前不能重置');
  }

  // --- Notifications -----------------------------------------------------------------------

  protected override reactions(): Reactions {
    return {
      [EEvent.Equip_1241031]: reply => this.onReply(false, reply),
      [EEvent.Equip_1241032]: reply => this.onReply(true, reply),
      [HeroNav.onUpdateHero1]: () => this.onRefresh(),
      [EEvent.SpiritSelectMaterialSucc]: ({ arrSelected }) => {
        this.materials = arrSelected;
        this.onRefresh();
      },
    };
  }

  private onReply(isReset: boolean, reply: CastReply): void {
    this.onCast(isReset, reply);
    this.onRefresh();
  }

  private onCast(isReset: boolean, data: CastReply): void {
    const { heroInfo } = this;
    if (data.heroCode !== heroInfo.id) return;
    this.hasChanged = true;
    if (!isReset && data.lv === 0) this.materials = [];
    this.selectPart(data.part);
    if (isReset) MsgTips.tipsInfo('重置成功');
    else R.notifyView(data.lv ? EEvent.SpiritUpgradeSucc : EEvent.SpiritOpenSucc, { heroInfo, data });
  }
}
