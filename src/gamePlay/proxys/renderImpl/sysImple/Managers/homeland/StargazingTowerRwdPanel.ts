import { ItemTpl, ManagerBase, UIStage } from '#game';
import { cangbingjiangliUI } from '#views';
import { StargazingTowerTpl } from './StargazingTowerTpl';

const qualityOf = (item: number): number => ItemTpl.queryByID(item)?.quality ?? 0;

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
    const { minimum = 0, name = '', showRwd = [] } = StargazingTowerTpl.of(this._pool, this._level) ?? {};
    _ui.labTitle.text = this._title;
    _ui.labBox.text = `${name} ${this._level + 1}阶`;
    _ui.labWishRate.text = minimum ? `每${minimum}次必有一次满池星光` : '';
    _ui.listItem.array = showRwd
      .map(([dwBaseId = 0, dwCount = 1, chance = 0]) => ({ dwBaseId, dwCount, percentage: chance / 100 }))
      .sort((a, b) => qualityOf(b.dwBaseId) - qualityOf(a.dwBaseId) || a.dwBaseId - b.dwBaseId);
  }
}
