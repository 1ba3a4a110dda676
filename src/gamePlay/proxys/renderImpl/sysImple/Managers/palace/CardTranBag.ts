import type { Card } from '#game';
import { ManagerBase, StrTools, UIStage } from '#game';
import { jicheng3UI } from '#views';
import type { PalaceHero } from './palaceHeroes';

/** Chooses a hero of a list. */
export class CardTranBag extends ManagerBase<jicheng3UI> {
  private _heroes: () => readonly PalaceHero[] = () => [];
  private _title = 0;
  private _choose: ((card: Card) => boolean) | null = null;

  constructor() {
    super(jicheng3UI);
  }

  /** `title` is a text's number. It stays open when `choose` answers that the hero can't be taken. */
  showPanel(heroes: () => readonly PalaceHero[], title: number, choose: (card: Card) => boolean): void {
    this._heroes = heroes;
    this._title = title;
    this._choose = choose;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({ bagRefresh: this._list, formatrefresh: this._list, updateCardState: this._list });
  }

  protected override initPanel(): void {
    const { listCard } = this._ui;
    UIStage.getMe().setFree(this);
    listCard.on('select', this, (index: number) => {
      const hero = listCard.array[index];
      // Nothing stays selected, so that the same one can be tapped again.
      listCard.selectedIndex = -1;
      if (hero && this._choose?.(hero.card)) this.closeMe();
    });
  }

  protected override afterOpen(): void {
    const { labDesc, listCard } = this._ui;
    labDesc.text = StrTools.getLocalText(this._title);
    this._list();
    listCard.scrollTo(0);
  }

  /** Who was busy may be free now. */
  private _list(): void {
    this._ui.listCard.array = this._heroes();
  }
}
