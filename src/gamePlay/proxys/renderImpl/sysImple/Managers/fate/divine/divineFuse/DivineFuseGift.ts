/*
 * Offers a list of charms and hands the chosen one to the callback given to Show. A charm that
 * nobody wears is handed over at once and the panel closes. A worn one needs a confirmation and a
 * request to take it off; it is then remembered, and the refreshes of bag and heroes run _show
 * until it can be chosen by itself.
 */
import { ManagerBase, MessageBox, StrTools, SysRef, UIStage } from '#game';
import { yunshi2UI } from '#views';
import type { Charm } from '../../Charm';

const WORN = 1998; // 该运势正在佩戴，是否先卸下？

/** Chooses a charm to be fused. */
export class DivineFuseGift extends ManagerBase<yunshi2UI> {
  private _list: readonly Charm[] = [];
  private _chosen: (charm: Charm) => void = () => {};
  /** It is being taken off to be chosen. */
  private _waited: Charm | null = null;

  constructor() {
    super(yunshi2UI);
  }

  Show(list: readonly Charm[], chosen: (charm: Charm) => void): void {
    this._list = list;
    this._chosen = chosen;
    // A removal still awaited from an earlier opening must not choose a charm for the new
    // callback.
    this._waited = null;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({ fateBagRefresh: this._show, petRefresh: this._show });
  }

  protected override initPanel(): void {
    const { listCharm } = this._ui;
    UIStage.getMe().setFree(this);
    listCharm.on('select', this, (index: number) => {
      // Lets the same row be selected again; should this raise the event once more, index -1 finds
      // no charm.
      listCharm.selectedIndex = -1;
      const charm = this._list[index];
      if (charm) this._take(charm);
    });
  }

  protected override afterOpen(): void {
    this._show();
  }

  private _show(): void {
    const { store } = SysRef.fateManager;
    const waited = `${this._waited?.onlyId}`;
    // Its hero may be without it before the bag has it.
    this._list = this._list.flatMap((charm) => store.find(charm.onlyId) ?? (`${charm.onlyId}` === waited ? charm : []));
    const taken = store.bag.find(({ onlyId }) => `${onlyId}` === waited);
    // The two refreshes may come in either order, so it has to be in the bag and off its hero.
    if (taken && !store.wearerOf(taken.onlyId)) {
      this._take(taken);
      return;
    }
    this._ui.listCharm.array = this._list.map((charm) => ({
      charm,
      wearer: store.wearerOf(charm.onlyId)?.Name ?? '',
    }));
  }

  /** One that a hero wears is taken off first. */
  private _take(charm: Charm): void {
    const { fateManager } = SysRef;
    if (fateManager.store.wearerOf(charm.onlyId)) {
      MessageBox.showMsg(StrTools.getLocalText(WORN), () => {
        this._waited = charm;
        fateManager.reqTakeOff(charm.onlyId);
      });
      return;
    }
    this.closeMe();
    this._chosen(charm);
  }
}
