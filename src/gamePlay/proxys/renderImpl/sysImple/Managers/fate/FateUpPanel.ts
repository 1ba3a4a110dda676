/*
 * Compares a charm with what it would become, lists the costs and sends the request to advance it.
 * The panel and the dots elsewhere use the same costs, so they agree on what can be paid. At each
 * refresh the charm is read again from the store, and raise gives null once it is gone or can't go
 * further.
 */
import type { ItemEntry, Raise } from '#game';
import { MyLogicData, RaisePanel, SysRef, WealthType } from '#game';
import { yunshijinjieUI } from '#views';
import type { Charm } from './Charm';
import { attrsOf, wordsOf } from './Charm';
import { FateTpl } from './tpl/FateTpl';

/**
 * Experience joins the items as one more entry; a srcCost of 0 adds none.
 */
const costsOf = ({ row }: Charm): ItemEntry[] => [
  ...row.upCost,
  ...(row.srcCost ? [{ dwBaseId: WealthType.EXPERIENCE, dwCount: row.srcCost }] : []),
];

export const canAdvance = (charm: Charm): boolean => charm.row.canUp !== 0 && !MyLogicData.isNotEnough(costsOf(charm));

/** Turns a charm that has come to its top into a rarer one. */
export class FateUpPanel extends RaisePanel<Charm, yunshijinjieUI> {
  constructor() {
    super(yunshijinjieUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ fateBagRefresh: this.refresh, petRefresh: this.refresh });
  }

  protected get raise(): Raise | null {
    const charm = SysRef.fateManager.store.find(this._info.onlyId);
    // Experience carries over, so the level of the next charm follows from expVal.
    const next = charm?.row.canUp ? FateTpl.levelAt(charm.row.upId, charm.expVal) : null;
    if (!charm || !next) return null;
    this._info = charm;
    return {
      thing: charm,
      level: wordsOf(charm),
      next: `${next.name} ${next.level}级`,
      attrs: attrsOf(charm),
      nextAttrs: attrsOf({ row: next }),
      note: next.desc,
      costs: costsOf(charm),
    };
  }

  protected ask(): void {
    const { onlyId } = this._info;
    // A cardonlyid of 0 stands for a charm that no hero wears.
    this.sendRpcNotice('3.193', { onlyId, cardonlyid: SysRef.fateManager.store.wearerOf(onlyId)?.OnlyID ?? 0 });
  }
}
