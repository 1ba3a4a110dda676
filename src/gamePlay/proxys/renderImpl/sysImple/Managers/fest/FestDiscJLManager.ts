/*
 * Lets the player choose prizes for the wheel, tier by tier, and sends them to the server in one
 * go. The choice lives in `_picks` alone until it is confirmed; cells change it through
 * `SetGridArr`, and each change redraws all tiers. The panel closes when the server reports prizes
 * on the wheel, not when the button is tapped.
 */
import { ManagerBase, SendMsgTools, UIStage } from '#game';
import { huodongzi131UI } from '#views';
import { FestDiscTpl } from './FestDiscTpl';

const NOT_ALL = 67382000; // 十二格都要放上彩头
const CHOOSE = 0;

/** Something that can be put on a plate. */
export interface Candidate {
  readonly id: number;
  readonly count: number;
  readonly type: number;
  /** Tells apart what several tiers offer. */
  readonly onlyId: number;
}

/** Chooses the prizes for the twelve plates. */
export class FestDiscJLManager extends ManagerBase<huodongzi131UI> {
  /**
   * Keyed by `onlyId`, since the same item in the same number may be offered by two tiers.
   */
  private readonly _picks = new Map<number, Candidate>();

  constructor() {
    super(huodongzi131UI);
  }

  override get holdsEdits(): boolean {
    return this._picks.size > 0;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeForNewDay });
    this.followOpen({ '28.119': ({ items }) => items.length > 0 && this.closeMe() });
  }

  isPicked({ onlyId }: Candidate): boolean {
    return this._picks.has(onlyId);
  }
  /** How many of a tier are chosen. */
  countOf(tier: number): number {
    return [...this._picks.values()].filter(({ type }) => type === tier).length;
  }

  SetGridArr(candidate: Candidate, isRemoved: boolean): void {
    if (isRemoved) this._picks.delete(candidate.onlyId);
    else this._picks.set(candidate.onlyId, candidate);
    this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnSure.on('click', this, this._confirm);
  }

  protected override afterOpen(): void {
    // Each opening starts from nothing; an unconfirmed choice isn't kept.
    this._picks.clear();
    this._render();
  }

  private _render(): void {
    const { tier1, tier2, tier3 } = this._ui;
    const tiers = FestDiscTpl.all();
    for (const [i, cell] of [tier1, tier2, tier3].entries()) {
      // Cells and templates are matched by position, so there must be a template for each of the
      // three cells.
      const tpl = tiers[i];
      // `onlyId` joins template and place: template 2, place 5 gives 205. It stays unique while a
      // tier offers at most 100 items.
      cell.dataSource = {
        tpl,
        type: tpl.type,
        item: tpl.item.map(({ dwBaseId, dwCount }, place) => ({
          id: dwBaseId,
          count: dwCount,
          type: tpl.type,
          onlyId: 100 * tpl.id + place,
        })),
      };
    }
  }

  private _confirm(): void {
    // The cells refuse more than `itemNum`, so whoever passes here has filled each tier exactly.
    if (FestDiscTpl.all().some(({ itemNum, type }) => this.countOf(type) < itemNum)) {
      SendMsgTools.messageLocalText(NOT_ALL);
      return;
    }
    const items = [...this._picks.values()].map(({ count, id, type }) => ({ itemid: id, itemcount: count, type }));
    this.sendRpcNotice('28.118', { optype: CHOOSE, items });
  }
}
