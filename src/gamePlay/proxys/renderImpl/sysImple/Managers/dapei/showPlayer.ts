import type { Sprite } from '#engine';
import { Label, Picture } from '#engine';
import { FeatureTool, StrTools, SysRef, Texts } from '#game';
import type { Int64 } from '#netData';

interface Player {
  readonly name: string;
  readonly score: Int64;
  readonly headId: number;
  readonly frameId: number;
  readonly level: number;
}

/** Writes who a cell is about. */
export function showPlayer(cell: Sprite, { frameId, headId, level, name, score }: Player): void {
  const texts = {
    labName: SysRef.othersManager.getPlatformName(name),
    labScore: StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(score)]),
    labLevel: `${level}`,
  };
  for (const [label, text] of Object.entries(texts)) cell.getChildByName(label, Label)!.text = text;
  const head = cell.getChildByName('boxHead')!;
  head.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(headId);
  FeatureTool.setCosPortBorder(head.getChildByName('imgBorder', Picture)!, frameId);
}
