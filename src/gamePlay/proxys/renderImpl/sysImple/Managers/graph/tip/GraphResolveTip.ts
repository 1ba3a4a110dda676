/*
 * Lets the player mark inscriptions and passes them to ResolvePrePanel for confirmation. The marks
 * live in _select, and each change runs renderInfo, which redraws the list and the count. No
 * request is sent from here; when refreshgraph arrives, marks of inscriptions that are gone fall
 * away.
 */
import { SendMsgTools, SysRef, TipsBase } from '#game';
import type { Int64 } from '#netData';
import { mingwen4UI } from '#views';
import { yieldOf } from '../graphRules';
import type { Inscription } from '../Inscription';
import { ResolvePrePanel } from './ResolvePrePanel';

/** Chooses inscriptions to resolve, of those that no page has. */
export class GraphResolveTip extends TipsBase<mingwen4UI, Inscription | null> {
  /**
   * Ids are kept as text, so equal ids match whatever form the Int64 has.
   */
  private readonly _select = new Set<string>();

  constructor() {
    super(mingwen4UI);
  }

  /**
   * True while something is marked.
   */
  override get holdsEdits(): boolean {
    return this._select.size > 0;
  }

  protected override initManager(): void {
    this.followOpen({ refreshgraph: this.refresh });
  }

  override open(info: Inscription | null): void {
    // Marks are set before the base class opens the panel, so each opening starts afresh with at
    // most the given inscription. One that is worn is not marked.
    this._select.clear();
    if (info && !SysRef.graphMan.isEquiped(info.onlyId)) this._select.add(`${info.onlyId}`);
    super.open(info);
  }

  isSelected(onlyId: Int64): boolean {
    return this._select.has(`${onlyId}`);
  }

  addSelect(onlyId: Int64): void {
    this._select.add(`${onlyId}`);
    this.renderInfo();
  }

  delSelect(onlyId: Int64): void {
    this._select.delete(`${onlyId}`);
    this.renderInfo();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnResolve.on('click', this, this._ask);
  }

  /** There may be nothing given. */
  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    const { graphMan } = SysRef;
    // The lowest levels come first, the reverse of GraphBagTip, then the lower baseId.
    const free = graphMan.getUnequips(-1).sort((a, b) => a.tpl.lev - b.tpl.lev || a.baseId - b.baseId);
    // Those that are gone can't be resolved again.
    for (const onlyId of this._select) if (!graphMan.getInfo(onlyId)) this._select.delete(onlyId);
    this._ui.listBag.array = free;
    // Counted after the cleaning above, so inscriptions that are gone don't swell the number.
    this._ui.labCount.text = `${this._select.size}`;
  }

  private _ask(): void {
    const { graphMan } = SysRef;
    // Turns the text ids back into inscriptions and skips those no longer found. The request then
    // carries their own Int64 ids, not the text from the set.
    const chosen = [...this._select].flatMap((onlyId) => graphMan.getInfo(onlyId) ?? []);
    if (chosen.length)
      ResolvePrePanel.getMe().open({ items: yieldOf(chosen), select: chosen.map(({ onlyId }) => onlyId) });
    else SendMsgTools.messageLocalText(144 /* 没有可分解的铭文 */);
  }
}
