/*
 * Shows the foes of a stage beside the player's line-up and starts the battle. The server's answer
 * enters through showStageInfo, which keeps it and then repaints or opens the panel. Painting the
 * foes ends in renderTeam, which the expedition manager also calls by itself when new wounds
 * arrive.
 */
import { AdvFmtType, ItemTool, keepTick, ManagerBase, MyLogicData, StrTools, SysRef, UIStage } from '#game';
import type { stSyncExpeditionAdversaryData } from '#netData';
import { yuanzheng6UI } from '#views';
import { livingHeroes } from './MarchHeroes';

/** Who bars the way, and who would go against them. */
export class HExpdStagePanel extends ManagerBase<yuanzheng6UI> {
  private _foes: stSyncExpeditionAdversaryData | null = null;

  constructor() {
    super(yuanzheng6UI);
  }

  showStageInfo(foes: stSyncExpeditionAdversaryData): void {
    this._foes = foes;
    // An open panel is repainted in place. A closed one opens only while the expedition panel is
    // open, so a late answer doesn't pop up after the player has left.
    if (this.isOpen) this._render();
    else if (SysRef.heroExpdManager.isOpen) this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnFmt.on('click', this, () => SysRef.heroExpdManager.openFormat());
    _ui.btnChlg.on('click', this, this._challenge);
    keepTick(_ui.checkSkip, 'expeditionSkips', (on) => (SysRef.heroExpdField.resultOnly = on));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  /** The line-up or its wounds have changed. */
  renderTeam(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const team = SysRef.advFmtManager.getCardsOfType(AdvFmtType.HERO_EXPEDITION);
    _ui.labMyName.text = MyLogicData.name;
    _ui.listMyFmt.array = livingHeroes(team);
    _ui.labNoFmt.visible = team.length === 0;
    _ui.labMyCP.text = StrTools.getCurrencyStr(Math.round(team.reduce((sum, { Cp }) => sum + Cp, 0)));
  }

  private _render(): void {
    const { _foes: foes, _ui } = this;
    if (!foes) return;
    // The part after the first space is the title; a name without a space is shown whole.
    const [place, name = place] = foes.szName.split(' ');
    _ui.labStageName.text = name;
    _ui.labFoeName.text = '对面';
    _ui.labFoeCP.text = StrTools.getCurrencyStr(Number(foes.fightscore));
    _ui.listTargets.array = [...foes.heros];
    _ui.listRwds.array = ItemTool.srv2Client(foes.items).map((ctn) => ({ ctn }));
    _ui.btnChlg.disabled = !SysRef.heroExpdManager.checkCanMove2(foes.subID, foes.pos);
    this.renderTeam();
  }

  /** Who has no line-up yet makes one first. */
  private _challenge(): void {
    const { heroExpdField, heroExpdManager } = SysRef;
    // Relies on showStageInfo having run. The place is read now, so an answer for another stage
    // can't redirect a line-up that is saved later.
    const { pos, subID } = this._foes!;
    const go = (): void => {
      // Set before the move is sent, so the flag already stands when the server answers.
      heroExpdField.open2Combat = true;
      heroExpdManager.sendMove2(subID, pos);
    };
    if (SysRef.advFmtManager.getCardsOfType(AdvFmtType.HERO_EXPEDITION).length) go();
    else heroExpdManager.openFormat(go, true);
  }
}
