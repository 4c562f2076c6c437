import { copyBox, shareList, sharePage } from '../../kit/share';

export default sharePage('ShareInvateListView', [
  shareList('ShareInvateListItem', { emptyText: 1210054, emptyKind: 'people' }),
  copyBox(),
]);
