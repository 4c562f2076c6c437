import { comButton, heading, part, popup, rich } from '../../kit';

export default popup('app/view/share/ShareInputView', { width: 580, height: 360 }, [
  part('app/components/pop/TitleSplit', 'com_title', { centerX: 0, y: 36 }),
  rich('lbl_inviter', { align: 'center', width: 500, maxLines: 2, centerX: 0, y: 96 }),
  heading('lbl_code', { fontSize: 40, color: 'orange', align: 'center', width: 500, maxLines: 1, centerX: 0, y: 170 }),
  comButton('btn_sure', { text: 5000047, state: 'yellow_small', centerX: 0, bottom: 44 }),
]);
