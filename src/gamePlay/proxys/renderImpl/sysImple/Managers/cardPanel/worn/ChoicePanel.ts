import type { Label, View } from '#engine';
import { TipsBase } from '../../tips/TipsBase';
import type { Wearable } from './Wearable';
import type { ChoicesView, Offer } from './WornChoices';
import { WornChoices } from './WornChoices';

type ChoicePanelView = View & ChoicesView & { readonly labTitle: Label };

/** Chooses what a hero wears in one place, wherever the player is: the same list as on the pages. */
export abstract class ChoicePanel<
  Info,
  W extends Wearable = Wearable,
  V extends ChoicePanelView = ChoicePanelView,
> extends TipsBase<V, Info> {
  private _choices: WornChoices<W> | null = null;

  protected abstract get title(): string;
  protected abstract get offer(): Offer<W>;
  /** Asks the server to put it there; null takes off what is there. */
  protected abstract put(thing: W | null): void;

  protected override initPanel(): void {
    super.initPanel();
    this._choices = new WornChoices<W>(this._ui, (thing) => this.put(thing));
  }

  protected override renderInfo(): void {
    this._ui.labTitle.text = this.title;
    this._choices?.show(this.offer);
  }
}
