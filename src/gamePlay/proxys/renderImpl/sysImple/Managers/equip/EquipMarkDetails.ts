import type { AttrPair } from '#game';
import { ManagerBase, UIStage } from '#game';
import { mingke2UI } from '#views';
import { EquipMarkTip } from './EquipMarkTip';
import { EquipMarkTpl } from './EquipMarkTpl';

/** An entry with its points, and the row that shows it. */
export interface EchoLine extends AttrPair {
  readonly tpl: EquipMarkTpl;
}
const EFFECTS = 0;

/** The entries of all gear of a hero: their points, what these give, and all that there is. */
export class EquipMarkDetails extends ManagerBase<mingke2UI> {
  private _echo: readonly AttrPair[] = [];

  constructor() {
    super(mingke2UI);
  }

  /** By entry. */
  openByDict(dict: Readonly<Record<number, number>>): void {
    this.openByEchoArr(Object.entries(dict).map(([type, value]) => ({ type: Number(type), value })));
  }

  openByEchoArr(list: readonly AttrPair[]): void {
    this._echo = list;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.tabEcho.on('select', this, this._render);
    _ui.listEcho.on('select', this, (index: number) => {
      const line = _ui.listEcho.array[index];
      _ui.listEcho.selectedIndex = -1;
      if (!line) return;
      if (_ui.tabEcho.selectedIndex === EFFECTS) EquipMarkTip.getMe().showEffect(line);
      else EquipMarkTip.getMe().showIntro(line.tpl);
    });
  }

  protected override afterOpen(): void {
    this._ui.tabEcho.selectedIndex = EFFECTS;
    this._render();
  }

  private _render(): void {
    const { labNone, listEcho, tabEcho } = this._ui;
    const isOwn = tabEcho.selectedIndex === EFFECTS;
    listEcho.array = isOwn ? this._own : handbook();
    listEcho.scrollTo(0);
    labNone.visible = !listEcho.array.length;
  }

  /** Each with the level that its points reach, or the first one while they reach none. */
  private get _own(): EchoLine[] {
    return this._echo.flatMap((entry) => {
      const tpl = EquipMarkTpl.getByCondition(entry.type, entry.value) ?? EquipMarkTpl.getByLevAndId(entry.type, 1);
      return tpl ? [{ ...entry, tpl }] : [];
    });
  }
}

const handbook = (): EchoLine[] =>
  [...EquipMarkTpl.getAll()]
    .sort((a, b) => a.id - b.id || a.lev - b.lev)
    .map((tpl) => ({ type: tpl.id, value: 0, tpl }));
