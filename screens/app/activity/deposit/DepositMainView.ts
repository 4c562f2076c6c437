import { caption, claimPage, comButton, group, overallGround, part, progressBar } from '../../../kit';

export default claimPage('claims/DepositMainView', [
  group('box_deposit', { left: 10, right: 10, y: 260, height: 128 }, [
    overallGround('img_ground', { bottom: 6 }),
    part('app/components/extend/ItemIcon', 'icon_cost', { x: 18, y: 16, scaleX: 0.72, scaleY: 0.72 }),
    progressBar('m_Progress', { x: 112, y: 44, width: 320, height: 30 }),
    comButton('btn_deposit', { text: 6240008, state: 'yellow', right: 34, y: 28 }),
    caption('lbl_tip', { text: 6240006, color: '#fbeb9f', right: 26, y: 44, visible: false }),
  ]),
]);
