/*
 * Shows one side of a finished fight: its heroes as cards, its strength and whether it won. The
 * heroes come as ids, so a new card is made from each.
 */
import { Box } from '#engine';
import { CardTool, StrTools, UITools } from '#game';

interface FoughtTeam {
  /** Heroes, by their forms. */
  readonly cards: readonly number[];
  readonly win: boolean;
  readonly left: boolean;
  readonly isRobot: boolean;
  readonly zhenfaType: number;
  readonly scoreVal: number;
}

/** One side of a fight that is over. */
export class ZhuwangTeamBox extends Box<FoughtTeam> {
  override set dataSource(team: FoughtTeam) {
    super.dataSource = team;
    if (!team) return;
    const { cards, scoreVal, win } = team;
    this.nodes.cards.array = cards.map((id) => CardTool.getNewCard(id));
    this.nodes.cp.text = StrTools.getCurrencyStr(scoreVal);
    // The view is picked by its name in the layout, so "win" and "lose" must exist there.
    UITools.showViewSwitcherByName(this.nodes.res, win ? 'win' : 'lose');
  }
}
