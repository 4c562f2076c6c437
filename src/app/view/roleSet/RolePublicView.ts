import { L } from '#core/config/L';

import type { Nodes } from '#generated/nodes';
import { RolePage } from './RolePage';

export interface RolePublicView extends Nodes<'roleSet/RolePublicView'> {}

/** The public notice page. */
export class RolePublicView extends RolePage {
  override $viewName = 'RolePublicView';

  protected override onCreate(): void {
    this.lbl_text.text = L.getLan(1880046);
  }
}
