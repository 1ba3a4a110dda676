import type { Offer } from '#game';
import { ChoicePanel, SysRef } from '#game';
import { wenzhanggenghuanUI } from '#views';
import type { Badge } from './Badge';
import type { BadgeChoice } from './BadgeManager';

/** A place for badges of a type, and what is there. */
interface BadgePlace {
  readonly type: number;
  readonly badge: Badge | null;
}

/** Chooses a badge for one place of the hero shown. */
export class BadgeChangePanel extends ChoicePanel<BadgePlace, BadgeChoice, wenzhanggenghuanUI> {
  constructor() {
    super(wenzhanggenghuanUI);
  }

  openBadge(type: number, badge: Badge | null): void {
    this.open({ type, badge });
  }

  get badgeObj(): Badge | null {
    return this._info.badge;
  }

  /** Null takes the old one off, or puts the new one into an empty place. */
  sendChangeBadge(old: Badge | null, now: Badge | null): void {
    const { curCard } = SysRef.badgeManager;
    if (!curCard) return;
    const oldOnlyId = old?.onlyId ?? 0;
    const newOnlyId = now?.onlyId ?? 0;
    this.sendRpcNotice('3.219', { oldOnlyId, newOnlyId, cardOnlyId: curCard.OnlyID });
    this.closeMe();
  }

  protected get title(): string {
    return '选择纹章';
  }

  protected get offer(): Offer<BadgeChoice> {
    const { badge, type } = this._info;
    const { badgeManager } = SysRef;
    const worn = badge && badgeManager.choiceOf(badge);
    return { worn, choices: badgeManager.choicesOf(type), gainOf: badgeManager.gainsFor(badgeManager.curCard, worn) };
  }

  protected put(choice: BadgeChoice | null): void {
    this.sendChangeBadge(this.badgeObj, choice?.item ?? null);
  }
}
