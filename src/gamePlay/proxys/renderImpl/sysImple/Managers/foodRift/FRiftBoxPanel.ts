import { ItemTool, QueryTools } from '#game';
import { dreamlandzi2UI } from '#views';
import { FRiftTaskType, KEY } from './crawlRules';
import { EncounterPanel } from './EncounterPanel';
import { FRiftTaskTpl } from './FRiftTaskTpl';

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
    btnOpen.on('click', this, () => this.answer());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._showKeys();
  }

  private _showKeys(): void {
    this._ui.labKeyCnt.text = `${QueryTools.getQuantityOfItems(KEY).have}/1`;
  }
}
