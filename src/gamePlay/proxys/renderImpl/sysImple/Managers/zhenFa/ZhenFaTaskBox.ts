import type { ItemEntry } from '#game';
import { GameAction, IconBox, SysRef } from '#game';
import { neighbours } from './neighbours';

/** An achievement that an array waits for; the item is its reward. */
interface ArrayTask extends ItemEntry {
  readonly index: number;
  readonly actionId: number;
  readonly desc: string;
  readonly pro: number;
  readonly con: number;
  readonly hasGet: boolean;
  /** It can be claimed. */
  readonly tip: boolean;
}

/** Shows the arrays' own tasks: they stay where they are. */
export const GUIDE = 3023;

export class ZhenFaTaskBox extends IconBox {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.go.on('click', this, this._go);
    this.nodes.get.on('click', this, this._claim);
  }

  override get dataSource(): ArrayTask {
    return super.dataSource as ArrayTask;
  }
  override set dataSource(task: ArrayTask) {
    super.dataSource = task;
    if (!task) return;
    const { actionId, con, desc, hasGet, pro, tip } = task;
    this.nodes.labDesc.text = desc;
    this.nodes.labPro.text = `${Math.min(pro, con)}/${con}`;
    const { get, go, got } = this.nodes;
    got.visible = hasGet;
    go.visible = !hasGet && pro < con;
    GameAction.showWay(go, actionId);
    // Some need no other panel.
    go.disabled = !actionId;
    get.visible = !hasGet && pro >= con;
    get.nodes.tip.visible = tip;
  }

  private _claim(): void {
    SysRef.sendRpcNotice('9.44', { nIndex: this.dataSource.index });
  }

  private _go(): void {
    const { guideManager } = neighbours;
    if (!guideManager?.running || guideManager.guideId !== GUIDE) GameAction.doAction(this.dataSource.actionId);
  }
}
