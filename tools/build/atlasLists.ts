/** Which pieces an atlas holds. Those in none are files of their own. */
export const atlasLists: Readonly<Record<string, RegExp>> = {
  /** Loaded at the start. */
  baseUI: /^(?!nav|entry|burst|city)/,
  /** Shown by the login, before the base atlas is there. */
  denglu:
    /^(btn-(?!arrow|plus|minus|round)|check|radio|(sub)?tab|field|title-label|dialog|row|card|panel|pill|progress|spinner|toast|band|shield|red-dot|lamp|divider|shade|badge|entry-(mail|friends|settings))/,
  zhujiemian: /^(nav|entry|city)/,
};

/** The atlas that a panel must have before it shows; none if the base atlas, which is always there, has all its pieces. */
export function atlasOf(scene: string): string | undefined {
  const pieces = [...scene.matchAll(/"ui\/kit\/([\w$-]+)\.png"/g)].map(([, piece]) => piece);
  const missing = pieces.find((piece) => !atlasLists.baseUI.test(piece));
  return missing && Object.keys(atlasLists).findLast((atlas) => atlasLists[atlas].test(missing));
}
