import { list, offerPage } from '../../kit';

export default offerPage('app/view/privilegeMall/PrivilegeMallView', 'privilegeMall', [
  list('list', {
    cell: 'app/view/privilegeMall/PrivilegeMallItem',
    gapY: 6,
    width: 730,
    centerX: 0,
    top: 246,
    bottom: 0,
  }),
]);
