import type { Sprite } from '#engine';
import { BoxCardUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { ShownCard } from '../card/cardBase/CardTool';

/** A hero's card inside another node. Each place has its own. Idle: cells draw their heroes themselves. */
export class BoxCard extends ManagerBase<BoxCardUI> {
  private _dataSource: ShownCard | null = null;

  /** A size of 0 leaves that side as it is. */
  constructor(
    private readonly _parent: Sprite | null = null,
    private readonly _width = 0,
    private readonly _heigth = 0,
  ) {
    super(BoxCardUI);
  }

  get UI(): BoxCardUI {
    return this._ui;
  }

  set dataSource(card: ShownCard | null) {
    this._dataSource = card;
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    const { _heigth, _ui, _width } = this;
    const { height, width } = _ui.cardGrid;
    UIStage.getMe().setStagePosConfig(_ui, { uiStage: this._parent, fixUI: true, noTween: true });
    if (_width) _ui.scaleX = _width / width;
    if (_heigth) _ui.scaleY = _heigth / height;
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { _dataSource: card } = this;
    this._ui.cardGrid.dataSource = card && { dwBaseId: Number(card.Tpl?.actID), dwCount: 1, card };
  }
}
