/*
 * Fills a tip from the weapon's template and from the values handed in as `_info`, without asking
 * what the player owns. Empty sections are hidden after their texts have been fitted.
 */
import { TipsBase } from '#game';
import { cangbingtips2UI } from '#views';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import type { ShownWeapon } from './WeaponStoreIconBox';

/** Tells of a weapon as it could become. */
export class WeaponStoreShenbingShowTips extends TipsBase<cangbingtips2UI, ShownWeapon> {
  constructor() {
    super(cangbingtips2UI);
  }

  protected override renderInfo(): void {
    const { _info: weapon, _ui } = this;
    const tpl = WeaponStoreBasicsTpl.queryByID(weapon.id);
    if (!tpl) return;
    // The spread comes first, so `click` is false here even if the weapon handed in says
    // otherwise.
    _ui.boxItem.dataSource = { ...weapon, click: false };
    _ui.labName.text = tpl.name;
    _ui.labDesc.innerHTML = tpl.desc;
    _ui.labExclu.innerHTML = tpl.excluDesc.join('<br/>');
    _ui.labAwake.innerHTML = tpl.awakeDesc;
    for (const text of [_ui.labDesc, _ui.labExclu, _ui.labAwake]) this.fit(text);
    _ui.boxExclu.visible = tpl.excluDesc.length > 0;
    _ui.boxAwake.visible = tpl.awakeDesc !== '';
  }
}
