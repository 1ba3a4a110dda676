/*
 * Shows one weapon, owned or not, and offers the steps open to it. The tip holds nothing but the
 * weapon's id: each render reads the armoury and the templates anew. Raising is handed to
 * `WeaponStoreShenbingUpPanel`, while activation and ways to get pieces go to `weaponStoreMan`;
 * each of these buttons then closes the tip.
 */
import { AttrType, SysRef, TipsBase } from '#game';
import { cangbingtipsUI } from '#views';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreShenbingUpPanel } from './WeaponStoreShenbingUpPanel';
import { WeaponStoreUplvlTpl } from './WeaponStoreUplvlTpl';
import { canActivate, readinessOf } from './weaponReadiness';

/** Tells of a divine weapon, and leads to what can be done with it. */
export class WeaponStoreShenbingTips extends TipsBase<cangbingtipsUI, number> {
  constructor() {
    super(cangbingtipsUI);
  }

  private get _shenbingid(): number {
    return this._info;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    // The position in this array is the tab that the panel opens on: 0 level, 1 star, 2 awakening.
    // Changing the order would lead buttons to the wrong tab.
    for (const [tab, button] of [_ui.btnUpLvl, _ui.btnUpStar, _ui.btnAwake].entries())
      button.on('click', this, () => {
        WeaponStoreShenbingUpPanel.getMe().openPanel(this._shenbingid, tab);
        this.closeMe();
      });
    _ui.btnGetWay.on('click', this, () => {
      SysRef.weaponStoreMan.showWays(this._shenbingid);
      this.closeMe();
    });
    _ui.btnAlive.on('click', this, () => {
      SysRef.weaponStoreMan.activate(this._shenbingid);
      this.closeMe();
    });
  }

  protected override renderInfo(): void {
    const { _shenbingid: id, _ui } = this;
    const { armoury } = SysRef.weaponStoreMan;
    const tpl = WeaponStoreBasicsTpl.queryByID(id);
    if (!tpl) return;
    const own = armoury.get(id);
    const { maxStar = 1 } = WeaponStoreUplvlTpl.queryByID(id) ?? {};
    const lev = own?.lvl ?? 1;
    // A weapon not owned is drawn with level 0 and star 0, though its attributes are still listed
    // below.
    _ui.boxItem.dataSource = { id, lev: own?.lvl ?? 0, star: own?.star ?? 0, maxStar };
    _ui.labName.text = tpl.name;
    _ui.labLvl.text = own ? `${lev}级` : '尚未合成';
    _ui.listAttrs.array = AttrType.getRoundAttrs(armoury.attrsOf(id));
    _ui.htmlDesc.innerHTML = tpl.excluDesc.join('<br/>');
    _ui.htmlDesc3.innerHTML = tpl.awakeDesc;
    _ui.htmlDesc5.innerHTML = tpl.desc;
    this.fit(_ui.listAttrs);
    for (const text of [_ui.htmlDesc, _ui.htmlDesc3, _ui.htmlDesc5]) this.fit(text);
    _ui.boxExcluAttr1.visible = tpl.excluDesc.length > 0;
    _ui.boxAwakeAttr1.visible = tpl.awakeDesc !== '';
    _ui.labAwake1.text = own?.awake ? '已觉醒' : '未觉醒';
    const [level, star, awakening] = readinessOf(armoury, id);
    Object.assign(_ui.imgLevHot, { visible: level });
    Object.assign(_ui.imgStarHot, { visible: star });
    Object.assign(_ui.imgAwakeHot, { visible: awakening });
    const canMake = canActivate(armoury, id);
    _ui.boxUse1.visible = own !== null;
    // Awakening is shown for an owned weapon that has an awakening text and isn't awakened yet.
    _ui.boxUse3.visible = own !== null && tpl.awakeDesc !== '' && !own.awake;
    _ui.boxUse2.visible = own === null;
    _ui.btnAlive.disabled = !canMake;
    _ui.imgAliveHot.visible = canMake;
    // Pieces held against those that activation takes: 12 held of 30 reads 12/30.
    _ui.labPieces.text = `${armoury.piecesOf(id)}/${tpl.activeItem[1]}`;
  }
}
