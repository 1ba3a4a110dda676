import { SysRef, TipsBase } from '#game';
import { cangbingzhuanshuUI } from '#views';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';

/** What only this weapon can do. */
export class WeaponStoreExcluPanel extends TipsBase<cangbingzhuanshuUI, number> {
  constructor() {
    super(cangbingzhuanshuUI);
  }

  openPanel(shenbingid: number): void {
    this.open(shenbingid);
  }

  protected override renderInfo(): void {
    const { _info: id, _ui } = this;
    const star = SysRef.weaponStoreMan.getShenBingDic(id)?.star ?? 0;
    const lines = WeaponStoreBasicsTpl.queryByID(id)?.excluDesc ?? [];
    _ui.listAttr.array = lines.map((desc, index) => ({ index, star, desc }));
    this.fit(_ui.listAttr);
  }
}
