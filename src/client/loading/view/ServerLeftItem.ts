import type { Nodes } from '#generated/nodes';
import { areaName, type ServerArea } from '../servers';
import { BaseView } from './BaseView';

export interface ServerLeftItem extends Nodes<'a__client/ServerLeftItem'> {}

/** A tab of the server list. */
export class ServerLeftItem extends BaseView {
  updateCell(area: ServerArea): void {
    this.lbl_name.text = areaName(area);
  }

  set selected(selected: boolean) {
    this.img_sel.visible = selected;
  }
}
