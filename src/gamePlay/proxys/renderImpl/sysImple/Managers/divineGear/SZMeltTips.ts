import type { ItemRecord } from '#game';
import { askBeforeUse, SysRef, TipsBase } from '#game';
import type { Int64 } from '#netData';
import { shenzhuang10UI } from '#views';
import { inBag, meltOf, PLACES } from './piece';
import { SZOper } from './SZCmd';

const GIVES = '分解后得到';
const NONE_CHOSEN = '选出用不上的神装，这里会列出分解所得';
/** Orange and better. */
const RARE = 4;

/** Takes pieces of the bag apart: what comes back is listed before, to the last bit. */
export class SZMeltTips extends TipsBase<shenzhuang10UI, { readonly all: true }> {
  private readonly _chosen = new Set<string>();

  constructor() {
    super(shenzhuang10UI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.size > 0;
  }

  openAll(): void {
    this._chosen.clear();
    this.open({ all: true });
  }

  isSelected(id: Int64): boolean {
    return this._chosen.has(`${id}`);
  }
  addSelect(id: Int64): void {
    this._chosen.add(`${id}`);
    this.renderInfo();
  }
  delSelect(id: Int64): void {
    this._chosen.delete(`${id}`);
    this.renderInfo();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnMelt, listPiece } = this._ui;
    btnMelt.on('click', this, this._melt);
    listPiece.on('select', this, (index: number) => {
      const id = listPiece.array[index]?.item.i64Id;
      listPiece.selectedIndex = -1;
      if (id && this.isSelected(id)) this.delSelect(id);
      else if (id) this.addSelect(id);
    });
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    const pieces = PLACES.flatMap(inBag).sort((a, b) => a.baseInfo.quality - b.baseInfo.quality);
    _ui.listPiece.array = pieces.map((item) => ({ item, isChosen: this.isSelected(item.i64Id) }));
    const chosen = this._pieces;
    _ui.listBack.array = meltOf(chosen);
    _ui.labBack.text = chosen.length ? GIVES : NONE_CHOSEN;
    _ui.btnMelt.disabled = !chosen.length;
  }

  private get _pieces(): ItemRecord[] {
    return PLACES.flatMap(inBag).filter(({ i64Id }) => this.isSelected(i64Id));
  }
  private _melt(): void {
    const rare = this._pieces.filter(({ baseInfo }) => baseInfo.quality >= RARE).map(({ baseInfo }) => baseInfo.name);
    const costitemonlyids = this._pieces.map(({ i64Id }) => i64Id);
    askBeforeUse(rare, () => {
      this._chosen.clear();
      SysRef.szManager.send(SZOper.MELT, 0, { costitemonlyids });
    });
  }
}
