import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { ShopSetting } from '#enums/shop';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { GOLD_TOUCH_HOURS } from '../../tables/rules';
import type { Feature } from '../feature';
import { isOpen } from '../functions';
import { pay, reward } from '../goods';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { pushWhenDue } from '../pushWhenDue';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { keepDaily } from '../time/periodic';
import { Schedule } from '../time/Schedule';

/** Each phase brings one free box. An untaken one lapses. */
const FREE_BOXES = new Schedule(
  Object.fromEntries(GOLD_TOUCH_HOURS.map(hour => [`${String(hour).padStart(2, '0')}:00`, String(hour)])),
);

const todayOf = keepDaily('goldTouch', () => ({ takenPhase: '', paid: 0, adverts: 0 }));

const vipRowOf = (player: Player) => tables.VIPCfg.get(roleOf(player).vipLevel)!;

function infoOf(player: Player) {
  const { takenPhase, paid, adverts } = todayOf(player);
  const phase = FREE_BOXES.at(player.game.now);
  return {
    surFreeNum: takenPhase === phase.name ? 0 : 1,
    freeNumTime: phase.ends,
    surPayNum: Math.max(0, vipRowOf(player).alcMaxNum - paid),
    advertRecNum: adverts,
  };
}

/** The boxes of the player's level. Refuses unless one is left. */
function boxesOf(player: Player, left: number) {
  const { level } = roleOf(player);
  const row = [...tables.MidaTouchCfg.values()].find(({ levCap, levUp }) => levCap <= level && level <= levUp);
  if (!row || !isOpen(player, EFuncType.MidaTouch)) return refuse(Refusal.NotOpen);
  return left > 0 ? row : refuse(Refusal.Times);
}

function openBox(player: Player, type: RewardType, content: GItem): void {
  reward(player, type, [{ ...content, num: Math.floor((content.num * (100 + vipRowOf(player).alcNum)) / 100) }]);
  recordAction(player, PlayerAction.GoldTouch);
}

const advertsLeft = (player: Player): number => setting(ShopSetting.GoldTouchAdverts) - todayOf(player).adverts;

export default {
  answers: {
    [ProtoDef.GildingDataResp]: infoOf,
    [ProtoDef.FreeRecResp]: player => {
      const { freWar } = boxesOf(player, infoOf(player).surFreeNum);
      todayOf(player).takenPhase = FREE_BOXES.at(player.game.now).name;
      openBox(player, RewardType.GOLD_FREE, freWar);
      return { surFreeNum: infoOf(player).surFreeNum };
    },
    [ProtoDef.PayRecResp]: player => {
      const { spend, preWar } = boxesOf(player, infoOf(player).surPayNum);
      pay(player, [spend]);
      todayOf(player).paid++;
      openBox(player, RewardType.GOLD_RMB, preWar);
      return { surPayNum: infoOf(player).surPayNum };
    },
    [ProtoDef.AdvMidaRew]: player => {
      const { freWar } = boxesOf(player, advertsLeft(player));
      todayOf(player).adverts++;
      openBox(player, RewardType.GOLD_FREE, freWar);
      return { advertRecNum: todayOf(player).adverts };
    },
  },
  redPoints: {
    [EFuncType.MidaTouch]: player =>
      isOpen(player, EFuncType.MidaTouch) && (infoOf(player).surFreeNum > 0 || advertsLeft(player) > 0),
  },
  ...pushWhenDue(
    player => isOpen(player, EFuncType.MidaTouch) && infoOf(player).surFreeNum > 0,
    player => player.push(ProtoDef.GildingDataResp, infoOf(player)),
  ),
} satisfies Feature;
