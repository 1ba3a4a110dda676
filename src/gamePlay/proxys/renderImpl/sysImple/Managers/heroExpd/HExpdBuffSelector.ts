import { scenes, Tween } from '#engine';
import { ManagerBase, SysRef, UIStage, UITools } from '#game';
import { yuanzheng8UI } from '#views';
import type { HExpdBuffCell } from './HExpdBuffCell';
import { HeroExpdCmd } from './HeroExpdCmd';
import type { GotBuff } from './HeroExpdManager';

const FLIGHT = 600;
const GROWTH = 300;
const REST = 200;

/** One of the talismans that were found. Who looks away is asked again later. */
export class HExpdBuffSelector extends ManagerBase<yuanzheng8UI> {
  constructor() {
    super(yuanzheng8UI);
  }

  protected override initPanel(): void {
    const { imgAdptBg, listBuffs } = this._ui;
    UIStage.getMe().setFree(this);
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
    this._flyToPurse(buff);
    this.closeMe();
  }

  /** A copy of the card goes where all talismans are kept. */
  private _flyToPurse(buff: GotBuff): void {
    const { cellTemplate, selectedIndex } = this._ui.listBuffs;
    const cell = this._ui.listBuffs.getCell(selectedIndex);
    const way = SysRef.heroExpdManager.uiLoader?.view;
    if (!way || !cell || !cellTemplate) return;
    const { btnSkills } = way;
    const card = way.addChild(scenes.build(cellTemplate) as HExpdBuffCell);
    card.dataSource = buff;
    card.mouseEnabled = false;
    Object.assign(card, cell.localToLocal(0, 0, way));
    const rest = (): void => void Tween.to(btnSkills, { scaleX: 1, scaleY: 1 }, REST);
    const grow = (): void => void Tween.to(btnSkills, { scaleX: 1.5, scaleY: 1.5 }, GROWTH, { complete: rest });
    const endOffsetX = btnSkills.width / 2;
    const endOffsetY = btnSkills.height / 2;
    const props = { scaleX: 0, scaleY: 0 };
    UITools.flyUI(card, btnSkills, {
      duration: FLIGHT,
      endOffsetX,
      endOffsetY,
      props,
      delOnCompleted: true,
      onCompleted: grow,
    });
  }
}
