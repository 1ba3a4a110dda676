import { drawnPrizes, ManagerBase, UIStage, unpacked } from '#game';
import { cangbingjiangliUI } from '#views';
import { StargazingTowerTpl } from './StargazingTowerTpl';
import { StarPackTpl } from './StarPackTpl';

/** What the stars over a pool may answer, and how often. */
export class StargazingTowerRwdPanel extends ManagerBase<cangbingjiangliUI> {
  private _pool = 0;
  private _level = 0;
  private _title = '';

  constructor() {
    super(cangbingjiangliUI);
  }

  openPanel(pool: number, level: number, title: string): void {
    this._pool = pool;
    this._level = level;
    this._title = title;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    const { minimum = 0, name = '', packs = [] } = StargazingTowerTpl.of(this._pool, this._level) ?? {};
    _ui.labTitle.text = this._title;
    _ui.labBox.text = `${name} ${this._level + 1}阶`;
    _ui.labWishRate.text = minimum ? `每${minimum}次必有一次满池星光` : '';
    _ui.listItem.array = drawnPrizes(
      unpacked(
        packs.map(([item = 0, weight = 0]) => ({ item, count: 1, weight })),
        StarPackTpl.contentsOf,
      ),
    );
  }
}
