import type { Int64 } from '#netData';

export interface ChatPartner {
  readonly dwOnlyId: Int64;
  readonly szName: string;
  readonly headId: number;
  readonly headframeid: number;
  readonly dwLevel: number;
  /** How many lines the player hasn't read. */
  readonly unread: number;
}

/** Those with whom the player talks in private, in the order in which they met. */
export class ChatPartners {
  private _all: readonly ChatPartner[] = [];

  get all(): readonly ChatPartner[] {
    return this._all;
  }

  get unread(): number {
    return this._all.reduce((sum, { unread }) => sum + unread, 0);
  }

  find(id: Int64): ChatPartner | null {
    return this._all.find(({ dwOnlyId }) => `${dwOnlyId}` === `${id}`) ?? null;
  }

  /** False when they know each other. */
  add(partner: Omit<ChatPartner, 'unread'>): boolean {
    if (this.find(partner.dwOnlyId)) return false;
    this._all = [...this._all, { ...partner, unread: 0 }];
    return true;
  }

  remove(id: Int64): void {
    this._all = this._all.filter(({ dwOnlyId }) => `${dwOnlyId}` !== `${id}`);
  }

  change(id: Int64, change: Partial<ChatPartner>): void {
    this._all = this._all.map((each) => (`${each.dwOnlyId}` === `${id}` ? { ...each, ...change } : each));
  }
}
