import { comButton, heading, popup, rich } from '../../kit';

export default popup('app/view/share/ShareInputView', { title: 1210042, width: 580, height: 340 }, [
  rich('lbl_inviter', { align: 'center', width: 500, maxLines: 2, centerX: 0, y: 76 }),
  heading('lbl_code', { fontSize: 40, color: 'orange', align: 'center', width: 500, maxLines: 1, centerX: 0, y: 150 }),
  comButton('btn_sure', { text: 5000047, state: 'yellow_small', centerX: 0, bottom: 44 }),
]);
