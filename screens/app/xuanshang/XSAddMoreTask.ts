import { countDialog } from '../../kit';

export default countDialog('app/view/xuanshang/XSAddMoreTask');
