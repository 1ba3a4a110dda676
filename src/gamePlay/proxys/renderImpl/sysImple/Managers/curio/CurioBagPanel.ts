import { GamePlayTpl, ManagerBase, MyLogicData, UIStage } from '#game';
import { gudongmojin3UI } from '#views';
import { CurioLibTpl } from './CurioLibTpl';

const CAPACITY = 570;
/** Sizes by tab; the first has all. */
const SIZES = [-1, 3, 1, 2, 0] as const;

/** Curios that lie in the bag. */
export class CurioBagPanel extends ManagerBase<gudongmojin3UI> {
  constructor() {
    super(gudongmojin3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '3.180': this._render, itemCmdUpdateBagItem: this._render });
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.tabQua.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._ui.tabQua.selectedIndex = 0;
    this._render();
  }

  private _render(): void {
    const { _ui } = this;
    const sizes = new Map(CurioLibTpl.all.map(({ id, type }) => [id, type]));
    const curios = Object.values(MyLogicData.data.bag.items).filter(({ dwBaseId }) => sizes.has(dwBaseId));
    const size = SIZES[_ui.tabQua.selectedIndex] ?? -1;
    _ui.labCount.text = `${curios.reduce((sum, { dwCount }) => sum + dwCount, 0)}/${GamePlayTpl.queryValueByID(CAPACITY)}`;
    _ui.listItem.array = curios
      .filter(({ dwBaseId }) => size === -1 || sizes.get(dwBaseId) === size)
      .sort((a, b) => b.baseInfo.quality - a.baseInfo.quality || b.dwBaseId - a.dwBaseId);
  }
}
