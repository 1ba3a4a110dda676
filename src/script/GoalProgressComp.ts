import { Component, Label } from '#engine';
import { getFirstChildByName } from '../game/orv/render/sysTools/utils/ui/findNodes';

/** Two labels that show how far something has come. */
export class GoalProgressComp extends Component {
  _currentName = 'labCurrent';
  _goalName = 'labGoal';
  _currentColorPositive = '#5a5a5a';
  _currentColorNegative = '#D52A29';

  /** `overflow` also shows more than the goal. */
  setProgress(current: number, goal: number, options: { readonly overflow?: boolean } = {}): void {
    const labCurrent = getFirstChildByName(this.owner, this._currentName, Label);
    const labGoal = getFirstChildByName(this.owner, this._goalName, Label);
    if (labGoal) labGoal.text = `${goal}`;
    if (!labCurrent) return;
    labCurrent.text = `${options.overflow ? current : Math.min(current, goal)}`;
    labCurrent.color = current >= goal ? this._currentColorPositive : this._currentColorNegative;
  }
}
