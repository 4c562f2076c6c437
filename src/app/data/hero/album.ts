import { C } from '#core/config/C';
import { Derived } from '#core/config/Derived';
import { groupBy } from '#core/config/grouping';
import { EFuncType } from '#enums/EFuncType';
import type { HeroMapData } from '#formats/messages/album';
import type { Cfg } from '#formats/records';
import { HeroData } from '../HeroData';
import { RedPointData } from '../RedPointData';
import { rowOf } from './cards';

// Every card that the player ever had stands in the album, and some bring a reward once.

export enum AlbumState {
  /** Its reward can be taken. */
  Open = 1,
  Done = 2,
}

function initTuJianConfigData(rows: readonly Cfg<'HeroCfg'>[]) {
  const cards = rows
    .filter(({ isShow, isPup }) => isShow && !isPup)
    .sort((a, b) => a.order - b.order || a.star - b.star || a.cardId - b.cardId)
    .flatMap(card => {
      const base = rowOf('HeroBaseCfg', card.heroId);
      return base ? [{ card, team: base.team, job: base.job }] : [];
    });
  return { byTeam: groupBy(cards, 'team'), byJob: groupBy(cards, 'job') };
}

const albumCards = new Derived('HeroCfg', initTuJianConfigData);

/** The album's cards of a camp, and of a job. */
export const getTuJainByTeam = (team: number): Cfg<'HeroCfg'>[] =>
  (albumCards.value.byTeam[team] ?? []).map(({ card }) => card);
export const getTuJianByJob = (job: number): Cfg<'HeroCfg'>[] =>
  (albumCards.value.byJob[job] ?? []).map(({ card }) => card);

const stateOf = ({ cardId, reward }: HeroMapData): AlbumState =>
  !reward && C.HeroCfg[cardId]?.reward.num ? AlbumState.Open : AlbumState.Done;

/** The whole album. */
export function initHeroTujianRewardData(cards: readonly HeroMapData[]): void {
  HeroData.heroTujianRewardData = {};
  updateHeroTujianRewardData(cards);
}

/** Ignored until the album has arrived. */
export function updateHeroTujianRewardData(cards: readonly HeroMapData[]): void {
  const album = HeroData.heroTujianRewardData;
  if (album) for (const card of cards) album[card.cardId] = stateOf(card);
}

export const getHeroTujianReward = (cardId: number): AlbumState | undefined => HeroData.heroTujianRewardData?.[cardId];

/** Whether any album reward is claimable; the server's flag counts until the album has arrived. */
export function checkHeroTujianBagRed(): boolean {
  const album = HeroData.heroTujianRewardData;
  return album ? Object.values(album).includes(AlbumState.Open) : RedPointData.getLoginRedDot(EFuncType.HeroTuJian);
}

/** Whether a reward on a hero's growth path is claimable. */
export function checkHeroGrowthShowRed(cardId: number): boolean {
  const card = rowOf('HeroCfg', cardId);
  if (!card) return false;
  const path = [...card.upPath1.slice(0, 1), ...card.upPath2, ...card.upPath3];
  return path.some(each => getHeroTujianReward(each) === AlbumState.Open);
}
