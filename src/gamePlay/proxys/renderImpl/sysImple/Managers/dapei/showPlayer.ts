/*
 * Writes name, power, level and portrait into a cell. FriendsBox and TeamBox each map their own
 * data to the shape used here, so both kinds of row look alike.
 */
import type { Holds, Label, Picture } from '#engine';
import { FeatureTool, StrTools, SysRef, setTexts, Texts } from '#game';
import type { Int64 } from '#netData';

interface Player {
  readonly name: string;
  readonly score: Int64;
  readonly headId: number;
  readonly frameId: number;
  readonly level: number;
}

/**
 * Describes just the nodes needed, so a cell of another class fits if its layout has them. The two
 * pictures must sit inside boxHead.
 */
type PlayerCell = Holds<{
  readonly labName: Label;
  readonly labScore: Label;
  readonly labLevel: Label;
  readonly boxHead: Holds<{ readonly imgHead: Picture; readonly imgBorder: Picture }>;
}>;

/** Writes who a cell is about. */
export function showPlayer({ nodes }: PlayerCell, { frameId, headId, level, name, score }: Player): void {
  // The score is first shortened to currency text and then put into the localized power text.
  setTexts(nodes, {
    labName: SysRef.othersManager.getPlatformName(name),
    labScore: StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(score)]),
    labLevel: `${level}`,
  });
  const head = nodes.boxHead;
  FeatureTool.setPortrait(head.nodes.imgHead, head.nodes.imgBorder, headId, frameId);
}
