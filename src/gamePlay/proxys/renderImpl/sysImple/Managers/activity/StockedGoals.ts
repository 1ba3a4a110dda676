import type { Box, Label, View } from '#engine';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import type { GoalView } from './GoalTab';
import { GoalTab } from './GoalTab';

type StockedView = GoalView & { readonly boxCount: Box; readonly itemCount: Label };

/** An event with goals that bring one item: it shows how many the player has. */
export abstract class StockedGoals<V extends StockedView = StockedView & View> extends GoalTab<V> {
  protected override renderPanel(): void {
    super.renderPanel();
    const { boxCount, itemCount } = this._ui;
    const item = Number(this.goals[0]?.tpl.rwd0.split('_')[0]);
    boxCount.visible = !!item;
    itemCount.text = item ? getCurrencyStr(QueryTools.getItemCountByID(item)) : '';
  }
}
