/*
 * Shows a stage that two teams fight side by side: its conditions with the stars won, its rewards,
 * and the foes on the left and right. The stage given to showMe is kept for as long as the panel
 * needs it, because row rendering and clicks read it after afterOpen has filled the lists. A
 * challenge goes on only when both teams have cards; otherwise the line-up editor opens.
 */
import type { PointerInput, Sprite } from '#engine';
import type { ItemEntry } from '#game';
import {
  BitTools,
  CardFormatType,
  ManagerBase,
  ModelBox,
  MonsterTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TplTable,
  UIStage,
} from '#game';
import { shenzhuguanqiaUI } from '#views';
import { GodCastPartner } from './GodCastPartner';

/** One of those who hold a pillar, by the row of monsters. */
export interface PillarFoe {
  readonly type: number;
}

export interface CastStage {
  readonly stageId: number;
  /** Bit i is set when the star of condition i was won. */
  readonly star: number;
  /**
   * The order matters: row i is matched with bit i of star.
   */
  readonly desc: readonly string[];
  readonly rwd: readonly ItemEntry[];
  readonly leftMon: readonly PillarFoe[];
  readonly rightMon: readonly PillarFoe[];
  readonly leftCp: number;
  readonly rightCp: number;
}

/** Code of "7.30". */
const ONE_TEAM = 1;

/** A stage of both pillars, before its battles. */
export class StageInfoPanel extends ManagerBase<shenzhuguanqiaUI> {
  private _stage!: CastStage;

  constructor() {
    super(shenzhuguanqiaUI);
  }

  showMe(stage: CastStage): void {
    this._stage = stage;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({ '28.168': this.closeMe });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.listDesc.onRender(this, (row, i) => {
      // With a star value of 5, binary 101, rows 0 and 2 show their star and row 1 hides it.
      row.nodes.star.visible = BitTools.getBitBoolean(this._stage.star, i);
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _stage: stage, _ui } = this;
    _ui.labStage.text = StrTools.getLocalText(Texts.STAGE_IS, [stage.stageId]);
    _ui.listDesc.array = stage.desc.map((desc) => ({ desc }));
    _ui.listRwd.array = stage.rwd.map((ctn) => ({ ctn }));
    _ui.leftCp.text = StrTools.getCurrencyStr(stage.leftCp);
    _ui.rightCp.text = StrTools.getCurrencyStr(stage.rightCp);
    this._stand(_ui.leftModel, stage.leftMon);
    this._stand(_ui.rightModel, stage.rightMon);
  }

  /** The first one stands for all. */
  private _stand(box: Sprite, foes: readonly PillarFoe[]): void {
    // A side without foes, or a foe without a template, ends up as an empty model name instead of
    // an error.
    const first = foes[0] && TplTable.getTbl(MonsterTpl).getTplInfo(foes[0].type);
    box.getComponent(ModelBox)!.show(first?.sceneModel ?? '');
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _stage: stage, _ui } = this;
    const { leftMon, rightMon, stageId } = stage;
    if (target === _ui.btnClose) this.closeMe();
    if (target === _ui.btnCha) this._challenge(stageId);
    if (target === _ui.btnFormat) this._lineUp();
    if (target === _ui.btnLookLeft) GodCastPartner.getMe().showMe(leftMon);
    if (target === _ui.btnLookRight) GodCastPartner.getMe().showMe(rightMon, false);
  }

  private _challenge(stage: number): void {
    const { cardFormatManager: lines, godCastLeftField: field } = SysRef;
    const { GODCAST_LEFT, GODCAST_RIGHT } = CardFormatType;
    // One empty team is enough to stop here: with three cards on the left and none on the right,
    // no "7.30" is sent, a message appears and the editor opens.
    if ([GODCAST_LEFT, GODCAST_RIGHT].every((team) => lines.getCardsOfType(team).length))
      field.challenge(() => this.sendRpcNotice('7.30', { stage }), this._lineUp);
    else {
      SendMsgTools.msgByOper('7.30', ONE_TEAM);
      this._lineUp();
    }
  }

  /** Asked for the right pillar, the editor has a tab for each of both. */
  private readonly _lineUp = (): void => SysRef.cardFormatManager.openID(CardFormatType.GODCAST_RIGHT);
}
