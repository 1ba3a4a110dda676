import { drawnPrizes, ItemTpl, ManagerBase, StrTools, UIStage, unpacked } from '#game';
import { cangbingjiangliUI } from '#views';
import { StargazingTowerRewardTpl } from './StargazingTowerRewardTpl';
import { StargazingTowerTpl } from './StargazingTowerTpl';

const QUALITIES = 1905; // 珍品|灵品|仙品|圣品
/** The first of them. */
const LOWEST = 2;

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
    const row = StargazingTowerTpl.of(this._pool, this._level);
    const { name = '', reward = [] } = row ?? {};
    _ui.labTitle.text = this._title;
    _ui.labBox.text = `${name} ${this._level + 1}阶`;
    _ui.labWishRate.text = row ? sureOf(row) : '';
    _ui.listItem.array = drawnPrizes(
      unpacked(
        reward.map(([item = 0, weight = 0]) => ({ item, count: 1, weight })),
        StargazingTowerRewardTpl.contentsOf,
      ),
    );
  }
}

/** All that can come at the latest is of one quality, and as many of each. */
function sureOf({ burstification, minimum }: StargazingTowerTpl): string {
  const [best] = StargazingTowerRewardTpl.contentsOf(burstification);
  const quality = ItemTpl.queryByID(best?.item ?? 0)?.quality ?? 0;
  const name = StrTools.getLocalText(QUALITIES).split('|')[quality - LOWEST];
  return minimum && name ? `每${minimum}次必得${best.count}枚${name}星牌` : '';
}
