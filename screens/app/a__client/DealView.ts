import { scroll } from '../../kit/lists';
import { popup } from '../../kit/start';
import { label } from '../../kit/texts';

export default popup('client/loading/view/DealView', { title: '用户协议', height: 980 }, [
  scroll('quesBox', { left: 44, right: 44, top: 60, bottom: 40 }, [
    label('lbl_tips', { fontSize: 22, leading: 8, wrap: true, width: 552 }),
  ]),
]);
