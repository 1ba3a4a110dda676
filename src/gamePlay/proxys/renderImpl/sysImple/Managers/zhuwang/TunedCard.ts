import type { AttrEntry } from '#game';
import { AttrType, Card, CardTpl, StrTools } from '#game';
import type { ZhuwangTpl } from './ZhuwangTpl';
import { giftsAt } from './zhuwangRules';

/** A lent hero, as strong as a tier makes all of them. */
export class TunedCard extends Card {
  private constructor(
    tpl: CardTpl,
    readonly tier: ZhuwangTpl,
  ) {
    super({ cardid: tpl.id, lev: tier.heroLev, insqua: tier.heroUpScale }, tpl);
  }

  /** Null for heroes that there are none of. */
  static of(sign: number, tier: ZhuwangTpl): TunedCard | null {
    const forms = CardTpl.queryBySign(sign);
    const form = forms.findLast(({ star }) => star <= tier.heroStar) ?? forms[0];
    return form ? new TunedCard(form, tier) : null;
  }

  override get UnAddAttrs(): readonly AttrEntry[] {
    const gifts = StrTools.splitAsInts(giftsAt(this.tier)).map(([type, value]) => ({ type, value }));
    return AttrType.combineAttrs([...super.UnAddAttrs], gifts);
  }
}
