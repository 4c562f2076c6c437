import { item, label, type Sample } from '../../kit';

/** The middle of each column, from the middle of the row. */
export const COLUMNS = { time: -190, change: -20, after: 92, source: 226 };

export default item(
  'app/view/vip/VipLogItem',
  { width: 600, height: 24, ground: 'paper' },
  Object.entries(COLUMNS).map(([name, centerX]) => label(`lbl_${name}`, { fontSize: 19, centerX, centerY: 0 })),
);

export const sample: Sample = {
  lbl_time: '2030-05-01 20:00:00',
  lbl_change: '+6480',
  lbl_after: '130000',
  lbl_source: 'vip商店消耗',
};
