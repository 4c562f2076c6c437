import { scroll } from '../../kit/lists';
import { button, popup } from '../../kit/start';
import { label } from '../../kit/texts';

export default popup('client/loading/view/MaintainTips', { title: '维护公告', titleName: 'lbl_title', height: 620 }, [
  scroll({ left: 44, right: 44, top: 60, bottom: 150 }, [
    label('lbl_tips', { fontSize: 24, leading: 5, wrap: true, width: 552 }),
  ]),
  button('btn_sure', { text: '查看维护内容', width: 280, centerX: 0, bottom: 44 }),
]);
