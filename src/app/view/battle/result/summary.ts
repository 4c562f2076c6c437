import type { BattleRecord } from '#app/battle/report/BattleRecord';
import { type BattleStarItem, starConditions } from '#app/components/extend/BattleStarItem';
import { SpAwardItem } from '#app/components/extend/SpAwardItem';
import { currentPrize } from '#app/data/reward/fightPrize';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { BattleType } from '#enums/battle';
import { SplitType } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';
import { lostHints } from './outcome';

const TEXT_OUT_OF_ROUNDS = 3000307;

// The nodes of the result screen.

type Scene = Nodes<'a__battle/BattleResult'>;

/** Fight types that show the damage dealt. */
const FOR_DAMAGE: readonly number[] = [
  BattleType.WORLD_BOSS,
  BattleType.FACTION_TASK,
  BattleType.FACTION_RISK,
  BattleType.FACTION_EXPLORER,
  BattleType.ACTIVITY_BOSS,
];
/** Prizes in a row, and rows that are seen without scrolling. */
const COLUMNS = 4;
const ROWS_IN_VIEW = 2;
/** With stars the prizes are one line, which scrolls. */
const LINE = 542;
/** The band's padding above and below its content. */
const HEAD_HEIGHT = 44;
const FOOT_HEIGHT = 30;
/** The emblem moves up by this much when there are stars. */
const RISE = 30;
/** The reason of a defeat stands above the band. */
const ABOVE = 44;
const HINT_WIDTH = 130;
/** A condition for a star: its row, and its colour. */
const ROW = 52;
const MET = '#fffdf5';
const MISSED = '#8fa2cf';

/** Adds the dark backdrop behind the result's content. */
export function addBackdrop({ img_band, box_content, lbl_failTips }: Scene, isWin: boolean): void {
  const lay = () => {
    img_band.y = box_content.y - box_content.pivotY - HEAD_HEIGHT;
    img_band.height = box_content.height + HEAD_HEIGHT + FOOT_HEIGHT;
    img_band.visible = box_content.height > 0;
    lbl_failTips.y = img_band.y - ABOVE;
  };
  img_band.src = PathMgr.getRes(`battle/${isWin ? 'win' : 'lose'}_band.png`);
  box_content.on('resize', img_band, lay);
  lay();
}

/** Prizes and stars. Their places close up where something is missing. */
export function showVictory(scene: Scene, battle: BattleRecord): void {
  const { list_award } = scene;
  const { awards = [], type: rType } = currentPrize() ?? {};
  const hasStars = showStars(scene, battle);
  const inRow = Math.min(awards.length, COLUMNS);
  const row = inRow * (SpAwardItem.sizeW + list_award.gapX) - list_award.gapX;
  list_award.visible = awards.length > 0;
  if (hasStars) {
    Object.assign(list_award, { direction: 'horizontal', columns: 0, rows: 1, height: SpAwardItem.sizeH });
    list_award.width = awards.length < COLUMNS ? row : LINE;
  } else {
    list_award.columns = inRow;
    list_award.width = row;
    list_award.height = Math.min(ROWS_IN_VIEW, Math.ceil(awards.length / COLUMNS)) * SpAwardItem.sizeH;
  }
  list_award.array = awards.map(award => ({ ...award, rType }));
}

/** A boss fight shows its total damage, won or lost. */
export function showDamage({ lbl_hurt }: Scene, battle: BattleRecord): void {
  lbl_hurt.visible = FOR_DAMAGE.includes(battle.fightTypeId);
  lbl_hurt.text = `本轮总伤害：${battle.myTotalHurt}`;
}

/** Shows the star conditions, if the fight has any. */
function showStars(scene: Scene, { fightTypeId, starCfg, star, roundList }: BattleRecord): boolean {
  if (!C.FightTypeCfg[fightTypeId]?.isStar || !starCfg.length) return false;
  const { box_star, list_star, lbl_round, com_title, bonePos } = scene;
  const conditions = starConditions(starCfg, star);
  list_star.height = box_star.height = conditions.length * ROW;
  list_star.array = conditions;
  for (const [i, cell] of (list_star.cells as BattleStarItem[]).entries())
    cell.setCustomStyle({ width: list_star.width, color: conditions[i].state ? MET : MISSED });
  lbl_round.text = `通关回合: ${roundList?.length ?? 0}`;
  com_title.setTextCon('获得道具', 26, '#fbeb9f', SplitType.Yellow);
  for (const part of [box_star, lbl_round, com_title]) part.visible = true;
  bonePos.y -= RISE;
  return true;
}

/** Shows the reason of a defeat, and hints to get stronger. */
export function showDefeat(scene: Scene, battle: BattleRecord): void {
  const { lbl_failTips, list_fail } = scene;
  lbl_failTips.text = battle.isMaxRoundFail ? L.getLan(TEXT_OUT_OF_ROUNDS) : '';
  const hints = lostHints();
  list_fail.width = Math.min(hints.length * (HINT_WIDTH + list_fail.gapX) - list_fail.gapX, list_fail.width);
  list_fail.array = hints;
}
