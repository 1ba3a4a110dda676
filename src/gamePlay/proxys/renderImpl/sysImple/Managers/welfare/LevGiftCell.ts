import type { ActivitySubTpl, PerkLook } from '#game';
import { GameAction, MyLogicData, PerkRow, StrTools, SysRef } from '#game';

/** A gift for a level of the player. */
export interface LevGift {
  readonly tpl: ActivitySubTpl;
  /** How often it can still be had. */
  readonly val: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

const LEFT = 2289; // 还可领&0&次
const TO_STAGES = 901;

export const canTake = ({ canGet, hasGet, val }: LevGift): boolean => canGet && !hasGet && val !== 0;

/** Claims it, or leads to where levels are gained. */
export class LevGiftCell extends PerkRow<LevGift> {
  override set dataSource(gift: LevGift) {
    super.dataSource = gift;
    if (!gift) return;
    // Until then the row says how many levels are missing.
    this.nodes.num.visible = gift.canGet && !gift.hasGet;
    this.nodes.num.text = StrTools.getLocalText(LEFT, [gift.val]);
  }

  protected override lookOf(gift: LevGift): PerkLook {
    const { hasGet, tpl } = gift;
    const level = Math.min(MyLogicData.getLevel(), tpl.param1);
    return {
      text: `${tpl.desc} (${level}/${tpl.param1})`,
      items: tpl.rwd0,
      progress: [level, tpl.param1],
      state: hasGet ? 'got' : canTake(gift) ? 'ready' : 'open',
    };
  }
  protected override claim({ tpl }: LevGift): void {
    SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
  }
  protected override go(): void {
    GameAction.doAction(TO_STAGES);
  }
}
