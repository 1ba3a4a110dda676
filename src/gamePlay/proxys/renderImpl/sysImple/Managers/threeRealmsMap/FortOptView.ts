import type { PointerInput } from '#engine';
import { Tween } from '#engine';
import {
  ThreeRealmsCmd as Cmd,
  MarkType,
  neighboursOf,
  StrTools,
  SysRef,
  ThreeRealmsInfo,
  ThreeRealmsTools,
  UITools,
} from '#game';
import { xianmengliansai11UI } from '#views';
import type { FortData } from './FortData';
import { FortManager } from './FortManager';

const guild = neighboursOf<{ readonly myClanData: { isMaster(): boolean } }>();
const MOVE = 150;
/** What the button does: stay, mend, attack. */
const texts = [1816, 1818, 1815]; // 驻守、修复、进攻

/** What can be done at the fort that was tapped: send a team there; masters also mark it. */
export class FortOptView extends xianmengliansai11UI {
  private _boxMarkVal = false;
  private readonly _boxMarkPos: { readonly x: number; readonly y: number };

  constructor(private readonly _fortInfo: FortData) {
    super();
    const { boxMark } = this;
    this._boxMarkPos = { x: boxMark.x, y: boxMark.y };
    boxMark.visible = false;
    this.on('click', this, this._clicked);
    this.updateOptionType();
  }

  updateOptionType(): void {
    const { _fortInfo: fort } = this;
    ThreeRealmsTools.logErrorByTpl(fort, 'logErrorByTpl_updateOptionType');
    const isOwn = FortManager.getMe().getSecFortDic().has(fort.fortId);
    const full = ThreeRealmsTools.affectViewBySeasonId('fortLifeValue', { tpl: fort.tpl });
    const type = isOwn ? Number((fort.info.lifeValue ?? 0) < full) : 2;
    this.labOptName.text = StrTools.getLocalText(texts[type]);
    UITools.showViewSwitcherByName(this.btnOpt, `${type}`);
    this.btnOpt.gray = !ThreeRealmsInfo.isArriveByFortId(fort.fortId);
    this.redreshMarkBtn();
  }

  redreshMarkBtn(): void {
    const isMaster = guild.myClanData.isMaster();
    const isMarked = !!this._fortInfo.mark?.markType;
    this.btnCancelMark.visible = isMaster && isMarked;
    this.btnMark.visible = isMaster && !isMarked;
  }

  private _clicked({ target }: PointerInput): void {
    const marks: Readonly<Record<string, number>> = {
      btnAttack: MarkType.MT_CENTER_ATTACK,
      btnDefense: MarkType.MT_CENTER_DEFENSE,
      btnCollect: MarkType.MT_TEAM_COLLECT,
      btnMaintain: MarkType.MT_MAINTAIN,
      btnCancelMark: MarkType.MT_NONE,
    } satisfies Partial<Record<keyof FortOptView, number>>;
    if (target === this.btnOpt || target.parent === this.btnOpt || target.parent?.parent === this.btnOpt)
      SysRef.threeRealmsMap.operateTeams(this._fortInfo);
    else if (target === this.btnMark) this.switchBoxMark(!this._boxMarkVal);
    else if (target.name in marks) this.markStronghold(marks[target.name]);
  }

  /** The map hears of the mark from the server. */
  markStronghold(markType = 0): void {
    const markInfo = [{ strongholdID: this._fortInfo.fortId, markType }];
    SysRef.sendRpcNotice(Cmd.REQ_MARK_STRONGHOLD, { markInfo });
    if (markType) this.switchBoxMark(!this._boxMarkVal);
    this.visible = false;
  }

  switchBoxMark(on: boolean): void {
    const { _boxMarkPos, boxMark, btnMark } = this;
    this._boxMarkVal = on;
    if (on) boxMark.visible = true;
    const goal = on
      ? { ..._boxMarkPos, alpha: 1, scaleX: 1, scaleY: 1 }
      : { x: btnMark.x, y: btnMark.y, alpha: 0, scaleX: 0, scaleY: 0 };
    const complete = (): void => {
      this._boxMarkVal = on;
      boxMark.visible = on;
    };
    Tween.to(boxMark, goal, MOVE, { coverBefore: true, complete });
  }
}
