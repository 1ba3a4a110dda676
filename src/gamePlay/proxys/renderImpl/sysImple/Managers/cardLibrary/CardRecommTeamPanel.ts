import { ManagerBase, TplTable, UIStage } from '#game';
import { zhenrongtuijianUI } from '#views';
import type { ShownTeam } from './CardRecommBox';
import { CardRecommTeamTpl } from './CardRecommTeamTpl';
import { NewCardRecommPanel } from './NewCardRecommPanel';

const CLOSED = 238;
/** Around the text. */
const ROOM = 24;

/** Line-ups whose heroes play well together, for each part of the way. */
export class CardRecommTeamPanel extends ManagerBase<zhenrongtuijianUI> {
  /** The line-up that tells more, and how much room that takes. */
  private _open = { index: 0, height: 0 };
  private _type = 1;

  constructor() {
    super(zhenrongtuijianUI);
  }

  /** Opens at the line-ups of this type. */
  showPanel(type: number): void {
    this._type = type;
    this.openMe();
  }

  refreshList(index: number, height: number): void {
    this._open = index === this._open.index ? { index: 0, height: 0 } : { index, height };
    this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.listTeam.ownRowHeights = true;
    this._ui.btnHeroes.on('click', this, () => NewCardRecommPanel.getMe().openMe());
    this._ui.tabType.on('select', this, () => {
      this._type = this._ui.tabType.selectedIndex + 1;
      this._render();
      this._ui.listTeam.scrollTo(0);
    });
  }

  protected override afterOpen(): void {
    this._ui.tabType.selectedIndex = this._type - 1;
    this._render();
  }

  private _render(): void {
    const { height, index } = this._open;
    const teams = TplTable.getTbl(CardRecommTeamTpl).getFlattenList();
    this._ui.listTeam.array = teams
      .filter(({ type }) => type === this._type)
      .map((tpl): ShownTeam => {
        const isOpen = tpl.index === index;
        return { tpl, isOpen, height: CLOSED + (isOpen ? height + ROOM : 0) };
      });
  }
}
