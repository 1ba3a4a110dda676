/*
 * Asks for the draw log while the panel is open and shows the 28.183 reply as two lists, the
 * player's own prizes and those of others. Both pass through lineOf for their text.
 */
import { ItemTpl, ManagerBase, QualityType, StrTools, UIStage } from '#game';
import type { pbFruitMachineLog, stBaseItemInfo } from '#netData';
import { xianshizi133UI } from '#views';
import { FruiMachineType } from './FruiMachineType';

const OWN = 260; // &0&获得&1&
const OTHERS = 261; // &0&获得&1&

/** Who won what at the mill. */
export class FruitMachineRaffleRecordManager extends ManagerBase<xianshizi133UI> {
  constructor() {
    super(xianshizi133UI);
  }

  protected override initManager(): void {
    UIStage.getMe().setFree(this);
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ '28.183': this._show });
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('28.178', { queryType: FruiMachineType.queryLog });
  }

  private _show({ playerPrize, prizeInfo }: pbFruitMachineLog): void {
    this._ui.listSelfLog.array = playerPrize.map((prize) => lineOf(OWN, '', prize)).reverse();
    // Entries without a prize give an empty array, which flatMap drops, so no blank row is left.
    // Reversing puts the reply's last entry on top.
    this._ui.listSrvLog.array = prizeInfo
      .flatMap(({ playerName, prize }) => (prize ? lineOf(OTHERS, StrTools.foreignText(playerName), prize) : []))
      .reverse();
  }
}

function lineOf(text: number, name: string, { itemcount, itemid }: stBaseItemInfo): string {
  const item = ItemTpl.queryByID(itemid);
  const count = Number(itemcount);
  // The order matches the text's placeholders, so an own prize still passes an empty name first. A
  // count of 3 adds *3, a count of 1 adds nothing.
  const words = [
    name,
    `${item?.name ?? ''}${count > 1 ? `*${count}` : ''}`,
    QualityType.getColor(item?.quality ?? 0).slice(1),
  ];
  return StrTools.formatHTML(StrTools.getLocalText(text, words));
}
