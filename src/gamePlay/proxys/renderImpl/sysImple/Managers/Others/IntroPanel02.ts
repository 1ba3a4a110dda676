/*
 * Lists names in a small window. `showIntro` keeps the helpers and opens the panel, and
 * `afterOpen` turns them into rows.
 */
import { tishi02UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

interface Helper {
  readonly yzname: string;
}

/** Who of the guild has helped. */
export class IntroPanel02 extends ManagerBase<tishi02UI> {
  private _info: readonly Helper[] = [];

  constructor() {
    super(tishi02UI);
  }

  showIntro(list: readonly Helper[]): void {
    // Has to be set before `openMe`, as `afterOpen` reads it.
    this._info = list;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.listName.array = this._info.map(({ yzname }) => ({ name: yzname }));
  }
}
