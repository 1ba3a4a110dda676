/*
 * Lists the charms on heroes and in the bag, and opens the details of the one that is tapped. The
 * store of `fateManager` owns them; `renderInfo` reads it on opening and again when the bag or the
 * pets change while the panel is open.
 */
import { GamePlayTpl, SysRef, TipsBase } from '#game';
import { yunshitips3UI } from '#views';
import type { Charm } from './Charm';
import { byWorth } from './Charm';
import { FateTips } from './FateTips';

const CAPACITY = 80; // 运势行囊的容量

/** All charms that the player has, those that heroes wear first. */
export class FateBagTips extends TipsBase<yunshitips3UI, null> {
  /**
   * In the same order as `listCharm`, whose index picks from it.
   */
  private _charms: readonly Charm[] = [];

  constructor() {
    super(yunshitips3UI);
  }

  protected override initManager(): void {
    this.followOpen({ fateBagRefresh: this.renderInfo, petRefresh: this.renderInfo });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { listCharm } = this._ui;
    listCharm.on('select', this, (index: number) => {
      listCharm.selectedIndex = -1;
      const charm = this._charms[index];
      if (charm) FateTips.getMe().open(charm);
    });
  }

  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    const { store } = SysRef.fateManager;
    const { bag, worn } = store;
    // Sorted apart, so a plain charm that is worn still comes before a rare one in the bag.
    // `toSorted` makes copies and leaves the store's order alone.
    this._charms = [...worn.toSorted(byWorth), ...bag.toSorted(byWorth)];
    this._ui.listCharm.array = this._charms.map((charm) => ({
      charm,
      wearer: store.wearerOf(charm.onlyId)?.Name ?? '',
    }));
    // Worn charms take no room: 12 in the bag and 5 on heroes count as 12.
    this._ui.labSize.text = `${bag.length}/${GamePlayTpl.queryValueByID(CAPACITY)}`;
  }
}
