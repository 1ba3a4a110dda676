/*
 * Lists the guild mates who may come along with the next convoy, and sends it off alone when
 * btnChoose is tapped. Opening the panel drops the old answer and keeps asking the server; the
 * reply is filtered, kept and drawn through one render method, which does nothing while the panel
 * is closed.
 */
import type { PointerInput } from '#engine';
import { ManagerBase, MyLogicData, openLevelOf, SteadyOrder, SysRef, UIStage } from '#game';
import { junxu2UI } from '#views';
import { EscortCmd } from './EscortCmd';
import type { Mate } from './EscortManager';
import { FUNCTION } from './escortRules';

/** Who comes along with the player's convoy, before it sets out. */
export class EscortClanHelp extends ManagerBase<junxu2UI> {
  /** Null until the server has told of them. */
  private _mates: readonly Mate[] | null = null;
  /** Those who are free first, the weakest of them on top. */
  private readonly _order = new SteadyOrder<Mate>(
    ({ onlyId }) => onlyId,
    (a, b) => Number(a.inescortassit) - Number(b.inescortassit) || Number(a.fightscore) - Number(b.fightscore),
  );

  constructor() {
    super(junxu2UI);
  }

  protected override initManager(): void {
    this.follow({
      [EscortCmd.RET_CLANMEMBER]: ({ msg }) => {
        // Leaves out the player and mates below the level at which the feature opens. Ids are
        // compared as text, so that the same id matches whatever form it comes in.
        const level = openLevelOf(FUNCTION);
        this._mates = msg.filter(
          ({ cretlevel, onlyId }) => `${onlyId}` !== `${MyLogicData.roleOnlyId}` && cretlevel >= level,
        );
        this._render();
      },
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    // Null hides the list, so rows of an earlier opening aren't seen before a new answer comes.
    this._mates = null;
    this._order.begin();
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(EscortCmd.REQ_CLANMEMBER);
  }

  protected override mouse_click({ target }: PointerInput): void {
    // Nothing is closed here: the manager closes this panel once the server has accepted the
    // departure.
    if (target === this._ui.btnChoose) SysRef.escort.depart(null);
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { listSupportMe } = this._ui;
    listSupportMe.array = this._order.sort(this._mates ?? []);
    listSupportMe.visible = !!this._mates;
  }
}
