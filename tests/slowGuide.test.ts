import { expect, it, onTestFinished } from 'vitest';
import { timers } from '#engine';
import { transports } from '#engine/net/transports';
import { GuideId } from '#enums/guide';
import { FIRST_STAGE, stageId } from '#formats/stage';
import { campaignOf } from '../server/game/features/campaign';
import { guideOf } from '../server/game/features/guide';
import { tables } from '../server/tables';
import * as game from './quietGame';

// The first lessons over a slow connection, with no picture, model or animation in memory yet.

game.useGame({ isNew: true });

function delayFiles(ms: number): void {
  const { request } = transports;
  transports.request = (...args) => {
    const download = {};
    timers.once(ms, download, request, args);
    return () => timers.clearAll(download);
  };
  onTestFinished(() => {
    transports.request = request;
  });
}

const LESSONS = [
  { lesson: GuideId.BattleHandle, stage: FIRST_STAGE },
  { lesson: GuideId.SummonHero, stage: stageId(1, 4) },
];
const DELAYS = [
  { what: 'file', delay: () => delayFiles(5000) },
  { what: 'answer', delay: () => game.delay('all', 2500) },
];

it.each(LESSONS.flatMap(lesson => DELAYS.map(delay => ({ ...lesson, ...delay }))))(
  'leads to the end of lesson $lesson, although each $what takes seconds',
  async ({ lesson, stage, delay }) => {
    guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== lesson);
    campaignOf(game.me()).mainLineId = stage;
    await game.enterAs();
    delay();
    expect(await game.followGuide(lesson)).toContain(game.lastStepOf(lesson));
  },
);
