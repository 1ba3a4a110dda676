/*
 * Offers a chest that is opened with a key. The possible contents are listed once when the panel
 * is built, while the key count is read from the bag at each opening and bag update. A tap on the
 * button checks for a key and then hands over to answer() of the base class.
 */
import { ItemTool, isBarred, QueryTools } from '#game';
import { dreamlandzi2UI } from '#views';
import { FRiftTaskType, KEY } from './crawlRules';
import { EncounterPanel } from './EncounterPanel';
import { FRiftCmd } from './FRiftCmd';
import { FRiftTaskTpl } from './FRiftTaskTpl';

/** What the server would answer. */
const NO_KEY = 10;

/** A locked chest: a key brings one of the things in it. */
export class FRiftBoxPanel extends EncounterPanel<dreamlandzi2UI> {
  constructor() {
    super(dreamlandzi2UI);
  }

  showBox(subID: number, eventIndex: number): void {
    this.meet(subID, eventIndex, FRiftTaskTpl.options(FRiftTaskType.BOX));
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._showKeys });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnOpen, listItems } = this._ui;
    listItems.array = FRiftTaskTpl.options(FRiftTaskType.BOX).map(({ rwdInfo }) => ItemTool.splitAsItem(rwdInfo));
    btnOpen.on('click', this, () => {
      // The key is checked here because answer() is called without a cost. An earlier answer ends
      // the tap before that check.
      if (!this.showRst && !isBarred(!this._keys && [FRiftCmd.RET_CODE, NO_KEY])) this.answer();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._showKeys();
  }

  private get _keys(): number {
    return QueryTools.getQuantityOfItems(KEY).have;
  }

  private _showKeys(): void {
    this._ui.labKeyCnt.text = `${this._keys}/1`;
  }
}
