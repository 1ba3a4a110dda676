import { Tween } from '#engine';
import { ManagerBase, SysRef, UIStage } from '#game';
import { yuanzheng8UI } from '#views';
import { HeroExpdCmd } from './HeroExpdCmd';

const [FLIGHT, GROWTH, REST] = [600, 300, 200];

/** One of the talismans that were found. Who looks away is asked again later. */
export class HExpdBuffSelector extends ManagerBase<yuanzheng8UI> {
  constructor() {
    super(yuanzheng8UI);
  }

  protected override initPanel(): void {
    const { imgAdptBg, listBuffs } = this._ui;
    UIStage.getInstance().setFree(this);
    imgAdptBg.on('click', this, this.closeMe);
    listBuffs.on('select', this, this._mark);
    listBuffs.on('click', this, ({ target }) => target.name === 'btnSelect' && this._take());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { listBuffs } = this._ui;
    listBuffs.selectedIndex = -1;
    listBuffs.array = [...SysRef.heroExpdManager.canGetBuffs];
    this._mark(-1);
  }

  private _mark(index: number): void {
    const { listBuffs } = this._ui;
    for (const [i] of listBuffs.array.entries()) {
      const cell = listBuffs.getCell(i);
      if (cell) cell.chosen = i === index;
    }
  }

  private _take(): void {
    const { listBuffs } = this._ui;
    const buff = listBuffs.array[listBuffs.selectedIndex];
    if (!buff) return;
    this.sendRpcNotice(HeroExpdCmd.REQ_GET_BUFF, { pos: buff.index });
    this.closeMe();
    const purse = SysRef.heroExpdManager.uiLoader?.view?.btnSkills;
    if (!purse) return;
    const shrink = (): void => void Tween.to(purse, { scaleX: 1, scaleY: 1 }, REST);
    Tween.to(purse, { scaleX: 1.5, scaleY: 1.5 }, GROWTH, { delay: FLIGHT - GROWTH, complete: shrink });
  }
}
