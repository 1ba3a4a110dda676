import type { PointerInput } from '#engine';
import type { stReturnCrsChampionBattleCell } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { guanjunsai2UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { UIStage } from '../../UIStage';
import { isDecided } from '../chapionship/isDecided';
import { PeriodType } from '../chapionship/PeriodType';
import { CsPeriodType } from './CsPeriodType';
import { FIGHTS, ORIGIN } from './crossRules';
import { PairingFight } from './PairingFight';
import { campsOf } from './sides';

interface Contest {
  readonly chapionOpen: boolean;
}
const neighbours = neighboursOf<{ readonly csChapion: Contest }>();

/** Two who meet in a knockout between servers: the player's own pairing, or one of the bracket. */
export class CsChapionRacePanel extends ManagerBase<guanjunsai2UI> {
  protected _info: stReturnCrsChampionBattleCell | null = null;
  private _isTop = false;
  private _fight: PairingFight | null = null;

  constructor() {
    super(guanjunsai2UI);
  }

  get view(): guanjunsai2UI {
    return this._ui;
  }
  get fightType(): number {
    return FIGHTS;
  }
  get operType(): number {
    return ORIGIN;
  }
  protected get chapion(): Contest {
    return neighbours.csChapion;
  }

  /** New fights of the player play without being asked for. */
  protected get playsItself(): boolean {
    return this.chapion.chapionOpen;
  }

  /** The next pairing is one of the bracket: its fight doesn't play by itself. */
  set isTop(isTop: boolean) {
    this._isTop = isTop;
  }

  showPanel(info: stReturnCrsChampionBattleCell): void {
    this._info = info;
    if (this.isOpen) this.renderPanel();
    else this.openMe();
  }

  autoEnterFight(): void {
    if (!this._isTop && this._record.enter(this._info)) this.renderPanel();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // It lies behind a number that isn't there yet.
    this._ui.labbg.visible = false;
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._isTop = false;
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnLook) this._record.show(this._info, 1);
    if (target === this._ui.btnData) this._record.show(this._info, 0);
  }

  protected renderPanel(): void {
    const { _info: info, _isTop: isTop, _ui } = this;
    const { briefinginfo: pairing, roundmax = 0, rounds = 0 } = info ?? {};
    if (!info || !pairing) return;
    const winside = this._record.winsideOf(info, this.playsItself && !isTop);
    const [left, right] = campsOf(pairing, winside);
    _ui.boxLeft.dataSource = left;
    _ui.boxRight.dataSource = right;
    _ui.btnLook.gray = _ui.btnData.gray = !Number(pairing.fightId);
    _ui.labPanelTitle.text = isTop ? '对阵' : '我的对阵';
    _ui.imgRound.text = CsPeriodType.getRoundDesc(pairing.stage);
    _ui.imgGrade.text = PeriodType.getRoundPeriod(pairing.round);
    _ui.labbg.visible = rounds > 0 && isDecided(winside);
    _ui.labRound.text = _ui.labbg.visible ? StrTools.getLocalText(Texts.ROUNDS, [`${rounds}/${roundmax}`]) : '';
    _ui.labRoundPeriod.visible = _ui.labTime.visible = !isTop && this.chapion.chapionOpen;
  }

  private get _record(): PairingFight {
    this._fight ??= new PairingFight(this.fightType, this.operType);
    return this._fight;
  }
}
