import { ManagerBase, UIStage } from '#game';
import { xunxian1UI } from '#views';
import type { MilestoneLine } from './questRules';

/** The milestones of a track. */
export abstract class MilestonePanel extends ManagerBase<xunxian1UI> {
  private _title = '';
  private _lines: readonly MilestoneLine[] = [];

  constructor() {
    super(xunxian1UI);
  }

  open(title: string): void {
    this._title = title;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  set lines(lines: readonly MilestoneLine[]) {
    this._lines = lines;
    if (this.isOpen) this._render();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    this._ui.labPanelTitle.text = this._title;
    this._ui.rewards.array = [...this._lines];
  }
}
