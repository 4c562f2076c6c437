import { L } from '#core/config/L';

import type { Nodes } from '#generated/nodes';
import { RolePage } from './RolePage';

export interface RolePublicView extends Nodes<'roleSet/RolePublicView'> {}

const TEXT_WELCOME = 1880046;

/** The public notice page. */
export class RolePublicView extends RolePage {
  override $viewName = 'RolePublicView';

  protected override onCreate(): void {
    this.lbl_text.text = L.getLan(TEXT_WELCOME);
  }
}
