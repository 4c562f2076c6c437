import { Pool } from '#engine';
import type { ServerRecord } from '#formats/platform';
import type { Nodes } from '#generated/nodes';
import { _PathMgr } from '../../tools/_PathMgr';
import { dotPicture, stateOf } from '../servers';
import { BaseView } from './BaseView';

export interface ServerRightItem extends Nodes<'a__client/ServerRightItem'> {}

const HEIGHT = { withRole: 160, plain: 70 } as const;
/** The vertical middle of the server's name. */
const MIDDLE = { withRole: 22, plain: 35 } as const;
const DOT_SIZE = 20;
/** Between the server's name and its state. */
const GAP = 8;

/** A row of the server list: the server, and the player's role on it. */
export class ServerRightItem extends BaseView {
  static readonly IDKEY = 'ServerRightItem';
  #server!: ServerRecord;

  static create(): ServerRightItem {
    return Pool.take(ServerRightItem.IDKEY, () => new ServerRightItem());
  }
  static recover(item: ServerRightItem): void {
    item.offAll();
    Pool.give(ServerRightItem.IDKEY, item);
  }

  override onCreate(): void {
    if (this.#server) this.dataChanged();
  }

  get itemData(): ServerRecord {
    return this.#server;
  }
  set itemData(server: ServerRecord) {
    this.#server = server;
    if (this._created) this.dataChanged();
  }

  get itemHeight(): number {
    return this.#server.level ? HEIGHT.withRole : HEIGHT.plain;
  }

  private dataChanged(): void {
    const { name, nick = '', level, head } = this.#server;
    const { text, colour, dot, recommended } = stateOf(this.#server);
    const hasRole = Boolean(level);
    this.height = this.itemHeight;
    this.img_title.visible = this.node_role.visible = hasRole;
    this.lbl_name.text = nick;
    this.lbl_level.text = `Lv.${level}`;
    this.img_icon.src = head ? _PathMgr.getHeroIcon(head) : '';
    this.lbl_state.text = text;
    this.lbl_state.color = colour;
    this.lbl_server.text = name;
    this.lbl_server.maxWidth = this.lbl_state.x - this.lbl_server.x - GAP;
    this.img_corner.visible = Boolean(recommended);
    this.img_point.src = dotPicture(dot);
    const middle = hasRole ? MIDDLE.withRole : MIDDLE.plain;
    this.img_point.y = middle - DOT_SIZE / 2;
    for (const label of [this.lbl_server, this.lbl_state]) label.y = middle - label.height / 2;
  }
}
