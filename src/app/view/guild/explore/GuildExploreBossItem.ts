import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildExploreData } from '#app/data/guild/GuildExploreData';
import { RoleData } from '#app/data/RoleData';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { FTreasure } from '#formats/messages/guildBosses';
import type { Nodes } from '#generated/nodes';
import { showBoss, showHealth } from '../comp/bosses';

export interface GuildExploreBossItem extends Nodes<'guild/explore/GuildExploreBossItem'> {}

const TEXT_FINDER = 5000110;
const TEXT_NO_FATIGUE = 5000238;
const TEXT_DEAD = 5000251;
const TEXT_LEVEL = 5000276;

/** A `thingType` whose row shows the reward of each fight; the others show that of the kill. */
const PAYS_PER_FIGHT = 1;

/** A found boss of the treasure hunt. */
export class GuildExploreBossItem extends ItemBox<FTreasure> {
  protected override onCreate(): void {
    this.btn_fight.on('click', this, this.onFight);
    this.dimWhileWaiting(this.btn_fight, ProtoDef.TreasureBossFightReq);
  }

  protected override dataChanged(): void {
    const { rid, bossId, name, hp } = this.item;
    const thing = C.SociatyTreasureCfg[bossId];
    if (!thing) return;
    this.box_own.visible = rid === RoleData.rid;
    showBoss(this.icon, this.lbl_name, thing.monsterId);
    showHealth(this.bar, hp);
    this.lbl_finder.text = L.getLanFM(TEXT_FINDER, name);
    this.lbl_level.text = L.getLanFM(TEXT_LEVEL, thing.levelMax);
    this.rewards.show((thing.thingType === PAYS_PER_FIGHT ? thing.reward : thing.endReward).slice(0, 1));
  }

  private onFight(): void {
    const { rid, hp } = this.item;
    const info = GuildExploreData.getExploreInfo();
    // A refused sweep leaves the flag set, and every later fight would only save the formation.
    GuildExploreData.sweepSave = false;
    if (hp === 0) MsgTips.tipsError2Tag(TEXT_DEAD);
    else if (info && info.fatigue <= 0) MsgTips.tipsError2Tag(TEXT_NO_FATIGUE);
    else if (info)
      R.notifyView(EEvent.Battle_BattleSetView, {
        formationType: FormationType.FACTION_EXPLORER_ATK,
        extraParam: rid,
        cBack: () => {
          if (!GuildExploreData.sweepSave) GuildBossModel.ReqTreasureBossFight(rid, false, 0);
        },
      });
  }
}
