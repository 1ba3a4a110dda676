/*
 * Shows the bracket of one camp at a time, with a tab for each camp. Choosing a tab sets `_camp`,
 * empties the bracket and keeps asking for the battles; `_render` takes the answers for that camp
 * and `_fill` turns them into bouts. `_battles` holds the same pairings in the same order as the
 * bracket, so that a tap on a bout finds its battle by index.
 */
import type { BracketBout, Duelist } from '#game';
import { ManagerBase, SendMsgTools, StrTools, Texts, UIStage } from '#game';
import type { pbCampSupremeOperate, pbFightBriefing, stCampSupremeBattleInfo } from '#netData';
import { zhenyingzhizun8UI } from '#views';
import { CampSupremeCmd } from './CampSupremeCmd';
import { SBRaceInfoPanel } from './SBRaceInfoPanel';
import { SupremeCourseTpl } from './SupremeCourseTpl';
import { CAMPS, FightStatus, SupremeAsk } from './supremeRules';

/** In a bracket. */
const FINAL = 6;

/** The last eight of each camp. */
export class SupremeBatGroup extends ManagerBase<zhenyingzhizun8UI> {
  private _camp = CAMPS[0];
  private _battles: readonly stCampSupremeBattleInfo[] = [];

  constructor() {
    super(zhenyingzhizun8UI);
  }

  /** Without a camp it begins with the first one. */
  open(info: { readonly camp: number } | null): void {
    this._camp = info?.camp ?? CAMPS[0];
    this.openMe();
  }

  protected override initManager(): void {
    // A change in the contest's state asks at once, so the bracket needn't wait for the next
    // regular request.
    this.followOpen({ [CampSupremeCmd.OPERATE]: this._render, [CampSupremeCmd.CHAMPION_STATUS_SYNC]: this._ask });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // The tabs stand in the order of `CAMPS`, so the index of a tab is the index of its camp.
    this._ui.tabStage.on('select', this, (index: number) => this._show(CAMPS[index]));
    this._ui.boxBracket.on('lookAtBout', this, this._look);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // A camp that isn't in `CAMPS` gives -1, which becomes the first tab.
    const index = Math.max(0, CAMPS.indexOf(this._camp));
    // Setting the index that is already selected brings no `select`, so the camp is shown directly
    // then. In the other case the tab's handler calls `_show`, and calling it here too would ask
    // twice.
    if (this._ui.tabStage.selectedIndex === index) this._show(this._camp);
    else this._ui.tabStage.selectedIndex = index;
  }

  private _show(camp: number): void {
    this._camp = camp;
    // The pairings of the camp shown before must not stand under this tab until the answer comes.
    this._fill([]);
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.BattleMap, camp: this._camp });
  }

  private _render({ camp, operate, ret, stageinfo }: pbCampSupremeOperate): void {
    // The battle tab sends the same request, and an answer may come after the player has moved on
    // to another tab. Only one for the camp now shown is drawn.
    if (ret || operate !== SupremeAsk.BattleMap || camp !== this._camp) return;
    this._fill(stageinfo.flatMap(({ roundinfo }) => roundinfo.flatMap(({ battleinfo }) => battleinfo)));
  }

  private _fill(battles: readonly stCampSupremeBattleInfo[]): void {
    this._battles = battles;
    // `winSide` is 0 for the left, 1 for the right and -1 while nobody has won.
    this._ui.boxBracket.dataSource = battles.map(
      ({ briefing, fightstatus, stage }): BracketBout => ({
        sides: [duelistOf(briefing?.leftPlayer), duelistOf(briefing?.rightPlayer)],
        winSide: fightstatus === FightStatus.LEFT || fightstatus === FightStatus.RIGHT ? fightstatus - 1 : -1,
        round: SupremeCourseTpl.nameOf(stage),
        action: '看对阵',
      }),
    );
  }

  private _look(at: number): void {
    const battle = this._battles[at];
    // Both ids must be there and not 0. An index without a battle fails here too and gets the same
    // message.
    const areKnown = [battle?.leftplayer, battle?.rightplayer].every((player) => Number(player?.onlyid ?? 0));
    if (battle && areKnown) SBRaceInfoPanel.getMe().showInfo(battle);
    else SendMsgTools.messageLocalText(Texts.NO_PAIR_YET);
  }

  /** The last fight, once it is known. */
  get final(): stCampSupremeBattleInfo | undefined {
    // Eight players fight four, then two, then one battle, so the last stands at index 6. With
    // fewer battles in the list this is undefined.
    return this._battles[FINAL];
  }
}

/**
 * An empty place stays null. The score is turned into a number once for `power` and once for the
 * text that the player reads.
 */
const duelistOf = (player: pbFightBriefing['leftPlayer'] | undefined): Duelist | null =>
  player
    ? {
        name: player.name,
        power: Number(player.fightscore),
        look: player.headid,
        note: StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(player.fightscore))]),
      }
    : null;
