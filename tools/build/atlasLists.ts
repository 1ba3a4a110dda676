/** Which pieces an atlas holds that no earlier one has. Those in none are files of their own. */
const atlasLists: Readonly<Record<string, RegExp>> = {
  /** For the login. The game goes on using it. */
  denglu:
    /^(btn-(?!arrow|plus|minus|round)|check|radio|(sub)?tab|field|title-label|dialog|row|card|panel|pill|progress|spinner|toast|band|shield|(red|quiet)-dot|lamp|divider|shade|badge|entry-(mail|friends|settings))/,
  /** Only panels show these: they come after the city. */
  panels:
    /^(tip-head|say|camp|job|rank|place|cell-(locked|empty-dark)|mark-(again|auction|defence|heart|rank|record|thumb|war|worship))/,
  /** Loaded beside the login. */
  baseUI: /^(?!nav|entry|burst|city|wheel)/,
  zhujiemian: /^(nav|entry|city)/,
};
/** Always there when a panel shows. */
const BASE = ['denglu', 'panels', 'baseUI'];

export const atlases = Object.keys(atlasLists);

export const atlasOfPiece = (piece: string): string | undefined =>
  atlases.find((atlas) => atlasLists[atlas].test(piece));

/** The atlas that a panel must have before it shows; none if those that are always there have all its pieces. */
export function atlasOf(scene: string): string | undefined {
  return [...scene.matchAll(/"ui\/kit\/([\w$-]+)\.png"/g)]
    .map(([, piece]) => atlasOfPiece(piece))
    .find((atlas) => atlas && !BASE.includes(atlas));
}
