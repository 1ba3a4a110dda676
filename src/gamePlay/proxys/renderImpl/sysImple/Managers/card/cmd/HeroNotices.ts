import type { Card } from '../cardBase/Card';

/** What features tell each other of the player's heroes. */
export interface HeroNotices {
  /** One hero's state. */
  cardrefresh: { readonly onlyid: number };
  /** The list of heroes; with a body when one was added. */
  bagRefresh: { readonly type: 'add'; readonly card: Card } | null;
  /** Shared levels were given to all heroes. */
  cardcrystallvl: null;
  /** What heroes do elsewhere. */
  updateCardState: null;
  cardAttrChange: { readonly onlyid: number };
  supportCardChange: { readonly type: number };
  equipBagRefresh: null;
  /** What heroes wear, or have grown in, has changed, or what they could. The hero panel draws it all again. */
  heroChanged: null;
  petRefresh: null;
  /** The stored line-ups, and their combat powers. */
  formatrefresh: null;
  formatCPFfresh: null;
  /** The main character's arts, which go into battle with the heroes. */
  updateDaofa: null;
  updateSubSys: { readonly type: number };
}
