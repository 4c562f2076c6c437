import { frame, heading, item } from '../../kit';

export default item('app/view/roleSet/RoleFBackView', { width: 690, height: 700, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  heading({ text: '反馈', centerX: 0, centerY: 0 }),
]);
