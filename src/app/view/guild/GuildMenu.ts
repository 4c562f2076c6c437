import { GuildData } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { AppConst } from '#core/common/AppConst';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { EGuildBtnPos, GuildIconType } from '#enums/guild';
import { GUILD_MAP, GUILD_PLOTS } from '#formats/guildMap';
import type { Nodes } from '#generated/nodes';
import { BUILDINGS } from './comp/buildings';
import type { GuildBuildIcon } from './comp/GuildBuildIcon';
import type { GuildBuildName } from './comp/GuildBuildName';
import { GuildButton } from './comp/GuildButton';
import { GuildButtonConfig, type GuildButtonEntry } from './comp/GuildButtonConfig';

export interface GuildMenu extends Nodes<'guild/GuildMenu'> {}

const BUILDING_TYPES = Object.values(GuildIconType).filter(type => typeof type === 'number');

const BUTTON_STEP = 105;
/** On a stage that is less tall than this ratio, the map stands higher. */
const SQUAT_RATIO = 1.5;
const PLATE_GAP = 16;

/** The guild's page of the main menu: a map of its buildings. It is kept across changes of guild. */
export class GuildMenu extends AView {
  override $viewName = 'GuildMenu';
  private buttons: GuildButton[] = [];

  protected override onCreate(): void {
    this.initTopButton();
    this.onResize();
    this.showCoins(EFuncType.Guild);
    for (const type of BUILDING_TYPES) {
      this.getBuildIcon(type).setBuildType(type);
      this.getNameComp(type).setBuildType(type);
    }
    OpeningRequests.during(GuildData, GuildModel.ReqFactionHall);
    GuildModel.ReqFactionRedPoint();
  }

  private getBuildIcon(type: GuildIconType): GuildBuildIcon {
    return this[`m_BuildIcon${type}`];
  }
  private getNameComp(type: GuildIconType): GuildBuildName {
    return this[`m_NameComp${type}`];
  }

  override onResize(): void {
    const { width, height } = R.app.stage;
    const isSquat = height / width < SQUAT_RATIO;
    const lift = isSquat ? -40 : 0;
    this.resize(width, height);
    this.m_BoxButton.top = isSquat ? 80 : (GameConst.isTall ? 175 : 155) + GameConst.notch;
    this.placeButtons(isSquat);
    this.m_imgBg.centerY = lift;
    this.m_BoxIcon.centerY = lift - 145;
    this.placePlates(height, lift);
  }

  /** On a short stage the feet of the lowest buildings lie behind the menu. Their plates stay above it. */
  private placePlates(height: number, lift: number): void {
    const mapTop = (height - GUILD_MAP.stageHeight) / 2 + lift;
    const boxTop = (height - this.m_BoxIcon.height) / 2 + this.m_BoxIcon.centerY!;
    for (const type of BUILDING_TYPES) {
      const plate = this.getNameComp(type);
      const lowest = height - AppConst.MenuBottomH - plate.height - PLATE_GAP;
      plate.y = Math.min(mapTop + GUILD_PLOTS[type].y, lowest) - boxTop;
    }
  }

  private get showTopBtns(): GuildButtonEntry[] {
    return GuildButtonConfig.getBtnCfgs(EGuildBtnPos.MenuTop).filter(entry => entry.visible());
  }

  private initTopButton(): void {
    this.buttons = this.showTopBtns.map(entry => {
      const button = this.m_BoxButton.addChild(new GuildButton());
      button.setButton(entry);
      return button;
    });
  }

  /** A row from the right edge. On a squat stage the adventure's gate stands there, so they go down the left edge. */
  private placeButtons(isSquat: boolean): void {
    const { width } = this.m_BoxButton;
    for (const [i, button] of this.buttons.entries()) {
      button.x = isSquat ? width - this.width : width - button.width - i * BUTTON_STEP;
      button.y = isSquat ? i * BUTTON_STEP : 0;
    }
  }

  protected override reactions(): Reactions {
    return { [EEvent.UpdateGuildRedPoint]: () => this.updateRedPoint() };
  }

  private updateRedPoint(): void {
    for (const type of BUILDING_TYPES) {
      const { redPoint } = BUILDINGS[type];
      if (redPoint) this.getNameComp(type).setRedPoint(GuildData.getRedPointByType(redPoint));
    }
    this.updateTopRedPoint();
  }

  private updateTopRedPoint(): void {
    for (const button of this.buttons) button.updateRedPoint();
  }
}
