import { expect, test } from 'vitest';
import { GuideConfig } from '#app/view/guide/GuideConfig';
import { GuideId, GuideTypeEunm } from '#enums/guide';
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
