import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { showHead } from '#app/components/extend/playerRow';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { diamonds } from '#app/data/item/diamonds';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AUtils } from '#app/utils/AUtils';
import type { AView } from '#core/base/AView';
import { ItemBox } from '#core/component/ItemBox';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { HeadClickType, TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { TeamSetting } from '#enums/teamDungeon';
import type { HirerInfo } from '#formats/messages/teamDungeon';
import type { Nodes } from '#generated/nodes';
import { iconOf } from './heroIcon';

export interface TeamHireItem extends Nodes<'teamCopy/TeamHireItem'> {}

const TEXT_CLEARED_ALREADY = 1140087;

/** The hired are paid after the fight, so the player must also own the price of one who is in the team already. */
function hireCost() {
  const num = setting(TeamSetting.HirePrice);
  return { price: diamonds(num), surcharge: TeamCopyData.freeHires < 0 ? num : 0 };
}

export class TeamHireItem extends ItemBox<HirerInfo> {
  private get icons(): readonly HeroIcon[] {
    return this.box_heroes.children as HeroIcon[];
  }

  protected override onCreate(): void {
    this.com_head.cusClick = HeadClickType.JJC;
    this.btn_hire.on('click', this, this.onHire);
    for (const [pos, icon] of this.icons.entries()) icon.on('click', this, this.onHero, [pos]);
  }

  protected override dataChanged(): void {
    const { hirerRid: rid = 0, nick: name = '', head = 0, level = 0, headFrame, power = 0, heroInfos } = this.item;
    showHead(this.com_head, { rid, name, head, level, headFrame });
    this.com_head.power = power;
    this.lbl_name.text = name;
    this.lbl_power.text = AUtils.numberFormat(power);
    for (const [i, icon] of this.icons.entries()) icon.setData(heroInfos[i]?.cardId ? iconOf(heroInfos[i]) : {});
    const { price, surcharge } = hireCost();
    if (TeamCopyData.freeHires > 0) this.btn_hire.hideItem();
    else this.btn_hire.setItemJSON(price, surcharge);
  }

  private onHero(pos: number): void {
    const { hirerRid: rid = 0, heroInfos } = this.item;
    const hero = heroInfos[pos];
    if (hero?.cardId) R.notifyView(EEvent.team_JJCHeroView, { cardId: hero.cardId, level: hero.level, rid, pos });
  }

  private onHire(): void {
    const { hirerRid = 0 } = this.item;
    const { price, surcharge } = hireCost();
    const isFree = TeamCopyData.freeHires > 0;
    if (!isFree && !MoneyMgr.checkMoneyJSON({ ...price, num: price.num + surcharge }, TipsType.TIPS)) return;
    if (TeamCopyData.copyId <= TeamCopyData.maxCopyId) askToConfirm(TEXT_CLEARED_ALREADY, () => hire(hirerRid));
    else hire(hirerRid);
  }
}

function hire(rid: number): void {
  TeamCopyModel.hirePlayer(rid);
  const window = R.app.popLayer.childNamed(EEvent.team_playerView) as AView | undefined;
  window?.close();
}
