/*
 * Fills a list with live previews of the models or effects found among the resource files,
 * narrowed by a text filter. The tab and the filter aren't copied: _shown works out the visible
 * ids from them whenever it is read, and list rows, cells and choices use its indexes. A chosen
 * row goes to the callback as kind and id.
 */
import type { moxingziyuanUI } from '#editorViews';
import type { Box, Holds } from '#engine';
import { Rectangle } from '#engine';
import { ResGetTools } from '#game';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';

/** Figures and effects are larger than their cells. */
const SCALE = 0.5;

/** All models or all effects, alive. */
export class ResourceList {
  /**
   * Index 0 holds the models, 1 the effects; empty until the list is first shown, then kept.
   */
  private _ids: readonly (readonly string[])[] = [];

  /** `choose` gets what the viewer loads. */
  constructor(
    private readonly _ui: moxingziyuanUI,
    private readonly _choose: (id: string) => void,
  ) {
    const { tabAllListType, iptAllListFilter, listAll } = _ui;
    tabAllListType.on('select', this, this._render);
    iptAllListFilter.on('change', this, this._render);
    listAll.onRender(this, this.renderAllList);
    listAll.on('select', this, this._select);
  }

  showAllList(): void {
    if (!this._ids.length) this._ids = ['avatar', 'effect'].map(idsIn);
    this._render();
  }

  renderAllList(cell: Holds<{ readonly boxContent: Box }>, index: number): void {
    const id = this._shown[index];
    const box = cell.nodes.boxContent;
    // A cell may be drawn again for another id, so its old figure is destroyed first.
    for (const old of [...box.children]) old.destroy();
    box.clip ??= new Rectangle(0, 0, box.width, box.height);
    if (this._showsEffects) {
      const effect = ResGetTools.playSkEffect(box, id, 'texiao', true);
      if (effect) effect.scaleX = effect.scaleY = SCALE;
      return;
    }
    const model = box.addChild(new DollUnit());
    model.resID = id;
    // In a cell of 80 by 100 the model stands at 40, 95: centred, just above the lower edge.
    Object.assign(model, { x: box.width / 2, y: box.height - 5, scaleX: SCALE, scaleY: SCALE });
  }

  private get _showsEffects(): boolean {
    return this._ui.tabAllListType.selectedIndex === 1;
  }

  private get _shown(): readonly string[] {
    const filter = this._ui.iptAllListFilter.text;
    return (this._ids[this._showsEffects ? 1 : 0] ?? []).filter((id) => id.includes(filter));
  }

  private _render(): void {
    this._ui.listAll.array = this._shown.map((id) => ({ labName: id }));
  }

  private _select(index: number): void {
    // Read before the selection is cleared, while index still belongs to the chosen row.
    const id = this._shown[index];
    this._ui.listAll.selectedIndex = -1;
    // The kinds run opposite to the tabs: effects are 0 and models 1, as ItemViewer expects.
    if (id) this._choose(`${this._showsEffects ? 0 : 1}_${id}`);
  }
}

/** The folders there, which have several files each. */
function idsIn(folder: string): string[] {
  // Files in one folder give the same name many times; the Set keeps it once.
  const ids = new Set(ResUrls.getMe().listed(new RegExp(`^/${folder}/([^/]+)/`)));
  // Numeric order puts 9 before 10.
  return [...ids].sort((a, b) => a.localeCompare(b, undefined, { numeric: true }));
}
