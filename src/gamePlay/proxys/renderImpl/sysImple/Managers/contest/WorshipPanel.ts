import type { PointerInput } from '#engine';
import type { Int64 } from '#netData';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { pk9UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

/** One of the first three, whom others worship. */
export interface Idol {
  /** Their place, from 1. */
  readonly id: number;
  readonly name: string;
  readonly onlyid: Int64;
  /** How often others have done it. */
  readonly worship: number;
  /** The player has done it today. */
  readonly hasWorShip: boolean;
}

const NOBODY = '虚位以待';

/** The first three of a contest, to be worshipped once a day. */
export abstract class WorshipPanel<T extends Idol = Idol> extends ManagerBase<pk9UI> {
  private _idols: readonly (T | null)[] = [];

  constructor() {
    super(pk9UI);
  }

  /** Asks the server. */
  protected abstract honour(idol: T): void;

  /** Worships the one in this place, from 0. */
  reqWorShip(index: number): void {
    const idol = this._idols[index];
    if (idol && !idol.hasWorShip) this.honour(idol);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    if (name.startsWith('btnWorship')) this.reqWorShip(Number(name.at(-1)));
  }

  protected render(idols: readonly (T | null)[]): void {
    this._idols = idols;
    const { _ui } = this;
    const places = [
      [_ui.box0, _ui.btnWorship0, _ui.labWorship0, _ui.imgTip0],
      [_ui.box1, _ui.btnWorship1, _ui.labWorship1, _ui.imgTip1],
      [_ui.box2, _ui.btnWorship2, _ui.labWorship2, _ui.imgTip2],
    ] as const;
    for (const [i, [box, button, labCount, tip]] of places.entries()) {
      const idol = idols[i] ?? null;
      box.dataSource = idol ?? { name: NOBODY, bodyId: 0 };
      button.visible = !!idol;
      button.disabled = !idol || idol.hasWorShip || `${idol.onlyid}` === `${MyLogicData.roleOnlyId}`;
      tip.visible = !button.disabled;
      button.label = idol?.hasWorShip ? '已膜拜' : '膜拜';
      labCount.text = `${idol?.worship ?? 0}`;
    }
  }
}
