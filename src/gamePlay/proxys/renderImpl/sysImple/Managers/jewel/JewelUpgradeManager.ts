import type { Obstacle } from '#game';
import { CardTool, SendMsgTools, StrTools, SysRef } from '#game';
import { yibaoUI } from '#views';
import { JewelIntenTpl } from './JewelIntenTpl';
import type { Stage } from './JewelRaise';
import { JewelRaise } from './JewelRaise';
import { JewelUpgradeTpl } from './JewelUpgradeTpl';
import type { Treasure } from './Treasure';
import { ownTreasure } from './Treasure';

const STEP = 966; // 升阶
const BREAK = 1637; // 突破
/** What the server answers while levels are missing. */
const NOT_FULL = 4;

/** Each tenth grade is a break-through. */
const GRADES = 10;

/** Raises the grade of a treasure whose level is the highest. */
export class JewelUpgradeManager extends JewelRaise<yibaoUI> {
  static override readonly FUN_ID = 140;

  constructor() {
    super(yibaoUI);
  }

  protected override initManager(): void {
    super.initManager();
    CardTool.bindBounsAttrByID(this.getAttrsByID, this);
    this.follow({
      '3.200': ({ thecode }) => {
        SendMsgTools.msgByOper('3.200', thecode);
        if (!thecode) this.raised();
      },
    });
  }

  /** Without a treasure it leads to those of the heroes. */
  override openMe(): boolean {
    return this._info ? super.openMe() : SysRef.jewelMan.openMe();
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(this.FUN_ID, true);
  }

  getAttrsByID(onlyId: number) {
    const card = CardTool.getCard(onlyId);
    const own = card && ownTreasure(card);
    return own ? (JewelUpgradeTpl.of(own.dwBaseId, own.param2)?.attrs ?? []) : [];
  }

  override checkTip(treasure: Treasure): boolean {
    return !this.obstacleOf(treasure) && super.checkTip(treasure);
  }

  /** First all of its levels. */
  protected override obstacleOf({ dwBaseId, param1 }: Treasure): Obstacle | false {
    return JewelIntenTpl.of(dwBaseId, param1 + 1) !== null && ['3.200', NOT_FULL];
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const isBreak = this._info.param2 % GRADES === GRADES - 1;
    this._ui.btnRaise.label = StrTools.getLocalText(isBreak ? BREAK : STEP);
  }

  protected levelOf({ param2 }: Treasure): number {
    return param2;
  }
  protected stageOf({ dwBaseId }: Treasure, level: number): Stage | null {
    const row = JewelUpgradeTpl.of(dwBaseId, level);
    return row && { cost: row.cost, copies: row.intensifyCost, note: '' };
  }
  protected raisedTo(treasure: Treasure, level: number): Treasure {
    return { ...treasure, param2: level };
  }
  protected wordsOf(level: number): string {
    return `${level}阶`;
  }
  protected send({ itemId, onlyId }: Treasure, costcardonlyid: number[]): void {
    this.sendRpcNotice('3.199', { cardonlyid: onlyId, costcardonlyid, itemonlyid: itemId });
  }
}
