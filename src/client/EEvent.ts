/** Notifications from the launcher to the game's views. */
export const EEvent = {
  PayUpdateShow: 'Pay.PayUpdateShow',
  ShareUpdateShow: 'Share.ShareUpdateShow',
} as const;
