import {
  canClaim,
  InsMonTpl,
  isWanted,
  ManagerBase,
  MonsterTpl,
  MyLogicData,
  SendMsgTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
  UITools,
} from '#game';
import type { stSZZD_info } from '#netData';
import { shenzhushuangzhuUI } from '#views';
import { GodCastRankPanel } from './GodCastRankPanel';
import { GodCastRwdPanel } from './GodCastRwdPanel';
import { GodCastRwdTpl } from './GodCastRwdTpl';
import { GodCastStageTpl } from './GodCastStageTpl';
import type { StarTask } from './RwdCell';
import type { CastStage, PillarFoe } from './StageInfoPanel';
import { StageInfoPanel } from './StageInfoPanel';

const CLEAR = '守住左右两根天柱';

/** Both pillars at once: stages with three stars, harder each week that was held to the end. */
export class GodCastStage extends ManagerBase<shenzhushuangzhuUI> {
  private _data: stSZZD_info | null = null;
  /** Server ms at which the week ends. */
  private _resets = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(shenzhushuangzhuUI);
    this._timer.timerListener = (ms) => {
      if (this.isOpen) this._ui.labTime.text = TimerServer.getDownStrBySec2(ms);
    };
  }

  protected override initManager(): void {
    this.follow({
      '28.168': (info) => {
        this._data = info;
        this._resets = MyLogicData.data.srvSysMS + 1000 * info.reset_count_down;
        GodCastRwdPanel.getMe().showMe({ task: this._tasks }, true);
        if (this.isOpen) this._render();
      },
      '28.169': ({ result }) => SendMsgTools.msgByOper('28.169', result),
      '28.170': (info) => {
        const panel = GodCastRankPanel.getMe();
        if (isWanted('28.170', panel)) panel.showMe(info);
      },
    });
  }

  override beforeOpen(): boolean {
    const { godCastLeftField, godCastRightField } = SysRef;
    return super.beforeOpen() && ![godCastLeftField, godCastRightField].some((field) => field.openByCombating());
  }

  protected override initPanel(): void {
    UIStage.getMe().setFriend(this, SysRef.sg_godCastManager);
    const { btnRank, btnRwd, listStage } = this._ui;
    btnRank.on('click', this, () => this.sendRpcNotice('28.170'));
    btnRwd.on('click', this, () => GodCastRwdPanel.getMe().showMe({ task: this._tasks }));
    listStage.ownRowHeights = true;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    const { listStage } = this._ui;
    const now = listStage.array.findIndex(({ isNow }) => isNow);
    UITools.reveal(listStage, now);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
  }

  private get _stages(): readonly GodCastStageTpl[] {
    const rows = TplTable.getTbl(GodCastStageTpl).getFlattenList();
    return rows.filter(({ level }) => level === this._data?.level);
  }

  private get _tasks(): StarTask[] {
    const {
      amount_stars: have = 0,
      level = 0,
      reward_state_key: keys = [],
      reward_state_value: values = [],
    } = this._data ?? {};
    const rows = TplTable.getTbl(GodCastRwdTpl).getFlattenList();
    return rows
      .filter(({ index }) => index === level)
      .map(({ rwd, star }) => ({
        star,
        have,
        rwd,
        hasGet: values[keys.indexOf(star)] === 1,
        canGet: have >= star,
        desc: `本周集齐${star}颗星`,
      }));
  }

  private _render(): void {
    const { _data: data, _ui } = this;
    if (!data) return;
    _ui.labDif.text = `难度 ${data.level}`;
    _ui.labStar.text = `${data.amount_stars}/${3 * this._stages.length}`;
    _ui.imgTipRwd.visible = this._tasks.some(canClaim);
    _ui.listStage.array = this._stages.map((row) => {
      const isLocked = row.stage >= data.stage;
      const open = (): void => {
        if (isLocked) SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
        else StageInfoPanel.getMe().showMe(this._shownOf(row));
      };
      const holders = [modelOf(row.leftIns), modelOf(row.rightIns)] as const;
      const isNow = row.stage === data.stage - 1;
      return { stage: row.stage, stars: data.stage_info[row.stage - 1] ?? 0, isLocked, isNow, holders, open };
    });
    this._timer.startCount(Math.max(0, this._resets - MyLogicData.data.srvSysMS));
  }

  private _shownOf({ desc1, desc2, leftIns, rightIns, rwd, stage }: GodCastStageTpl): CastStage {
    const [leftMon, rightMon] = [leftIns, rightIns].map(foesIn);
    return {
      stageId: stage,
      star: this._data?.stage_state[stage - 1] ?? 0,
      desc: [CLEAR, desc1, desc2],
      rwd,
      leftMon,
      rightMon,
      leftCp: powerOf(leftMon),
      rightCp: powerOf(rightMon),
    };
  }
}

const foesIn = (insid: number): PillarFoe[] => (InsMonTpl.queryByID(insid)?.monInfo ?? []).map(([type]) => ({ type }));
/** The first one stands for all. */
const modelOf = (insid: number): string => {
  const [first] = foesIn(insid);
  return `${(first && TplTable.getTbl(MonsterTpl).getTplInfo(first.type)?.sceneModel) ?? ''}`;
};
const powerOf = (foes: readonly PillarFoe[]): number =>
  foes.reduce((sum, { type }) => sum + (TplTable.getTbl(MonsterTpl).getTplInfo(type)?.cp ?? 0), 0);
