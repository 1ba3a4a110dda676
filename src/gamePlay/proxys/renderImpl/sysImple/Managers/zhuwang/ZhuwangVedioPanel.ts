/*
 * Asks for the series on each opening and lists them when message 65.6 comes. `recordOf` turns
 * messages into what the cells need, and gives null for those without both sides, which drop out.
 */
import { ManagerBase, MyLogicData, SysRef, UIStage } from '#game';
import type { pbZhuwangRecord } from '#netData';
import { zhengba6UI } from '#views';
import { faced } from './ZhuwangRankPanel';
import type { SeriesRecord } from './ZhuwangVedioCell';
import { ZhuwangAsk } from './zhuwangRules';

/** The player's last series, and those of others against them. */
export class ZhuwangVedioPanel extends ManagerBase<zhengba6UI> {
  constructor() {
    super(zhengba6UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '65.6': ({ infos }) => {
        this._ui.listRecord.array = infos.flatMap((record) => recordOf(record) ?? []);
      },
    });
  }

  /**
   * Read straight from the list, which is their only store here: it holds what the last message
   * brought.
   */
  get records(): readonly SeriesRecord[] {
    return this._ui.listRecord.array;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    SysRef.zhuwang.ask(ZhuwangAsk.RECORDS);
  }
}

function recordOf({ dTime, details, leftInfo, nVal, rightInfo, winside }: pbZhuwangRecord): SeriesRecord | null {
  if (!leftInfo || !rightInfo) return null;
  // Ids are compared as text, so a different number type on one side doesn't matter.
  const isMe = `${leftInfo.onlyId}` === `${MyLogicData.roleOnlyId}`;
  return { dTime: Number(dTime), details, isMe, leftInfo: faced(leftInfo), nVal, rightInfo: faced(rightInfo), winside };
}
