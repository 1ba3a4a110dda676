import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { ModelBox } from '#src/script/ModelBox';
import { shilianzhita1UI } from '#views';
import { DefaultStyle } from '../../DefaultStyle';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { ItemTool } from '../item/ItemTool';
import { foesOf } from './foes';

/** What one of the player's teams meets. */
export interface FoeTeam {
  readonly insID: number;
  /** Recommended combat power; 0 is none. */
  readonly power: number;
}

/** A floor or stage that can be fought for. */
export interface ShownFloor {
  readonly index: number;
  /** "701001_500|206006_1": of the first victory, and of those after it. */
  readonly first4Com: string;
  readonly rwd4Com: string;
  readonly com: boolean;
  /** It comes next. */
  readonly curFloor: boolean;
  readonly teams: readonly FoeTeam[];
  /** Heroes that may fight; 6 if not given. */
  readonly teamNum?: number;
}

const SWEEP = 1663; // 扫荡
const LINE_UP = 1921; // 布阵
const HEROES = 6;
/** The height of what the records take. */
const RECORDS = 120;

/** One floor before the battle: who waits there, how strong one should be, and what it brings. Modes say what its buttons do. */
export abstract class ChallengePanel<F extends ShownFloor = ShownFloor> extends ManagerBase<shilianzhita1UI> {
  protected _floor!: F;
  /** Only to look at. */
  protected _ob = false;
  /** The team whose foes show. */
  protected _team = 0;

  constructor() {
    // Each mode has a panel of its own.
    super(shilianzhita1UI);
  }

  /** The line-ups of the teams, and the one that the editor opens. */
  protected abstract get teamFormatIDs(): readonly number[];
  protected abstract get formatType(): number;
  protected abstract challenge(): void;
  /** Sweeps a floor that is done; before that the button leads to the line-up. */
  protected abstract wipe(): void;
  /** Whether the best battles for a floor can be watched. */
  protected get hasRecords(): boolean {
    return false;
  }
  protected showRecords(): void {}

  showPanel(floor: F, ob = false): void {
    this._floor = floor;
    this._ob = ob;
    SysRef.cardFormatManager.lianyuLimit = floor.teamNum ?? HEROES;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnCha.on('click', this, this.challenge);
    _ui.btnWipe.on('click', this, this.wipe);
    _ui.btnView.on('click', this, this.showRecords);
    _ui.btnPrev.on('click', this, () => this._turn(-1));
    _ui.btnNext.on('click', this, () => this._turn(1));
    _ui.boxRecords.visible = this.hasRecords;
    if (this.hasRecords) return;
    _ui.boxLower.top -= RECORDS;
    _ui.height -= RECORDS;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._team = 0;
    this.renderPanel();
  }

  protected renderPanel(): void {
    const { _floor: floor, _ob: ob, _ui } = this;
    const { getLocalText } = StrTools;
    _ui.labFloor.text = getLocalText(Texts.FLOOR, [floor.index]);
    _ui.labTip.text = floor.com ? '通关奖励' : '首通奖励';
    _ui.listRwd.array = ItemTool.splitAsItems(floor.com ? floor.rwd4Com : floor.first4Com);
    _ui.btnWipe.label = getLocalText(floor.com ? SWEEP : LINE_UP);
    _ui.btnCha.visible = _ui.btnWipe.visible = !ob;
    this.renderModel();
  }

  /** The foes of the team shown. */
  protected renderModel(): void {
    const { _team: team, _ui } = this;
    const { teams } = this._floor;
    const { insID, power } = teams[team];
    const foes = foesOf(insID);
    _ui.btnPrev.visible = team > 0;
    _ui.btnNext.visible = team < teams.length - 1;
    _ui.labTeam.text = teams.length > 1 ? `第${team + 1}队` : '';
    _ui.listCard.array = foes.seats;
    _ui.boxZhenfa.text = foes.array;
    _ui.boxModel.getComponent(ModelBox).show(foes.first?.sceneModel ?? '');
    const own = this.powerOf(this.teamFormatIDs[team]);
    _ui.boxCp.visible = power > 0;
    _ui.labRecCP.text = getCurrencyStr(power);
    _ui.labMyCP.text = getCurrencyStr(own);
    _ui.labMyCP.color = own >= power ? DefaultStyle.FONT_COLOR_POSITIVE : DefaultStyle.FONT_COLOR_NEGATIVE;
  }

  /** Until a mode has a line-up of its own, the main one fights. */
  protected powerOf(type: number): number {
    const { cardFormatManager } = SysRef;
    return cardFormatManager.getCP(type) || (type === this.teamFormatIDs[0] ? cardFormatManager.getCP(0) : 0);
  }

  private _turn(way: number): void {
    this._team += way;
    this.renderModel();
  }
}
