import {
  EconomySrv,
  ManagerBase,
  ModelBox,
  packsLeft,
  ReChargeTpl,
  RmbTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { huanjing1UI } from '#views';
import type { FantasyBossTpl } from './FantasyBossTpl';
import { FloorFlag, has } from './floorFlags';

type Floor = Pick<FantasyBossTpl, 'index' | 'floor' | 'killRwds' | 'addRwds' | 'rechargeId' | 'modelId' | 'fightNum'>;

/** The boss of a floor: how strong it is, what it leaves, and what is on sale once it is beaten. */
export class FantasyBossFightPanel extends ManagerBase<huanjing1UI> {
  private _floor!: Floor;

  constructor() {
    super(huanjing1UI);
  }

  protected override initManager(): void {
    this.follow({
      '28.29': this.closeMe,
      // After a defeat the next try begins without this panel.
      '28.78': ({ nRet }) => SendMsgTools.msgByOper('28.78', nRet),
    });
    this.followOpen({
      '28.77': this._render,
      rechargechanged: this._render,
    });
  }

  open(floor: Floor): void {
    this._floor = floor;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnFmt.on('click', this, () => SysRef.cardFormatManager.openID(0));
    _ui.btnFight.on('click', this, () => {
      const { index: nindex } = this._floor;
      SysRef.fantasyBossField.challenge(() => this.sendRpcNotice('28.78', { nindex }));
    });
    _ui.btnBuy.on('click', this, () => EconomySrv.BuyLibao(this._floor.rechargeId));
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { _floor: floor, _ui } = this;
    const isKilled = has(SysRef.fantasyBossManager.flagsOf(floor.floor), FloorFlag.KILLED);
    const pack = RmbTpl.queryByID(floor.rechargeId);
    const isLeft = !!pack && packsLeft(pack) > 0;
    _ui.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [floor.floor]);
    _ui.boxModel.getComponent(ModelBox).show(floor.modelId);
    _ui.labPower.text = StrTools.getCurrencyStr(floor.fightNum);
    _ui.listKill.array = floor.killRwds.map((item) => ({ item, got: isKilled }));
    _ui.listAdd.array = floor.addRwds.map((item) => ({ item, got: isKilled && !isLeft }));
    _ui.btnFight.visible = _ui.btnFmt.visible = !isKilled;
    _ui.btnBuy.visible = isKilled && isLeft;
    _ui.btnBuy.label = ReChargeTpl.queryByID(floor.rechargeId)?.name ?? '';
    _ui.labAdd.visible = !isKilled;
  }
}
