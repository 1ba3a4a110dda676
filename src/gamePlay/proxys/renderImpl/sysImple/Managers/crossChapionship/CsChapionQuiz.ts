import type { stReturnCrsChampionGuessInfo } from '#netData';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { kuafuguanjunsai1UI } from '#views';
import { neighboursOf } from '../../neighboursOf';
import { BettingPanel } from '../chapionship/BettingPanel';
import type { RaceSide } from '../chapionship/ChapionRaceBox';
import { isDecided } from '../chapionship/isDecided';
import { PeriodType } from '../chapionship/PeriodType';
import { CoinType } from '../economy/CoinType';
import { MapActType } from '../Others/MapActType';
import { CsPeriodType } from './CsPeriodType';
import { CsQuery, FIGHTS, ORIGIN } from './crossRules';
import { PairingFight } from './PairingFight';
import { campsOf } from './sides';

const GUESSING = 2;
const NONE = 2;

const neighbours = neighboursOf<{ readonly csChapion: { readonly chapionOpen: boolean } }>();

/** The pairing of a round on which spectators bet. */
export class CsChapionQuiz extends BettingPanel<kuafuguanjunsai1UI> {
  protected _info: stReturnCrsChampionGuessInfo | null = null;
  /** The most rounds of a fight. */
  protected _maxRound = 0;
  private _fight: PairingFight | null = null;

  constructor() {
    super(kuafuguanjunsai1UI);
  }

  protected override initManager(): void {
    this.follow({ '31.102': ({ leftval, rightval }) => this.refreshPop(leftval, rightval) });
  }

  get view(): kuafuguanjunsai1UI {
    return this._ui;
  }
  /** The kind of its records, and where a replay leads back to. */
  get fightType(): number {
    return FIGHTS;
  }
  get operType(): number {
    return ORIGIN;
  }
  /** It shows how the round before has ended. */
  get isPast(): boolean {
    return this._info?.briefinginfo?.roundstage === CsPeriodType.OVER;
  }
  /** Whether the contest is held now. */
  protected get isHeld(): boolean {
    return neighbours.csChapion.chapionOpen;
  }
  /** New fights play without being asked for. */
  protected get playsItself(): boolean {
    return this.isHeld;
  }

  showPanel(info: stReturnCrsChampionGuessInfo): void {
    this._info = info;
    if (this.isOpen) this.renderPanel();
    else this.openMe();
  }

  autoEnterFight(): void {
    if (this._record.enter(this._info)) this.renderPanel();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._maxRound = TplTable.getTbl(InsTpl).getFirstTplInfo({ mapActType: MapActType.CHAPIONSHIP })?.maxRound ?? 0;
  }

  protected override afterOpen(): void {
    this.renderPanel();
    this._first = false;
    if (!this.isHeld) this._ui.labTime.text = this._ui.labRoundPeriod.text = '';
  }

  renderPanel(): void {
    const { _info: info, _ui } = this;
    const { briefinginfo: pairing } = info ?? {};
    if (!info || !pairing) return;
    this.coinNum = CoinType.getCoinNum(WealthType.JJ_POINTS);
    _ui.boxLeft.dataSource = this.leftInfo;
    _ui.boxRight.dataSource = this.rightInfo;
    _ui.imgRound.text = CsPeriodType.getRoundDesc(pairing.stage);
    _ui.imgGrade.text = PeriodType.getRoundPeriod(pairing.round);
    _ui.labRoundPeriod.text = CsPeriodType.getRoundPeriodDesc(pairing.roundstage);
    _ui.labRound.text = `最多${this._maxRound}回合`;
    _ui.labRound.visible = _ui.labbg.visible = !isDecided(this.leftInfo?.win ?? NONE);
    _ui.btnLook.gray = _ui.btnData.gray = !Number(pairing.fightId);
    this.renderBets(info.myside === NONE ? null : info.myside, '已押他');
    this.refreshPop(Number(info.leftval), Number(info.rightval));
  }

  protected get leftInfo(): RaceSide | null {
    return this._sides?.[0] ?? null;
  }
  protected get rightInfo(): RaceSide | null {
    return this._sides?.[1] ?? null;
  }
  protected get opponents() {
    const { leftPlayer, rightPlayer } = this._info?.briefinginfo ?? {};
    return [leftPlayer?.playerinfo?.onlyid, rightPlayer?.playerinfo?.onlyid];
  }
  protected get takesBets(): boolean {
    return this._info?.briefinginfo?.roundstage === GUESSING;
  }

  /** Without any bet the bar stands at once. */
  protected override moves(total: number): boolean {
    return total > 0 && super.moves(total);
  }

  protected override readonly placed = (nval: number, side: number): void => {
    const battleTmpId = Number(this._info?.briefinginfo?.battleTmpId ?? 0);
    this.sendRpcNotice('31.103', { side, nval, battleTmpId });
  };

  /** The fight (0) or its statistics (1). */
  protected fightReq(type: number): void {
    this._record.show(this._info, type ? 0 : 1);
  }

  protected reqRecord(): void {
    this.sendRpcNotice('31.95', { nType: CsQuery.ET_MYGUESS });
  }

  private get _record(): PairingFight {
    this._fight ??= new PairingFight(this.fightType, this.operType);
    return this._fight;
  }

  private get _sides(): readonly [RaceSide, RaceSide] | null {
    const { _info: info } = this;
    return info?.briefinginfo ? campsOf(info.briefinginfo, this._record.winsideOf(info, this.playsItself)) : null;
  }
}
