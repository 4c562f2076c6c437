import { RoleData } from '#app/data/RoleData';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '../../../generated/nodes';

export interface MainTopComp extends Nodes<'a__main/MainTopComp'> {}

/** Who plays, and what the player owns: above the city and the campaign. */
export class MainTopComp extends AView {
  override $viewName = 'MainTopComp';

  override getObservers(): string[] {
    return [EEvent.MainTopUpRole, EEvent.MainTopUpVisible];
  }

  override handleMessage(name: string, body: unknown): void {
    if (name === EEvent.MainTopUpVisible) this.visible = Boolean(body);
    else this.showRole();
  }

  override doOpen(): void {
    this.y = GameConst.isIphoneX ? 60 : 0;
    R.app.menuLayer.addChild(this);
  }

  protected override onCreate(): void {
    this.showRole();
  }

  private showRole(): void {
    this.m_pNameLbl.text = RoleData.nick;
  }
}
