import { Box } from '#engine';
import { canClaim, GameAction, ItemTool, MyLogicData, SendMsgTools, StrTools, SysRef, Texts } from '#game';
import type { RiseTask } from './climb';

const VIP = 1522; // 达到VIP&0&后可以领取
const GAP = 5;

/** A task with its reward, or something for sale. */
export class RiseTaskBox extends Box<RiseTask> {
  protected override onAwake(): void {
    super.onAwake();
    for (const node of [this.nodes.btnGet, this.nodes.btnBuy, this.nodes.btnGoto]) node.on('click', this, this._act);
  }

  override set dataSource(task: RiseTask) {
    super.dataSource = task;
    if (!task) return;
    const { hasGet, pro, special, special1, tpl } = task;
    const desc = this.nodes.labDesc;
    desc.text = tpl.desc;
    const progress = this.nodes.boxProgress;
    progress.visible = special1;
    progress.text = `${Math.min(pro, tpl.param1)}/${tpl.param1}`;
    progress.x = desc.x + desc.textWidth + GAP;
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.rwd0);
    const done = this.nodes.btnHasGet;
    done.visible = hasGet;
    done.text = StrTools.getLocalText(special ? Texts.BOUGHT : Texts.CLAIMED);
    const isFree = canClaim(task);
    const claim = this.nodes.btnGet;
    claim.visible = isFree;
    claim.label = StrTools.getLocalText(Texts.CLAIM);
    const buy = this.nodes.btnBuy;
    buy.visible = special && !hasGet && !isFree;
    buy.label = `${tpl.param1}`;
    this.nodes.btnGoto.visible = !special && !hasGet && !isFree;
    GameAction.showWay(this.nodes.btnGoto, Number(tpl.bgRes));
  }

  private _act(): void {
    const { special, tpl, ...state } = this.dataSource;
    if (special && MyLogicData.VipLev < tpl.param2) SendMsgTools.messageLocalText(VIP, [tpl.param2]);
    else if (special || canClaim(state)) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    else GameAction.doAction(Number(tpl.bgRes));
  }
}
