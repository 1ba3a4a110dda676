import type { View } from '#engine';
import type { CountComp } from '#src/game/orv/render/sysTools/comp/CountComp';
import type { GoalView } from './GoalTab';
import { GoalTab } from './GoalTab';

type StockedView = GoalView & { readonly itemCount: CountComp };

/** An event with goals that bring one item: it shows how many the player has. */
export abstract class StockedGoals<V extends StockedView = StockedView & View> extends GoalTab<V> {
  protected override renderPanel(): void {
    super.renderPanel();
    const { itemCount } = this._ui;
    const item = Number.parseInt(this.goals[0]?.tpl.rwd0 ?? '', 10);
    itemCount.visible = !!item;
    if (item) itemCount.id = item;
  }
}
