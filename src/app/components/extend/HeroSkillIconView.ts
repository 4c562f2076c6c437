import { getSkillCfg } from '#app/data/hero/cards';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface HeroSkillIconView extends Nodes<'hero/HeroSkillIcon'> {}

const TEXT_OPENS_AT = 3000008;

/** A skill, or a place for one. */
export interface SkillCell {
  /** -1 is an empty place, 0 one to fill. */
  skillId: number;
  isOpen: boolean;
  /** The hero's level that opens it. */
  openLv: number;
  /** Whether a tap opens its tip. */
  showTips: boolean;
  /** 1 for an active skill, others are passive. */
  isFirst?: number;
  /** Says below a closed skill when it opens. */
  showLockLabel?: boolean;
}

const EMPTY = -1;
const SIZE = 78;
/** Skills above this level have a badge of their own. */
const HIGH = 3;
const BADGES = { plain: ['com_red', '#ffffff'], high: ['com_yellow', '#6c3a2a'] } as const;

/** A skill as it stands in any list of a hero's skills. */
export class HeroSkillIconView extends ItemBox<SkillCell> {
  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { skillId, isOpen, openLv, showTips, showLockLabel } = this.item;
    const skill = skillId > 0 ? getSkillCfg(skillId) : undefined;
    this.mouseEnabled = showTips;
    this.img_skill.visible = skill !== undefined || skillId === 0;
    this.img_skill.gray = skill !== undefined && !isOpen;
    this.lbl_lock.visible = skill !== undefined && !isOpen && showLockLabel === true;
    this.lbl_lock.text = L.getLanFM(TEXT_OPENS_AT, openLv);
    this.showLevel(skill && isOpen ? skill.level : 1);
    if (skillId === 0) {
      // Without a level the badge looks like a red point.
      this.box_lv.visible = true;
      this.lbl_lv.text = '';
    }
    if (skillId === EMPTY || !this.img_skill.visible) return;
    this.img_skill.src = skill ? PathMgr.getSkillIcon(skill.icon) : PathMgr.getRes('hero/hero_add.png');
    this.img_skill.resize(SIZE, SIZE);
  }

  private showLevel(level: number): void {
    const [badge, colour] = BADGES[level > HIGH ? 'high' : 'plain'];
    this.box_lv.visible = level > 1;
    this.img_lv.src = PathMgr.getComMainPath(badge);
    this.lbl_lv.text = level;
    this.lbl_lv.color = colour;
  }

  private onTap(): void {
    if (this.itemData?.showTips) R.notifyView(EEvent.HeroSkillTips, this.itemData);
  }
}
