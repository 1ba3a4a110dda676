/*
 * Shows one outing place in two states, depending on whether whoIsAt finds somebody there. While
 * it is empty, the player picks one of the free beauties and sends her; while it is taken, a
 * countdown runs until she can be welcomed home. The buttons only send requests: the state turns
 * when beautyChanged brings new data and _render runs. In between, _showTime keeps the clock and
 * the buttons up to date each second.
 */
import { ManagerBase, MyLogicData, SysRef, TimerServer, UIStage } from '#game';
import { meiren5UI } from '#views';
import { BeautyOper } from './beautyRules';
import { BeautyAdvTpl } from './tpl/BeautyAdvTpl';
import type { BeautySpotTpl } from './tpl/BeautySpotTpl';
import type { BeautyTpl } from './tpl/BeautyTpl';

const SECOND = 1000;
const HOUR = 3600;
/** What each place looks like, by its number. */
const pictures: Readonly<Record<number, string>> = {
  1: 'ui/banner/banner_reeds.webp',
  2: 'ui/banner/banner_tide.webp',
  3: 'ui/banner/banner_market.webp',
  4: 'ui/banner/banner_lanterns.webp',
  5: 'ui/banner/banner_skySail.webp',
  6: 'ui/banner/banner_blossoms.webp',
};

/** One outing: who goes, or how it fares. */
export class BeautySpotPanel extends ManagerBase<meiren5UI> {
  private _spot!: BeautySpotTpl;

  constructor() {
    super(meiren5UI);
  }

  protected override initManager(): void {
    this.followOpen({ beautyChanged: this._render });
  }

  open(spot: BeautySpotTpl): void {
    // Set before opening, since _who and _free read it as soon as afterOpen draws.
    this._spot = spot;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnGo.on('click', this, () => {
      // The row number is looked up in _free again, so the list must be drawn in that same order.
      // With no row chosen nothing is sent.
      const parm1 = this._free[_ui.listBeauty.selectedIndex]?.id;
      if (parm1) this.sendRpcNotice('2.136', { theoptype: BeautyOper.SEND, parm1, parm2: this._spot.id });
    });
    _ui.btnGet.on('click', this, () => {
      this.sendRpcNotice('2.136', { theoptype: BeautyOper.WELCOME, parm1: this._who });
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    this._ui.listBeauty.selectedIndex = 0;
    this._render();
    this.every(SECOND, this._showTime);
  }
  private get _who(): number {
    return SysRef.beautyOuting.whoIsAt(this._spot.id);
  }
  /** Those who would come, the ones who like it first. */
  private get _free(): readonly BeautyTpl[] {
    const { beautyManager } = SysRef;
    const { con, playid } = this._spot;
    // The sort is stable: with playid 1 and beauties whose likeSpot is 2, 1 and 3, the second
    // comes first and the other two keep their order.
    return beautyManager.beautys
      .filter(({ id }) => !beautyManager.dataOf(id)?.spot && beautyManager.getBeautyHgLev(id) >= con)
      .toSorted((a, b) => Number(b.likeSpot === playid) - Number(a.likeSpot === playid));
  }

  private _render(): void {
    const { _spot: spot, _ui, _who: who } = this;
    const { beautyManager } = SysRef;
    _ui.labTitle.text = spot.name;
    _ui.labScene.text = spot.sceneName;
    _ui.imgPlace.skin = pictures[spot.playid];
    _ui.listRwd.array = spot.rwd;
    _ui.labEnergy.text = `${spot.energy}`;
    _ui.boxChoose.visible = !who;
    _ui.boxAway.visible = who > 0;
    if (who) {
      const tpl = beautyManager.getTpl(who)!;
      _ui.imgHead.resID = tpl.rHead;
      _ui.labWho.text = tpl.name;
      const adventures = beautyManager.dataOf(who)?.advs ?? [];
      _ui.listAdv.array = adventures.map((id) => ({ labText: BeautyAdvTpl.nameOf(id) }));
    } else {
      _ui.listBeauty.array = this._free.map((tpl) => ({ tpl, lev: beautyManager.getBeautyHgLev(tpl.id) }));
    }
    this._showTime();
  }

  private _showTime(): void {
    const { _spot: spot, _ui, _who: who } = this;
    // Seconds left by the server's clock. With an end of 1000 at 940, 60 remain and 00:01:00
    // shows; from 1000 on the text stays at zero and btnGet appears, without waiting for a
    // message.
    const rest = who ? (SysRef.beautyManager.dataOf(who)?.end ?? 0) - MyLogicData.data.srvSysSec : 0;
    _ui.labTime.text = who
      ? TimerServer.formatByMiniSec('[hh]:[mm]:[ss]', Math.max(0, rest) * SECOND, true)
      : `${spot.time / HOUR}小时`;
    _ui.btnGo.visible = !who;
    _ui.btnGo.disabled = !this._free.length;
    _ui.btnGet.visible = who > 0 && rest <= 0;
  }
}
