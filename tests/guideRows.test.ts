import { expect, test } from 'vitest';
import { GuideConfig } from '#app/view/guide/GuideConfig';
import { GuideId, GuideStartType, GuideType, GuideTypeEunm } from '#enums/guide';
import { tables } from '../server/tables';

/** These steps show words or a finger, which their rows describe. */
const SHOWN = [GuideTypeEunm.Talk, GuideTypeEunm.View, GuideTypeEunm.UnPopView];

const guides = Object.values(GuideId).filter(id => typeof id === 'number');
GuideConfig.initConf();

test.each(guides.map(id => [GuideId[id], id] as const))('guide %s has its rows', (_, id) => {
  expect(tables.GuideCfg.has(id), 'the row of GuideCfg').toBe(true);
  const steps = GuideConfig.getStepsByGuideId(id) ?? [];
  const rows = [...tables.GuideStepCfg.values()].filter(({ guideId }) => guideId === id).map(row => row.id);
  const shown = steps.filter(({ type, stepId }) => SHOWN.includes(type) && stepId > 0).map(({ stepId }) => stepId);

  expect(rows).not.toEqual([]);
  expect(
    shown.filter(step => !rows.includes(step)),
    'steps without a row',
  ).toEqual([]);
  expect(
    rows.filter(row => !steps.some(({ stepId }) => stepId === row)),
    'rows without a step',
  ).toEqual([]);
});

test('the guide figure never speaks twice in a row', () => {
  for (const id of guides) {
    let hasSpoken = false;
    for (const { type, stepId, prevStep } of GuideConfig.getStepsByGuideId(id)!) {
      // The way to a page is left out where the player is there already.
      const mayBeLeftOut = prevStep?.type === GuideTypeEunm.Check;
      if (type === GuideTypeEunm.Talk) {
        const speaks = Boolean(tables.GuideStepCfg.get(stepId)!.storyLan);
        expect(speaks && hasSpoken, `${GuideId[id]} ${stepId}`).toBe(false);
        hasSpoken ||= speaks;
      } else if (stepId > 0 && !mayBeLeftOut) hasSpoken = false;
    }
  }
});

test('an optional hint that comes by itself is given once, behind every guide', () => {
  const own = [...tables.GuideCfg.values()].filter(({ startType }) => startType !== GuideStartType.VipTask);
  const [hints, forced] = [GuideType.UnForce, GuideType.Force].map(type => own.filter(row => row.guideType === type));
  expect(Math.min(...hints.map(({ sort }) => sort))).toBeGreaterThan(Math.max(...forced.map(({ sort }) => sort)));
  for (const { id } of hints) {
    const steps = [...tables.GuideStepCfg.values()].filter(({ guideId }) => guideId === id);
    expect(steps[0].guideNum, GuideId[id]).toBe(steps.length);
  }
});
