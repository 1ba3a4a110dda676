/*
 * Lets the player choose a number and sends it with the piece's id as request 3.43. showPanel
 * stores the upper bound and the id before opening, since afterOpen needs both. Steps then starts
 * at the bound: showPanel(2, id) opens with 2 chosen, and the count can't fall below 1.
 */
import { ManagerBase, MyLogicData, Steps, UIStage } from '#game';
import { hecheng3UI } from '#views';

const LEAST = 1;

/** How many heroes to compose of their pieces. The bag closes it when that is done. */
export class BatchComPanel extends ManagerBase<hecheng3UI> {
  private _maxCnt = LEAST;
  private _srcID = 0;
  private _steps: Steps | null = null;

  constructor() {
    super(hecheng3UI);
  }

  showPanel(maxCnt: number, srcID: number): void {
    this._maxCnt = maxCnt;
    this._srcID = srcID;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    this._steps = new Steps(_ui, () => {}, LEAST);
    _ui.btnMin.on('click', this, () => this._steps?.choose(LEAST));
    _ui.btnMax.on('click', this, () => this._steps?.choose(this._maxCnt));
    _ui.btnCom.on('click', this, () =>
      this.sendRpcNotice('3.43', { pieceid: this._srcID, count: this._steps?.count ?? LEAST }),
    );
  }

  protected override afterOpen(): void {
    const piece = MyLogicData.data.bag.getItemByBaseId(this._srcID);
    // If the bag has no such piece, a bare entry with its id still gives the box something to
    // draw.
    this._ui.boxItem.dataSource = piece ?? { dwBaseId: this._srcID, dwCount: 1 };
    this._steps?.reset(this._maxCnt);
  }
}
