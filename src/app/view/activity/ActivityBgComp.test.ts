import { expect, test } from 'vitest';
import { PathMgr } from '#core/utils/PathMgr';
import { classes } from '#engine';
import { stage } from '../../../../tests/stage';
import { ActivityBgComp } from './ActivityBgComp';

test('a long description ends above the round and the countdown, and has its full size wherever it can', () => {
  classes.add('ActivityBgComp', ActivityBgComp, PathMgr.getAppSkin('activity/base/ActivityBgComp'));
  const header = stage.addChild(new ActivityBgComp());
  const { m_lblDesc, m_lblRound, m_BoxTime } = header;
  const end = () => m_lblDesc.y + m_lblDesc.height;
  header.setDescInfo();
  header.setDescText('活'.repeat(60));
  const size = m_lblDesc.fontSize;
  expect([size < 24, end() <= m_BoxTime.y]).toEqual([true, true]);

  header.setDescText('活'.repeat(45));
  header.setRound('轮次进度：1/3');
  expect([m_lblDesc.fontSize < 24, end() <= m_lblRound.y]).toEqual([true, true]);

  header.setRound('');
  expect(m_lblDesc.fontSize).toBeGreaterThan(size);
  header.setDescInfo('', '', 150);
  expect(m_lblDesc.fontSize).toBeLessThan(size);
  header.showTime = false;
  expect(m_lblDesc.fontSize).toBeGreaterThan(size);

  // The list covers the header's lower edge.
  header.setDescInfo();
  header.setDescText('活'.repeat(80));
  expect([m_lblDesc.fontSize < 24, end() <= header.height - 20]).toEqual([true, true]);
});
