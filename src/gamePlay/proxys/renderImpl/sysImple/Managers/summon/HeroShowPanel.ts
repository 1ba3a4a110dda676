import type { ItemEntry } from '#game';
import { CardTool, ManagerBase, UIStage } from '#game';
import { zhaohuan2UI } from '#views';
import { HeroEntrance } from './HeroEntrance';
import { loadReveal } from './loadReveal';
import type { RevealEntry } from './RevealEntry';
import { readResult } from './RevealEntry';

/** Lets heroes that came in another way than by the bell step out of the mist, one after the other. */
export class HeroShowPanel extends ManagerBase<zhaohuan2UI> {
  private _waiting: readonly RevealEntry[] = [];
  private _hero: HeroEntrance | null = null;

  constructor() {
    super(zhaohuan2UI);
  }

  /** What surrounds them, for when somebody may come soon from this panel. */
  prepare(panel: ManagerBase): void {
    loadReveal(panel);
  }

  /** Items that stand for heroes. */
  showPanel(heroes: readonly ItemEntry[]): void {
    const entries = readResult({ item: heroes.map(({ dwBaseId }) => dwBaseId) });
    this._waiting = entries.filter(({ hero }) => hero);
    if (this._waiting.length) this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(_ui, { strict4Close: true, noTween: true });
    this._hero = new HeroEntrance(_ui);
    for (const part of [_ui.boxRing, _ui.boxFlip, _ui.btnSkip]) part.visible = false;
    _ui.on('click', this, this._goOn);
  }

  protected override afterOpen(): void {
    this._goOn();
  }

  protected override afterClose(): void {
    this._hero?.hide();
  }

  private _goOn(): void {
    const [next, ...rest] = this._waiting;
    this._waiting = rest;
    if (next) this._hero!.show(next, CardTool.getCardsBySign(next.hero?.sign ?? 0).length || 1);
    else this.closeMe();
  }
}
