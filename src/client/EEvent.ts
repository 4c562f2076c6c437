/** What the launcher tells the views of the game. */
export const EEvent = {
  PayUpdateShow: 'Pay.PayUpdateShow',
  ShareUpdateShow: 'Share.ShareUpdateShow',
} as const;
