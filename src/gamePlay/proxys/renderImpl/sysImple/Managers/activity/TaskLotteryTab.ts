import type { stFashionItem, stFightGhostAppearOperate, stThreeVal } from '#netData';
import { canClaim } from '#src/game/orv/render/sysTools/utils/claims';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { LotteRecTip } from './LotteRecTip';
import type { Draws, LotteryView } from './LotteryTab';
import { LotteryTab } from './LotteryTab';
import type { LotteryTask, LotteryTaskTpl } from './lotteryTasks';
import { lotteryTasks } from './lotteryTasks';

const DRAWS: readonly Draws[] = [1, 10];

/** How such a lottery stands, as the server tells it. */
interface TaskLotteryState {
  /** Draws since the event began, and since the great prize came last. */
  readonly times: number;
  readonly baoditimes: number;
  /** Free draws of today that are used up. */
  readonly freetime: number;
  readonly task: readonly stThreeVal[];
  /** The latest last. */
  readonly selflogs: readonly stFashionItem[];
  readonly svrlogs: readonly stFashionItem[];
}

/** A lottery with tasks beside it. Its draws go out and come back by one command, as the claims of its tasks do. */
export abstract class TaskLotteryTab<V extends LotteryView, S extends TaskLotteryState> extends LotteryTab<V> {
  protected _relicInfo: S | null = null;

  /** The number of its command. */
  protected abstract readonly command: '28.155' | '28.163';
  /** The sub type of the entry with the tasks, and their table. */
  protected abstract readonly taskType: number;
  protected abstract get taskRows(): readonly LotteryTaskTpl[];

  protected get drawn(): number {
    return this._relicInfo?.times ?? 0;
  }
  get tasks(): readonly LotteryTask[] {
    return lotteryTasks(this.taskRows, this._relicInfo?.task ?? []);
  }
  /** Of what pays for draws. */
  get held(): number {
    return QueryTools.getItemCountByID(this.purse.item);
  }

  protected told(state: S): void {
    this._relicInfo = state;
    if (this.isOpen) LotteRecTip.getMe().refreshPanel(this._records);
    this.stateChanged();
  }

  private get _records() {
    const { selflogs: self = [], svrlogs: srv = [] } = this._relicInfo ?? {};
    return { self, srv };
  }
  protected openRecords(): void {
    LotteRecTip.getMe().open(this._records);
  }

  /** Once (0) or ten times (1). */
  protected draw(nType: number): void {
    if (!this.isBusy()) this.sendRpcNotice(this.command, { optype: nType + 1 });
  }

  protected answered({ arrayprize, errcode, optype }: stFightGhostAppearOperate, again: (nType: number) => void): void {
    SendMsgTools.msgByOper(this.command, errcode);
    // Others are claims.
    const draws = DRAWS[optype - 1];
    if (draws && !errcode) this.win(arrayprize, draws, () => again(optype - 1));
  }

  // --- Red dots
  getRed(): boolean {
    return !!this._relicInfo && (this.purse.free > 0 || this.round.waits);
  }
  getTaskRed(): boolean {
    return this.tasks.some(canClaim);
  }
  protected override checkTip(): void {
    super.checkTip();
    if (this._relicInfo) this.Master.updateSubActTipByManager(this.MAIN_TYPE, this.taskType, this.getTaskRed());
  }
}
