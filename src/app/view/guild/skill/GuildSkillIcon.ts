import { GuildSkillData } from '#app/data/GuildSkillData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GuildSkillIcon extends Nodes<'guild/skill/GuildSkillIcon'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.UpdateSkillIconSelect]: number;
  }
}

/** A skill in the chain, with its level. */
export class GuildSkillIcon extends AComponent {
  private sort = 0;

  protected override onCreate(): void {
    this.on('click', this, () => R.notifyView(EEvent.UpdateSkillIconSelect, this.sort));
  }

  show({ skillId, skillSort, icon, levelMax }: Cfg<'SociatySkillCfg'>, isOpen: boolean, isSelected = false): void {
    const { img_icon, img_select, lbl_level } = this;
    this.sort = skillSort;
    img_icon.src = PathMgr.getGuildSkillIcon(icon);
    img_icon.gray = !isOpen;
    img_select.visible = isSelected;
    lbl_level.text = `${GuildSkillData.levelOf(skillId)} / ${levelMax}`;
  }
}
