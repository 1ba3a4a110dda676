/*
 * Keeps the player's techniques in step with the server and shows them in a panel. Message 30.12
 * feeds the one Techniques object that the attribute lookups, the red dots and the list read.
 * Changes to bag, wealth or level only schedule checkTips, which sets the dots and redraws the
 * list if the panel is open.
 */
import { timer } from '#engine';
import type { ItemEntry } from '#game';
import {
  CardTool,
  CoinType,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MyLogicData,
  RDBinder,
  ReturnsPanel,
  SendMsgTools,
  SysRef,
  UITools,
  WealthType,
} from '#game';
import { zhujuegongfaUI } from '#views';
import { GongFaAttributeTip } from './GongFaAttributeTip';
import { GongFaExchange } from './GongFaExchange';
import { Technique } from './Technique';
import { Techniques } from './Techniques';

const RULES = 1447; // 1. 投入功法点提升功法：有的让某一职业变强，有的在战斗之外帮忙。 2. 升级会…
const ROLE_DOT = 7;
const DOT = 700006;
const WHOLE = 10_000;
const RESET_PRICE = 1321; // 重置功法的鸣玉
const MOST_EXP = 1322; // 满级后最多攒多少修为
const NOTHING_TO_RESET = 5;

/** The techniques of the main character: points lead from tier to tier, and all heroes have what they give. */
export class ZhuJueGongFa extends ManagerBase<zhujuegongfaUI> {
  static override readonly FUN_ID = 141;
  readonly techniques = new Techniques();

  constructor() {
    super(zhujuegongfaUI);
  }

  protected override initManager(): void {
    super.initManager();
    // A hero whose card is not found asks with job -1, so the lookup still gets a number.
    CardTool.bindBounsAttrByID((onlyId) => this.getAttrsByJob(CardTool.getCard(onlyId)?.job ?? -1));
    const check = (): void => timer.callLater(this, this.checkTips);
    this.follow({
      '30.12': (data) => {
        this.techniques.update(data);
        SysRef.zhujue.strengthChanged();
        check();
      },
      '30.11': ({ ret }) => ret && SendMsgTools.msgByOper('30.11', ret),
      itemCmdUpdateBagItem: check,
      updateBagWealth: check,
      masterLevelChange: check,
      '2.47': check,
    });
  }

  // --- What others ask
  /** An effect outside battles, as a share. */
  getSpAddByType(kind: number): number {
    // Effects are counted in ten-thousandths: 250 becomes 0.025.
    return this.techniques.effectOf(kind) / WHOLE;
  }
  /** On the last level experience is kept up to a limit. */
  isMaxExp(): boolean {
    const { CUR_EXP } = WealthType;
    // A maxExp of 0 stands for the last level; with another value the answer is false, however
    // much experience there is.
    return MyLogicData.data.wealth.maxExp === 0 && CoinType.getCoinNum(CUR_EXP) >= GamePlayTpl.queryValueByID(MOST_EXP);
  }
  getAttrsByJob(job: number) {
    return this.techniques.getAttrsByJob(job);
  }
  getAttrsData() {
    return this.techniques.getAttrsData();
  }
  getResetRwds(): ItemEntry[] {
    return this.techniques.getResetRwds();
  }

  checkTips(): boolean {
    const isDue = SysRef.funcopenManager.sysAvailable(this.FUN_ID) && this.techniques.canRaiseAny;
    // The redraw does not depend on isDue, because marks in an open list must also go out when
    // nothing is due any more.
    if (this.isOpen) this._render();
    for (const dot of [ROLE_DOT, DOT]) RDBinder.invite(this, dot, isDue);
    return isDue;
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.coin1.id = WealthType.GONG_FA_DIAN;
    _ui.coin2.id = WealthType.CUR_EXP;
    _ui.btnAddItem.on('click', this, () => GongFaExchange.getMe().showMe());
    _ui.btnRe.on('click', this, this._reset);
    _ui.btnDetails.on('click', this, () => GongFaAttributeTip.getMe().showMe(this.getAttrsData()));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this._render();
    const { x_list } = this._ui;
    // Index of the first tier with a red cell, or -1 if there is none, which reveal receives as it
    // is.
    const ready = x_list.array.findIndex(({ cells }) => cells.some(({ red }) => red));
    UITools.reveal(x_list, ready);
  }

  private _render(): void {
    this._ui.x_list.array = this.techniques.tiers;
  }

  private _reset(): void {
    const { Costpoint: points } = this.techniques;
    // With no points spent there is nothing to give back, so the message for result 5 is shown
    // here and no request goes out.
    if (!points) {
      SendMsgTools.msgByOper('30.11', NOTHING_TO_RESET);
      return;
    }
    const dwBaseId = CoinType.getCoinItem(WealthType.GONG_FA_DIAN);
    // The spent points head the list of returns, followed by what getResetRwds gives. The request
    // sits in the callback, so opening this panel resets nothing by itself.
    ReturnsPanel.getMe().ask(
      {
        title: '重置功法',
        act: '重置',
        words: '所有功法回到0级，返还：',
        items: [{ dwBaseId, dwCount: points }, ...this.getResetRwds()],
        cost: { dwBaseId: CoinType.getCoinItem(WealthType.YB), dwCount: GamePlayTpl.queryValueByID(RESET_PRICE) },
        isTold: true,
      },
      () => this.sendRpcNotice('30.11', { operate: Technique.RESET }),
    );
  }
}
