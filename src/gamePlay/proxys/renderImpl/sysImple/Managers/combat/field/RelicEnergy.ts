import type { zhandouUI } from '#views';

/** More than the row holds says nothing more. */
const MOST = 4;

/** What main characters cast their arts with. */
export class RelicEnergy {
  private _mine = 0;
  private _foes = 0;

  constructor(private readonly _ui: zhandouUI) {}

  get mine(): number {
    return this._mine;
  }
  set mine(value: number) {
    this._mine = value;
    this._ui.listMyEnergy.array = marks(value);
  }

  get foes(): number {
    return this._foes;
  }
  set foes(value: number) {
    this._foes = value;
    this._ui.listFoeEnergy.array = marks(value);
  }

  /** For the sides whose main characters take part. */
  show(left: boolean, right: boolean): void {
    this._ui.boxMyRelic.visible = left;
    this._ui.boxFoeRelic.visible = right;
  }

  clean(): void {
    this.show(false, false);
    this.mine = this.foes = 0;
  }
}

const marks = (energy: number): object[] => Array.from({ length: Math.min(MOST, energy) }, () => ({}));
