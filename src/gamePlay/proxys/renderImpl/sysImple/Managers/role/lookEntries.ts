import type { CretRow } from '#game';
import { CardTool, CardTpl, MyLogicData, StrTools, SysRef, ZhuJueWaiXianTpl } from '#game';
import type { FeatureTpl } from './FeatureTpl';
import { LookKind, FeatureTpl as Looks } from './FeatureTpl';

const NEEDS = 1564; // 需要拥有皮肤：&0&

/** A look that can be chosen. */
export interface LookEntry {
  readonly tpl: FeatureTpl;
  /** The hero who unlocks it. */
  readonly fellow: CretRow | null;
}

/** All that there are pictures and models for. */
export const lookEntries = (): LookEntry[] =>
  Looks.all().flatMap((tpl) => {
    const fellow = tpl.cardID ? CardTpl.queryByID(tpl.cardID) : null;
    const isKnown = tpl.free || tpl.type !== LookKind.HERO || fellow;
    return tpl.uiModel && isKnown && (tpl.sceneModel || tpl.type === LookKind.ROLE) ? { tpl, fellow } : [];
  });

export function isUnlocked({ tpl }: LookEntry): boolean {
  if (tpl.free) return true;
  if (tpl.type === LookKind.ROLE) return SysRef.zhujueSkin.isAct(tpl.roleFashion);
  if (tpl.type === LookKind.SKIN) return tpl.reqFashion.some((skin) => SysRef.cardFeatureTip.isActivedOnce(skin));
  return CardTool.getCards().some(({ Sign, Star }) => Sign === tpl.reqCond && Star >= tpl.reqLevel);
}

/** What a locked one waits for. */
export function needsOf({ fellow, tpl }: LookEntry): string {
  if (tpl.type === LookKind.ROLE) return ZhuJueWaiXianTpl.queryByID(tpl.roleFashion)?.condition ?? '';
  const names =
    tpl.type === LookKind.SKIN
      ? [...new Set(tpl.reqFashion.map((skin) => SysRef.cardFeatureTip.nameOf(skin)))].join('、')
      : `${CardTool.starWords(tpl.reqLevel)}${fellow?.name ?? ''}`;
  return tpl.type === LookKind.SKIN ? StrTools.getLocalText(NEEDS, [names]) : `需要拥有：${names}`;
}

/** The worn one first, then those that can be worn. */
export function sortLooks(entries: readonly LookEntry[], worn: number): LookEntry[] {
  const rank = new Map(entries.map((entry) => [entry, entry.tpl.id === worn ? 0 : isUnlocked(entry) ? 1 : 2]));
  return entries.toSorted(
    (a, b) =>
      rank.get(a)! - rank.get(b)! ||
      Number(!!a.fellow) - Number(!!b.fellow) ||
      (a.fellow?.quality ?? 0) - (b.fellow?.quality ?? 0) ||
      a.tpl.id - b.tpl.id,
  );
}

export const wornLook = (): number => MyLogicData.role.feature.model ?? 0;
