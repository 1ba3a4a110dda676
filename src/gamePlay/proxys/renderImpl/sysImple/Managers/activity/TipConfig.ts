/** A red dot that a window works out by itself, for one of its tabs or, with `subType` -1, for a main type. */
interface TipRule {
  readonly mainType: number;
  readonly subType: number;
  readonly red: boolean;
  /** What the server says still counts beside it. */
  readonly isNeedOriginRed: boolean;
}

export interface TipConfig {
  /** For the window's own dot. */
  readonly checkTip?: readonly TipRule[];
  /** For the same, when the server names types with something to claim. */
  readonly refreshTip?: readonly TipRule[];
  /** For the dots of its tabs. */
  readonly freshBottomViewRed?: readonly TipRule[];
}

/** What a window counts itself: dots of its tabs, any of which lights its own. `keeps` says that the server's dot counts, too. */
export function ownDots(
  mainType: number,
  keeps: boolean,
  tabs: readonly (readonly [subType: number, red: boolean, keeps: boolean])[],
): TipConfig {
  const whole = [{ mainType, subType: -1, red: tabs.some(([, red]) => red), isNeedOriginRed: keeps }];
  return {
    checkTip: whole,
    refreshTip: whole,
    freshBottomViewRed: tabs.map(([subType, red, isNeedOriginRed]) => ({ mainType, subType, red, isNeedOriginRed })),
  };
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
