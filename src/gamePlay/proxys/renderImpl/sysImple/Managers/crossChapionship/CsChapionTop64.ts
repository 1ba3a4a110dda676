import type { stReturnCrsChampionGroupInfo } from '#netData';
import { kuafuguanjunsai5UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { UIStage } from '../../UIStage';
import { CsChapionRacePanel } from './CsChapionRacePanel';
import { CsPeriodType } from './CsPeriodType';
import { CsQuery } from './crossRules';

const neighbours = neighboursOf<{ readonly csChapion: { readonly data: { readonly actstage: number } | null } }>();

/** The bracket of a knockout between servers: the last 64 in groups of eight, and the last eight. */
export class CsChapionTop64 extends ManagerBase<kuafuguanjunsai5UI> {
  constructor() {
    super(kuafuguanjunsai5UI);
  }

  protected override initManager(): void {
    this.followOpen({ [this.noticeName]: this.render });
  }

  /** The command that brings a group. */
  protected get noticeName(): '31.94' | '31.187' {
    return '31.94';
  }

  get isTop64(): boolean {
    return this._ui.tabTop.selectedIndex === 0;
  }

  protected get _selectedGroup(): number {
    return this.isTop64 ? this._ui.tabGroup.selectedIndex + 1 : 1;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabTop.on('select', this, this.tabChange);
    this._ui.tabGroup.on('select', this, this.reqInfo);
  }

  protected override afterOpen(): void {
    this.tabChange();
    if (this.showsLast) this._ui.tabTop.selectedIndex = 1;
  }

  /** The last eight have met: they come first. */
  protected get showsLast(): boolean {
    return (neighbours.csChapion.data?.actstage ?? CsPeriodType.WAIT) >= CsPeriodType.TOP_8;
  }

  tabChange(): void {
    this._ui.tabGroup.visible = this.isTop64;
    this.reqInfo();
  }

  reqInfo(): void {
    this.sendRpcNotice('31.95', { nType: CsQuery.ET_GROUP, nParm1: this._selectedGroup, nParm2: this._stage });
  }

  /** Shows a pairing in detail. */
  lookAt(battleTmpId: number): void {
    CsChapionRacePanel.getMe().isTop = true;
    this.sendRpcNotice('31.95', { nType: CsQuery.ET_CELLDETAIL, nParm1: battleTmpId });
  }

  protected get _stage(): number {
    return this._ui.tabTop.selectedIndex + CsPeriodType.TOP_64;
  }

  /** Its pairings come round by round, as the boxes are numbered. */
  protected render({ infos, stage }: stReturnCrsChampionGroupInfo): void {
    if (stage !== this._stage) return;
    const { _ui } = this;
    const boxes = [_ui.box1, _ui.box2, _ui.box3, _ui.box4, _ui.box5, _ui.box6, _ui.box7];
    for (const [i, box] of boxes.entries()) box.dataSource = { pairing: infos[i] ?? null, bracket: this };
  }
}
