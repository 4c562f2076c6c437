import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

/** Leads to the skills that a guild gives its members. */
export class BattleGuildSkillCom extends AComponent {
  protected override onCreate(): void {
    this.visible = FuncUtils.FuncOpen(EFuncType.Guild);
    this.on('click', this, this.onTap);
  }

  private onTap(): void {
    if (!GuildData.hasGuild()) MsgTips.tipsError('未加入公会');
    else if (FuncUtils.FuncOpen(EFuncType.GuildSkill, true)) R.notifyView(EEvent.GuildSkillViewOpen);
  }
}
