/*
 * Shows the result of a new link: the hero before and after, the partner, and the values that
 * changed, with a sound and a light effect. CardLinkManager prepares the data before it sends the
 * request and hands it over once the server has agreed.
 */
import type { GridEntry, ResultPair } from '#game';
import { EventSoundRes, ManagerBase, ResGetTools, SysRef, UIStage } from '#game';
import { lianjie1UI } from '#views';

export interface Linked {
  /** The names of the hero and of the one that lends its star. */
  readonly names: readonly [hero: string, partner: string];
  readonly pairs: readonly ResultPair[];
  /**
   * The same hero twice: old in the form it had, now in the form with the lent star.
   */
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

  /**
   * The data has to be stored before opening, because afterOpen reads it from the field.
   */
  showPanel(linked: Linked): void {
    this._linked = linked;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnSure.on('click', this, this.closeMe);
  }
  protected override afterOpen(): void {
    const { _linked: linked, _ui } = this;
    // Opened by another way than showPanel, the page has no data yet and stays as it is.
    if (!linked) return;
    SysRef.soundCtrl.playEffectSound(EventSoundRes.STAR_UP, true);
    _ui.icnOld.dataSource = linked.old;
    _ui.icnNow.dataSource = linked.now;
    _ui.icnPartner.dataSource = linked.partner;
    const [hero, partner] = linked.names;
    _ui.labHero.text = _ui.labNow.text = hero;
    _ui.labPartner.text = `星级来自${partner}`;
    _ui.listPairs.array = linked.pairs;
    ResGetTools.playSkEffect(_ui.boxShine, LIGHT);
  }
}
