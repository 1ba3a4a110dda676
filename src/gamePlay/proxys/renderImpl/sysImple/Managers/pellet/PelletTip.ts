/*
 * Asks before a hero's pills are returned, and lists what the server would give. open stores the
 * card, afterOpen empties the list and requests the preview, and _listed fills it when the answer
 * comes. The confirm button sends the real request and closes the dialog.
 */
import type { Card, OperResult } from '#game';
import { ItemTool, ManagerBase, StrTools, showInRow, UIStage, UITools } from '#game';
import { chushoutishiUI } from '#views';

const DESC = 1493; // 灵丹的加成会消失，并返还以下丹药：
const PREVIEW = '3.210';

/** Asks before a hero gives its pills back. The server says how many there are. */
export class PelletTip extends ManagerBase<chushoutishiUI> {
  private _card: Card | null = null;

  constructor() {
    super(chushoutishiUI);
  }

  protected override initManager(): void {
    this.followOpen({ '2.6': this._listed });
  }

  open(card: Card): void {
    this._card = card;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCancel, btnSell, imgNext, imgPrev, listItems } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listItems, imgNext, imgPrev, true);
    btnCancel.on('click', this, this.closeMe);
    btnSell.on('click', this, this._giveBack);
  }

  protected override afterOpen(): void {
    const { _card: card, _ui } = this;
    _ui.labTip.innerHTML = StrTools.formatHTMLById(DESC);
    _ui.boxUpgradeReqTool.visible = _ui.tipLab.visible = false;
    // Emptied first, so that the last hero's items don't stand here until the answer comes.
    _ui.listItems.array = [];
    if (card) this.sendRpcNotice(PREVIEW, { cardonlyid: card.OnlyID });
  }

  private _listed({ items, szCmdID }: OperResult): void {
    // The message also names the command it answers, so a result of another command leaves the
    // list alone.
    if (szCmdID === PREVIEW) showInRow(this._ui.listItems, ItemTool.srv2Client(items));
  }

  private _giveBack(): void {
    const { _card: card } = this;
    // A second tap gives nothing more.
    this._card = null;
    if (card) this.sendRpcNotice('3.211', { cardonlyid: card.OnlyID });
    this.closeMe();
  }
}
