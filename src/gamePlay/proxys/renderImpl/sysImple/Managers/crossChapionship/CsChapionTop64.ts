/*
 * Asks for the pairings of one stage and group, and draws them as a bracket. The two tabs
 * determine the request; opening picks the stage tab by how far the contest is, and each change of
 * tab leads to reqInfo(). The answer arrives in render(), which stores the pairings beside what it
 * draws, so that a press on a bout can find its pairing again. The commands, the stage and the
 * choice of first tab are protected getters that a subclass can replace.
 */
import type { stCrsChampionGroupInfo, stReturnCrsChampionGroupInfo } from '#netData';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { kuafuguanjunsai5UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { UIStage } from '../../UIStage';
import { isDecided } from '../chapionship/isDecided';
import type { BracketBout } from '../contest/BracketBox';
import { roundOfBout } from '../contest/BracketBox';
import type { Duelist } from '../contest/Duelist';
import { CsChapionRacePanel } from './CsChapionRacePanel';
import { CsPeriodType } from './CsPeriodType';
import { CsQuery } from './crossRules';
import { duelistOfSide } from './sides';

const neighbours = neighboursOf<{ readonly csChapion: { readonly data: { readonly actstage: number } | null } }>();

/** The bracket of a knockout between servers: the last 64 in groups of eight, and the last eight. */
export class CsChapionTop64 extends ManagerBase<kuafuguanjunsai5UI> {
  private _pairings: readonly stCrsChampionGroupInfo[] = [];

  constructor() {
    super(kuafuguanjunsai5UI);
  }

  protected override initManager(): void {
    // The names of the commands are read once, when this runs; a getter that changes its answer
    // later has no effect here.
    this.followOpen({ [this.noticeName]: this.render, [this.turnName]: this.reqInfo });
  }

  /** The command that tells how far the contest is. */
  protected get turnName(): '31.92' | '31.185' {
    return '31.92';
  }

  /** The command that brings a group. */
  protected get noticeName(): '31.94' | '31.187' {
    return '31.94';
  }

  get isTop64(): boolean {
    return this._ui.tabStage.selectedIndex === 0;
  }

  protected get _selectedGroup(): number {
    // Groups count from 1, tabs from 0. The last eight are a single group, whatever the hidden
    // group tab says.
    return this.isTop64 ? this._ui.tabGroup.selectedIndex + 1 : 1;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabStage.on('select', this, this.tabChange);
    this._ui.tabGroup.on('select', this, this.reqInfo);
    this._ui.boxBracket.on('lookAtBout', this, this._look);
  }

  protected override afterOpen(): void {
    const { tabStage } = this._ui;
    const stage = Number(this.showsLast);
    // A tab that stands there already is not set again, so its handler is called by hand;
    // otherwise the change of index leads to tabChange().
    if (tabStage.selectedIndex === stage) this.tabChange();
    else tabStage.selectedIndex = stage;
  }

  /** The last eight have met: they come first, else the groups. */
  protected get showsLast(): boolean {
    // Without data the contest counts as waiting, which is 0, so the groups come first. Stages 3
    // and 4 give the last eight.
    return (neighbours.csChapion.data?.actstage ?? CsPeriodType.WAIT) >= CsPeriodType.TOP_8;
  }

  tabChange(): void {
    this._ui.tabGroup.visible = this.isTop64;
    this.keepAsking(this.reqInfo);
  }

  reqInfo(): void {
    // The third group of the last 64 asks with 3 and 2, the last eight with 1 and 3.
    this.sendRpcNotice('31.95', { nType: CsQuery.ET_GROUP, nParm1: this._selectedGroup, nParm2: this._stage });
  }

  /** Shows a pairing in detail. */
  lookAt(battleTmpId: number): void {
    // Set before the request, so that it holds when the answer comes.
    CsChapionRacePanel.getMe().isTop = true;
    this.sendRpcNotice('31.95', { nType: CsQuery.ET_CELLDETAIL, nParm1: battleTmpId });
  }

  protected get _stage(): number {
    // Tab 0 gives 2, tab 1 gives 3: this needs the two stages to follow each other in
    // CsPeriodType.
    return this._ui.tabStage.selectedIndex + CsPeriodType.TOP_64;
  }

  /** Its pairings come round by round. */
  protected render({ infos, stage }: stReturnCrsChampionGroupInfo): void {
    // An answer for the other stage, asked for before the tab changed, is dropped.
    if (stage !== this._stage) return;
    // Same order as the bouts below, since _look() uses one index for both.
    this._pairings = infos;
    this._ui.boxBracket.dataSource = infos.map(
      ({ leftSide, rightSide, winside }, at): BracketBout => ({
        sides: [this._duelistOf(leftSide, 'leftSide'), this._duelistOf(rightSide, 'rightSide')],
        winSide: isDecided(winside) ? winside : -1,
        round: `${CsPeriodType.getRoundDesc(stage)} · ${roundOfBout(at)}`,
        action: '看对阵',
        isAhead: !isDecided(winside),
      }),
    );
  }

  private _duelistOf(side: stCrsChampionGroupInfo['leftSide'], name: string): Duelist | null {
    const who = side && duelistOfSide(side);
    // A side without a name is reported but still drawn; a missing side is just null.
    if (who && !who.name)
      NetUtils.submitErrorInfo(`CsChapionTop64Cell.dataSource 错误日志:\n[value.${name}]${JSON.stringify(side)}`);
    return who;
  }

  private _look(at: number): void {
    const pairing = this._pairings[at];
    // The pairing is tested first, so an index without one never reaches the bout. An undecided
    // bout has -1 and gets the message.
    if (pairing && this._ui.boxBracket.dataSource[at]!.winSide >= 0) this.lookAt(Number(pairing.battleTmpId));
    else SendMsgTools.messageLocalText(Texts.UNDECIDED);
  }
}
