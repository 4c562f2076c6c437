import type { GuildTabInfo } from '#app/components/base/TabInfo';
import { GuildSkillData } from '#app/data/GuildSkillData';
import { ItemData } from '#app/data/ItemData';
import { diamonds } from '#app/data/item/diamonds';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { GuildModel } from '#app/model/GuildModel';
import { AView } from '#core/base/AView';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { SScaleTw } from '#core/script/SScaleTw';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Image, subjects } from '#engine';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { GuildSetting } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ask, ensure } from '../checks';
import { GuildRewardInfo } from './GuildRewardInfo';
import type { GuildSkillAttr } from './GuildSkillAttr';
import { GuildSkillAttr2 } from './GuildSkillAttr2';
import type { GuildSkillIcon } from './GuildSkillIcon';
import { totalLines } from './gainTexts';

export interface GuildSkillBaseView extends Nodes<'guild/skill/GuildSkillBaseView'> {}

const TEXT_UNLOCKS_AT = 5000155;
const TEXT_CONFIRM_RESET = 5000178;
const TEXT_LOCKED = 5000196;
const TEXT_TOTALS = 5000401;

/** The selection that stands for the all-attributes page. */
const ALL_ATTRIBUTES = 9;
/** Attributes from this id on have long names, and take a line each. */
const FIRST_WIDE_ATTR = 200;
const TOTALS = { perLine: 3, stepX: 250, stepY: 45 };

type Skill = Cfg<'SociatySkillCfg'>;

const isMaxed = ({ skillId, levelMax }: Skill): boolean => GuildSkillData.levelOf(skillId) >= levelMax;
const isOpen = ({ skillType, skillSort }: Skill): boolean => GuildSkillData.getSkillIsUnlock(skillType, skillSort);
const nextCostOf = ({ skillId, skillSort }: Skill): readonly GItem[] =>
  GuildSkillData.getUpLevelCost(skillSort, GuildSkillData.levelOf(skillId) + 1);

