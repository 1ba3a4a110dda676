import type { ItemEntry } from '#game';
import { GamePlayTpl, PickPanel, ReturnsPanel, SendMsgTools, StrTools, SysRef, WealthType } from '#game';
import type { Int64 } from '#netData';
import type { Antique } from './Antique';

const PRICE = 606; // 古玩重置的鸣玉
const RESET = 1163; // 重置后古玩恢复初始等级，并返还全部材料。它吃下的古玩打开后，才知道认哪一族。
const RESERVED = 1155; // 该古玩正在参与兑换活动，无法选择
const GIVES = 987; // 将获得：

/** Whether the exchange event holds an antique: it can't be used up. */
export function isReserved(antique: Antique, tip = false): boolean {
  const isHeld = SysRef.chipManager.isReserved(antique);
  if (isHeld && tip) SendMsgTools.messageLocalText(RESERVED);
  return isHeld;
}

/** Makes an antique as it was found, and gives back what went into it: the server has said what that is. */
export function askReset(onlyid: Int64, items: readonly ItemEntry[]): void {
  const cost = { dwBaseId: WealthType.YB, dwCount: GamePlayTpl.queryValueByID(PRICE) };
  ReturnsPanel.getMe().ask({ title: '古玩重置', act: '重置', words: StrTools.toStr(RESET), items, cost }, () =>
    SysRef.chipManager.reqBack(onlyid),
  );
}

/** Chooses what to resolve, beginning with this one, and shows what that gives. */
export function resolveAntiques(first: Antique): void {
  const all = SysRef.chipManager.canConvertBag();
  PickPanel.getMe().choose(
    {
      title: '分解古玩',
      none: '',
      all,
      chosen: all.filter((each) => `${each.i64Id}` === `${first.i64Id}` && !isReserved(each)),
      isBusy: isReserved,
    },
    (chosen) => {
      if (!chosen.length) return;
      ReturnsPanel.getMe().ask(
        { title: '分解古玩', act: '分解', words: StrTools.getLocalText(GIVES), items: returnsOf(chosen) },
        () => SysRef.chipManager.reqResolve(chosen.map(({ chipInfo }) => chipInfo.onlyid)),
      );
    },
  );
}

function returnsOf(antiques: readonly Antique[]): ItemEntry[] {
  const counts = new Map<number, number>();
  for (const { dwBaseId, dwCount } of antiques.flatMap(({ chipTpl2 }) => chipTpl2.itemBack))
    counts.set(dwBaseId, (counts.get(dwBaseId) ?? 0) + dwCount);
  return [...counts].map(([dwBaseId, dwCount]) => ({ dwBaseId, dwCount }));
}
