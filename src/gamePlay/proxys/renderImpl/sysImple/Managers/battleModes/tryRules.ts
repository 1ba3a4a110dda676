/** Global parameters that say how often something may be done in a day. */
export interface TryRule {
  readonly free: number;
  /** Purchases of a day. */
  readonly buys?: number;
  readonly price?: number;
  /** What each purchase adds to the price, up to the cap. */
  readonly step?: number;
  readonly cap?: number;
}

interface TryCounts {
  readonly used: number;
  readonly bought: number;
}

export interface TriesLeft {
  /** Free ones of a day. */
  readonly free: number;
  readonly left: number;
  /** Purchases left. */
  readonly buys: number;
  /** Of the next one. */
  readonly price: number;
}

/** Client and server count alike. `setting` reads a global parameter, `more` is what VIP levels and privileges add. */
export function triesOf(
  rule: TryRule,
  { bought, used }: TryCounts,
  setting: (id: number) => number,
  more: { readonly free?: number; readonly buys?: number } = {},
): TriesLeft {
  const of = (id?: number): number => (id ? setting(id) : 0);
  const free = of(rule.free) + (more.free ?? 0);
  const price = of(rule.price) + of(rule.step) * bought;
  return {
    free,
    left: Math.max(0, free + bought - used),
    buys: Math.max(0, of(rule.buys) + (more.buys ?? 0) - bought),
    price: rule.cap ? Math.min(price, of(rule.cap)) : price,
  };
}
