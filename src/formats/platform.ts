/** Numbers that platform servers send as numbers or as text. */
export type Loose = number | string;

/** One game server, as the platform server describes it. */
export interface ServerRecord {
  id: Loose;
  name: string;
  /** Some lists leave it out. */
  host?: string;
  port: Loose;
  /** 0 not yet open, 1 new, 2 and 3 running smoothly, 4 full. */
  status: Loose;
  /** Anything but 0: under maintenance. */
  is_update: Loose;
  /** What the maintenance is about, in markup. */
  is_update_msg: string;
  /** 0: nobody new may enter while the server is full. */
  login_status: Loose;
  /** In seconds; 0 or less if the player never logged in there. */
  last_login_time: Loose;
  /** The player's role there, if any. */
  nick?: string;
  level?: Loose;
  head?: string;
}

/** Reply to "user.login". */
export interface LoginReply {
  /** 200 accepted, 40001 accepted with a message, 30002 real name wanted, others refused. */
  error: Loose;
  msg: string;
  /** Time and signature for the game server. */
  time: Loose;
  sign: string;
  in_white: boolean;
  user: { open_id: string; extra?: unknown };
  platform: string;
  channel: string;
  /** Any value but 0, or none: the build is under review. */
  reviewing?: Loose;
  /** 0 for a new account. */
  chose_last_login_time: Loose;
  /** The last server of the player, or the one to begin on. */
  server: ServerRecord;
}

/** Reply to "server.lists". */
export interface ServerListReply {
  /** Anything but 0: blocks of servers go without their numbers. */
  server_switch?: Loose;
  data: ServerRecord[];
}

/** Reply to "game.getNotice"; `code` 200 when there is one. Title and text are markup. */
export interface NoticeReply {
  code: Loose;
  data?: { title: string; data: string };
}

/** Reply to "pay.order": 200 with the order for the shell, 30001 real name wanted, others refused with a text. */
export interface OrderReply {
  code: Loose;
  ret?: Record<string, unknown>;
  data?: string;
  order_id?: Loose;
}

/** Reply to "game.share_scene". */
export interface ShareReply {
  data: { img_id: Loose; share_title: string; share_img: string; show_id: Loose };
}
