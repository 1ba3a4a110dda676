import type { GridEntry } from '#game';
import { ManagerBase, ResGetTools, UIStage } from '#game';
import { lianjie1UI } from '#views';

interface Linked {
  readonly old: GridEntry;
  readonly now: GridEntry;
  readonly partner: GridEntry;
}

const LIGHT = '1116';

/** A hero has the star of another one. */
export class CardLinkSuccess extends ManagerBase<lianjie1UI> {
  private _linked: Linked | null = null;

  constructor() {
    super(lianjie1UI);
  }

  showPanel(linked: Linked): void {
    this._linked = linked;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.btnSure.on('click', this, this.closeMe);
  }
  protected override afterOpen(): void {
    const { _linked: linked, _ui } = this;
    if (!linked) return;
    _ui.icnOld.dataSource = linked.old;
    _ui.icnNow.dataSource = linked.now;
    _ui.icnPartner.dataSource = linked.partner;
    ResGetTools.playSkEffect(_ui.boxShine, LIGHT);
  }
}
