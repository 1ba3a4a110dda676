/*
 * Shows that a battle is lost and offers ways on: its statistics, or panels that help the player
 * to grow. `showPanel` keeps the mode, the battle and the callbacks, then opens; `afterOpen` fills
 * the screen from them. On closing, the field of that mode is left and the callbacks run. The
 * buttons for advice close the panel first and so take the same way out.
 */
import { jiesuan1UI } from '#views';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { InsTpl } from '../../../../logicImpl/types/tpl/InsTpl';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { openPanel } from '../funEntrance/openPanel';
import { EventSoundRes } from '../sound/EventSoundRes';
import { CombatStatisticsPanel } from './CombatStatisticsPanel';
import { BattlePanel } from './results/BattlePanel';
import { neighbours } from './results/neighbours';

/** A defeat: leads to what makes the player stronger. */
export class ChlgFailPanel extends BattlePanel<jiesuan1UI> {
  private _mapActType = 0;
  private _insID = -1;
  private _closed: readonly ((() => void) | null)[] = [];

  constructor() {
    super(jiesuan1UI);
    UIStage.getInstance().registerChlgRetPanel(this);
  }

  /** The callbacks run when it closes. */
  showPanel(
    mapActType: number,
    insID: number,
    _flag = false,
    firstCallback: (() => void) | null = null,
    secondCallback: (() => void) | null = null,
  ): void {
    // Closed before the fields change, while the type and callbacks of the former defeat still
    // stand.
    this.closeMe();
    this._mapActType = mapActType;
    this._insID = insID;
    this._closed = [firstCallback, secondCallback];
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnDone, btnFormat, btnHero, btnStatistics, btnStrong } = this._ui;
    UIStage.getInstance().setFree(this);
    btnDone.on('click', this, this.closeMe);
    btnStatistics.on('click', this, this._showStatistics);
    btnHero.on('click', this, () => this._advise('cardMain'));
    btnFormat.on('click', this, () => this._advise('cardFormatManager'));
    btnStrong.on('click', this, () => this._advise('beStrong'));
  }

  protected override afterOpen(): void {
    UIStage.getInstance().closeOtherChlgRetPanel(this);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.FAILED, true);
    const { btnDone, btnStatistics, labInsName } = this._ui;
    // A battle that the table lacks gets an empty name.
    labInsName.text = TplTable.getTbl(InsTpl).getTplInfo(this._insID)?.typeName ?? '';
    btnStatistics.visible = this._record !== null;
    // Without a record the statistics button is gone, and the remaining one moves to the middle.
    btnDone.centerX = btnStatistics.visible ? Number(btnDone.ui.centerX) : 0;
  }

  protected override afterClose(): void {
    const field = SysRef.combatChlgManager.getFieldByType(this._mapActType);
    // The argument equals the field's own state: an open field goes home and opens its mode's
    // panel, a closed one does neither.
    field?.checkCloseFieldRelative(field.isOpen);
    const closed = this._closed;
    // Emptied before the callbacks run: one that shows this panel again would otherwise lose the
    // callbacks it has just handed over.
    this._closed = [];
    for (const callback of closed) callback?.();
  }

  private get _record() {
    // `chlgInfo` is null once a battle has finished, while this record stays until the next one.
    return SysRef.combatChlgManager.getFieldByType(this._mapActType)?.lastChlgInfo ?? null;
  }

  private _showStatistics(): void {
    if (this._record) CombatStatisticsPanel.getMe().showStatistics(this._record);
  }

  /** After the battle has made room. */
  private _advise(name: 'beStrong' | 'cardFormatManager' | 'cardMain'): void {
    this.closeMe();
    openPanel(neighbours[name] ?? null);
  }
}
