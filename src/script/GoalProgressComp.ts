import { Component } from '#engine';

/** Two labels that show how far something has come. */
export declare class GoalProgressComp extends Component {
  _currentName: string;
  _goalName: string;
  _currentColorPositive: string;
  _currentColorNegative: string;
  /** `overflow` also shows more than the goal. */
  setProgress(current: number, goal: number, options?: { readonly overflow?: boolean }): void;
}
