import { frame, image, item, label, part, type Sample } from '../../../kit';

export default item('app/view/guild/risk/GuildRiskBoxListItem', { width: 203, height: 255, mouseEnabled: true }, [
  frame('rowNight'),
  image({ src: 'pack/guild/risk/box_light.png', centerX: 0, y: 8 }),
  image('img_box', { src: 'pack/guild/risk/guild_risk_box_closed.png', centerX: 0, y: 30 }),
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 44, visible: false }),
  frame('inset', { left: 12, right: 12, bottom: 18, height: 44 }),
  label('lbl_name', { fontSize: 22, color: '#dbdbdb', centerX: 0, bottom: 27 }),
]);

export const sample: Sample = { lbl_name: '未领取' };
