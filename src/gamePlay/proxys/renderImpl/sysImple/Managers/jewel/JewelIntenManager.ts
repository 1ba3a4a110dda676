import { CardTool, SendMsgTools } from '#game';
import { yibaoqianghuaUI } from '#views';
import { JewelIntenTpl } from './JewelIntenTpl';
import type { Stage } from './JewelRaise';
import { JewelRaise } from './JewelRaise';
import type { Treasure } from './Treasure';
import { ownTreasure, powerOf } from './Treasure';

/** Raises the level of a treasure. */
export class JewelIntenManager extends JewelRaise<yibaoqianghuaUI> {
  constructor() {
    super(yibaoqianghuaUI);
  }

  protected override initManager(): void {
    super.initManager();
    CardTool.bindBounsAttrByID(this.getAttrsByID, this);
    this.follow({
      '3.107': ({ thecode }) => {
        SendMsgTools.msgByOper('3.107', thecode);
        if (!thecode) this.raised();
      },
    });
  }

  /** Of a hero's own treasure. */
  getAttrsByID(onlyId: number) {
    const card = CardTool.getCard(onlyId);
    const own = card && ownTreasure(card);
    return own ? (JewelIntenTpl.of(own.dwBaseId, own.param1)?.attrs ?? []) : [];
  }

  getJewelCP(jewel: Treasure): number {
    return powerOf(jewel);
  }

  protected levelOf({ param1 }: Treasure): number {
    return param1;
  }
  protected stageOf({ dwBaseId }: Treasure, level: number): Stage | null {
    const row = JewelIntenTpl.of(dwBaseId, level);
    return row && { cost: row.cost, copies: row.noumenonCost, note: row.buffDesc2 };
  }
  protected raisedTo(treasure: Treasure, level: number): Treasure {
    return { ...treasure, param1: level };
  }
  protected wordsOf(level: number): string {
    return `${level}级`;
  }
  protected send({ itemId, onlyId }: Treasure, costcardonlyid: number[]): void {
    this.sendRpcNotice('3.106', { cardonlyid: onlyId, costcardonlyid, itemonlyid: itemId });
  }
}
