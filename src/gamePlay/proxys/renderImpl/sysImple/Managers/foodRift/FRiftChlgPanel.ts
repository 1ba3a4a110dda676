/*
 * Lets the player pick a hero for one foe and sends the fight request. The foe comes through
 * showFoe(), the team through updateTroopsInfo(), but the selection itself belongs to
 * FRiftManager. A tap on a hero therefore goes to the manager, which passes the team back here and
 * so causes the new drawing.
 */
import type { Holds, Label } from '#engine';
import type { LivingHero } from '#game';
import { ManagerBase, StrTools, SysRef, UIStage } from '#game';
import { dreamland3UI } from '#views';
import type { Foe } from './Foe';
import { FRiftCmd } from './FRiftCmd';

/** One hero is sent to one foe. */
export class FRiftChlgPanel extends ManagerBase<dreamland3UI> {
  private _foe: Foe | null = null;
  private _troops: readonly LivingHero[] = [];

  constructor() {
    super(dreamland3UI);
  }

  showFoe(foe: Foe): void {
    this._foe = foe;
    this.openMe();
  }

  updateTroopsInfo(troops: readonly LivingHero[]): void {
    this._troops = troops;
    // The team is kept even while closed, since afterOpen() draws from it.
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnChlg.on('click', this, this._fight);
    _ui.listFellows.on('select', this, (index: number) => {
      const hero = this._troops[index];
      if (hero && hero.life > 0) SysRef.fRiftManager.heroSelected(index);
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    const { _foe: foe, _troops: troops, _ui } = this;
    if (!foe) return;
    const chosen = SysRef.fRiftManager.selectedIndex;
    // With nobody left standing the index is -1, so hero is undefined and the challenge button
    // gives way to the no-combat state.
    const hero = troops[chosen];
    _ui.listFellows.array = [...troops];
    _ui.listFellows.selectedIndex = chosen;
    _ui.btnChlg.visible = !!hero;
    _ui.stateNoCombat.visible = !hero;
    _ui.imgFoeIcon.skin = `icon/${foe.borderRes}`;
    _ui.progFoeHP.value = foe.life;
    write(_ui.boxCard2, foe.tpl.name, foe.tpl.cp);
    _ui.imgMyIcon.visible = !!hero;
    _ui.progMyHP.value = hero?.life ?? 0;
    // Strength is weighed by remaining life: 1000 power at half life counts as 500.
    _ui.labSelectedCP.text = hero ? advice(hero.card.Cp * hero.life, foe.tpl.cp * foe.life) : '';
    write(_ui.boxCard1, hero?.card.Tpl.name ?? '', hero?.card.Cp ?? 0);
    _ui.imgMyIcon.canOperate = false;
    if (hero) _ui.imgMyIcon.dataSource = { dwBaseId: 0, dwCount: 1, card: hero.card };
  }

  private _fight(): void {
    const hero = this._troops[SysRef.fRiftManager.selectedIndex];
    if (!hero || !this._foe) return;
    // Put together before closing, so the request doesn't depend on what closing changes.
    const asked = { cardOnlyId: hero.card.OnlyID, monsterId: this._foe.tpl.id };
    this.closeMe();
    // A round through all foes leaves this on true; a single fight has to set it back before
    // asking.
    SysRef.fRiftField.resultOnly = false;
    SysRef.fRiftField.open2Combat = true;
    this.sendRpcNotice(FRiftCmd.REQ_CHLG, asked);
  }
}

type Fighter = Holds<{ readonly labName: Label; readonly labPower: Label }>;

function write({ nodes }: Fighter, name: string, power: number): void {
  nodes.labName.text = name;
  nodes.labPower.text = power ? `战力 ${StrTools.getCurrencyStr(Math.round(power))}` : '';
}

/**
 * Against 1000, an own strength of 1300 is called certain, 900 even and 800 too weak, as both
 * bounds are strict.
 */
const advice = (own: number, theirs: number): string =>
  own > theirs * 1.2 ? '看起来十拿九稳' : own > theirs * 0.8 ? '势均力敌，气血会少不少' : '对面更强，最好换一位';
