/** A red dot that a window works out by itself, for one of its tabs or, with `subType` -1, for a main type. */
export interface TipRule {
  readonly mainType: number;
  readonly subType: number;
  readonly red: boolean;
  /** What the server says still counts beside it. */
  readonly isNeedOriginRed: boolean;
}

export interface TipConfig {
  /** For the window's own dot. */
  readonly checkTip?: readonly TipRule[];
  readonly refreshTip?: readonly TipRule[];
  /** For the dots of its tabs. */
  readonly freshBottomViewRed?: readonly TipRule[];
}

/** With these rules, is the dot on that the server left `own`? */
const withRules = (rules: readonly TipRule[], own: boolean): boolean =>
  rules.length ? rules.some(({ isNeedOriginRed, red }) => red || (isNeedOriginRed && own)) : own;

export const dotOfType = (rules: readonly TipRule[] = [], type: number, own: boolean): boolean =>
  withRules(
    rules.filter(({ mainType }) => mainType === type),
    own,
  );

export const dotOfTab = (rules: readonly TipRule[] = [], type: number, subType: number, own: boolean): boolean =>
  withRules(
    rules.filter((rule) => rule.mainType === type && rule.subType === subType),
    own,
  );
