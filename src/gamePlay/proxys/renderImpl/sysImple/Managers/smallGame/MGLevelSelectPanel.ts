import { ManagerBase, UIStage } from '#game';
import { xiaoyouxi1UI } from '#views';
import { MGBaseTpl } from './MGBaseTpl';
import { MGLevelTpl } from './MGLevelTpl';

/** The levels of a small game. */
export class MGLevelSelectPanel extends ManagerBase<xiaoyouxi1UI> {
  private _info = { gameId: 1 };

  constructor() {
    super(xiaoyouxi1UI);
  }

  open(info: { readonly gameId: number }): void {
    this._info = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
  }

  protected override initManager(): void {
    this.followOpen({ '28.253': this._render });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { gameId } = this._info;
    this._ui.labTitle.text = MGBaseTpl.getTplByGameId(gameId)?.name ?? '';
    this._ui.list.array = MGLevelTpl.getTplsByGameId(gameId);
  }
}