/** The guild skills of one job. One page serves the tabs of all five jobs. */
export class GuildSkillBaseView extends AView {
  /** A skill's sort, or `ALL_ATTRIBUTES`. */
  private selection = 1;

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveSkillInfo]: () => this.updateView(),
      [EEvent.UpdateSkillInfo]: () => this.onRaised(),
      [EEvent.UpdateSkillIconSelect]: sort => this.select(sort),
    };
  }

  private get job(): number {
    return (this.viewInfo as GuildTabInfo).type ?? 1;
  }
  private get skills(): Skill[] {
    return ConfigUtils.getGuildSkillCfgsByType(this.job);
  }
  private get selectedSkill(): Skill | undefined {
    return ConfigUtils.getGuildSkillCfg(this.job, this.selection);
  }

  protected override onCreate(): void {
    this.btn_up.on('click', this, this.onClickUpLevel);
    this.btn_reset.on('click', this, this.onClickReset);
    this.img_job.on('click', this, () => this.select(ALL_ATTRIBUTES));
    this.dimWhileWaiting(this.btn_up, ProtoDef.SkillUpReq);
    GuildModel.ReqSkillInfo(this.job);
    ViewMgr.addHandler = null;
  }

  override onTabSelect(): void {
    const { job } = this;
    this.selection = GuildSkillData.getAllSkillFull(job) ? ALL_ATTRIBUTES : GuildSkillData.getCanUpLvSortByType(job);
  }

  override onRefresh(): void {
    this.updateView();
  }

  private select(selection: number): void {
    this.selection = selection;
    this.updateView();
  }

  /** Instead of a skill at its highest level, the first one that can still rise is selected. */
  private onRaised(): void {
    const skill = this.selectedSkill;
    SScaleTw.playTw(this.img_skill);
    if (skill && isMaxed(skill))
      this.select(this.skills.find(one => isOpen(one) && !isMaxed(one))?.skillSort ?? ALL_ATTRIBUTES);
    else this.updateView();
  }

  // --- Drawing -----------------------------------------------------------------------------

  private updateView(): void {
    const skill = this.selectedSkill;
    this.updateSkillIcon();
    this.box_skill.visible = Boolean(skill);
    this.box_totals.visible = this.img_jobSelect.visible = this.selection === ALL_ATTRIBUTES;
    if (skill) this.updateSkillInfo(skill);
    else if (this.box_totals.visible) this.updateAllAttrs();
  }

  private updateSkillIcon(): void {
    const { skills } = this;
    this.img_job.src = PathMgr.getRes(`guild/skill/guildSkill_type${this.job}.png`);
    this.btn_reset.visible = skills.some(({ skillId }) => GuildSkillData.levelOf(skillId) > 0);
    for (const [i, icon] of (this.box_icons.children as readonly GuildSkillIcon[]).entries()) {
      const skill = skills[i];
      const arrow = this.box_arrows.childAt(i) as Image;
      icon.visible = arrow.visible = Boolean(skill);
      if (!skill) continue;
      icon.show(skill, isOpen(skill), skill.skillSort === this.selection);
      arrow.src = PathMgr.getRes(`guild/skill/guildSkill_arrow${isOpen(skill) ? 1 : 2}.png`);
    }
  }

  private updateSkillInfo(skill: Skill): void {
    const { skillId, skillName, icon, levelMax, unlockLv, skillAttr } = skill;
    const level = GuildSkillData.levelOf(skillId);
    subjects.set(this.btn_up, skill, 'decision');
    this.img_skill.src = PathMgr.getGuildSkillIcon(icon);
    this.lbl_name.text = skillName;
    this.lbl_level.text = `${level} / ${levelMax}`;
    this.lbl_lock.text = isOpen(skill) ? '' : L.getLanFM(TEXT_UNLOCKS_AT, unlockLv);
    this.box_max.visible = isMaxed(skill);
    this.box_growth.visible = !isMaxed(skill);
    if (isMaxed(skill)) {
      this.list_max.array = skillAttr.map(entry => ({ entry, level }));
      return;
    }
    for (const [i, row] of (this.box_attrs.children as readonly GuildSkillAttr[]).entries()) {
      row.visible = i < skillAttr.length;
      if (row.visible) row.show(skillAttr[i], level);
    }
    this.box_costs.destroyChildren();
    for (const cost of nextCostOf(skill)) this.box_costs.addChild(new GuildRewardInfo()).show(cost);
  }

  private updateAllAttrs(): void {
    const { perLine, stepX, stepY } = TOTALS;
    const lines = totalLines(this.job);
    const narrowCount = lines.filter(({ attr }) => attr < FIRST_WIDE_ATTR).length;
    this.lbl_totals.text = L.getLanFM(TEXT_TOTALS, ItemData.getJobName(this.job));
    this.com_empty.visible = !lines.length;
    this.box_lines.destroyChildren();
    for (const [i, { text }] of lines.entries()) {
      const line = this.box_lines.addChild(new GuildSkillAttr2());
      line.text = text;
      if (i < narrowCount) {
        line.moveTo((i % perLine) * stepX, Math.floor(i / perLine) * stepY);
        line.lbl_text.maxWidth = line.width;
      } else line.moveTo(0, (Math.ceil(narrowCount / perLine) + i - narrowCount) * stepY);
    }
  }

  // --- Taps --------------------------------------------------------------------------------

  private onClickUpLevel(): void {
    const skill = this.selectedSkill;
    if (!skill || !ensure(isOpen(skill), TEXT_LOCKED) || isMaxed(skill)) return;
    if (MoneyMgr.checkJsonList(nextCostOf(skill), TipsType.TIPS)) GuildModel.ReqSkillUp(skill.skillId);
  }

  /** The first reset of each job is free. */
  private onClickReset(): void {
    const { job } = this;
    const cost = diamonds(GuildSkillData.getSkillIsReset(job) ? setting(GuildSetting.SkillResetPrice) : 0);
    const reset = () => {
      if (MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) GuildModel.ReqSkillReset(job);
    };
    ask(L.getLan(TEXT_CONFIRM_RESET), reset, { itemList: [cost] });
  }
}
