import type { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { zhandouUI } from '#views';
import { CombatConst } from '../CombatConst';
import type { Fighter, FightRecord } from '../FightRecord';
import type { WeiShiTpl } from '../rows/WeiShiTpl';
import type { CombatSlot, RelicSlot } from './CombatSlot';
import type { FieldParts } from './fieldParts';

/** What modes choose in `initManager`, which runs before the fields of a class have their values. */
const choices = {
  _endOpenPanel: null,
  _reqChlgRet: true,
  _combatTipType: 0,
  _open2Combat: true,
  _finishAtStart: false,
};

/** What a defeat leads to: stronger heroes, another line-up, and what else would help. */
export type Advice = 'beStrong' | 'cardFormatManager' | 'cardMain';

/** What a battle field knows. */
export abstract class FieldState extends ManagerBase<zhandouUI> {
  /** Ms in which a fighter drops in. */
  ACT_ENTER = 300;
  /** Ms that the main characters' entrance takes on top. */
  READY_PRE = 0;
  /** The panel that opens when the player leaves the battle. */
  declare protected _endOpenPanel: ManagerBase | null;
  /** Asks for the reward after a battle. */
  declare protected _reqChlgRet: boolean;
  /** The red dot that goes out with a battle's end. */
  declare protected _combatTipType: number;
  declare protected _open2Combat: boolean;
  declare protected _finishAtStart: boolean;
  protected _chlgInfo: FightRecord | null = null;
  /** As it came, for reports. */
  protected _origChlgInfo: FightRecord | null = null;
  protected _lastChlgInfo: FightRecord | null = null;
  protected _insTpl: InsTpl | null = null;
  protected _isReplay = false;
  /** Where a stored battle was opened from; 0 for others. */
  protected _video = 0;
  protected _addFeature = false;
  protected _combating = false;
  /** The start sequence has run. */
  protected _go = false;
  /** The fighters are there, or nobody fights. */
  protected _hasEntered = false;
  protected _canRemoveBg = false;
  protected readonly _stageDic: Record<number, CombatSlot> = {};
  protected readonly _cardDic: Record<number, Fighter> = {};
  protected _selfStages: CombatSlot[] = [];
  protected _tarStages: CombatSlot[] = [];
  protected _weishiTpl: readonly WeiShiTpl[] = [];
  protected _max = 0;
  protected readonly _timeCallers = new Set<object>();
  protected _parts: FieldParts | null = null;

  constructor() {
    super(zhandouUI, null, null, true, choices);
  }

  /** Asks for the same battle once more, where a mode allows that without another choice. */
  fightAgain?: () => void;
  /** Where these lead in a mode with heroes of its own. */
  advice?: Readonly<Partial<Record<Advice, () => void>>>;
  /** What would help there after a defeat, and what it calls these ways. */
  readonly help?: Readonly<Partial<Record<Advice | 'hint', string>>>;

  // --- What others ask
  get chlgInfo(): FightRecord | null {
    return this._chlgInfo;
  }
  /** Stays after the battle, for its statistics. */
  get lastChlgInfo(): FightRecord | null {
    return this._lastChlgInfo;
  }
  get origChlgInfo(): FightRecord | null {
    return this._origChlgInfo;
  }
  get insTpl(): InsTpl | null {
    return this._insTpl;
  }
  get mapActType(): number {
    return this._insTpl?.mapActType ?? 0;
  }
  get isReplay(): boolean {
    return this._isReplay;
  }
  get isVideo(): boolean {
    return this._video !== 0;
  }
  /** A battle is under way, also while the player is elsewhere. */
  get combating(): boolean {
    return this._combating;
  }
  get endOpenPanel(): ManagerBase | null {
    return this._endOpenPanel;
  }
  /** The next battle brings its screen. */
  get open2Combat(): boolean {
    return this._open2Combat;
  }
  set open2Combat(value: boolean) {
    this._open2Combat = value;
  }
  get finishAtStart(): boolean {
    return this._finishAtStart;
  }
  set finishAtStart(value: boolean) {
    this._finishAtStart = value;
  }
  get resReady(): boolean {
    return this._resReady;
  }
  protected get _resReady(): boolean {
    return this._parts?.loading.ready ?? false;
  }
  /** By the ids of the fighters. Those of a main character share one. */
  get stageDic(): Record<number, CombatSlot> {
    return this._stageDic;
  }
  get cardDic(): Record<number, Fighter> {
    return this._cardDic;
  }
  get selfStages(): readonly CombatSlot[] {
    return this._selfStages;
  }
  get tarStages(): readonly CombatSlot[] {
    return this._tarStages;
  }
  get myZhuJue(): RelicSlot {
    return this._ui.myZhuJue;
  }
  get foeZhuJue(): RelicSlot {
    return this._ui.foeZhuJue;
  }
  /** 0 before the first. Setting it starts that round. */
  get round(): number {
    return this._parts?.rounds.round ?? 0;
  }
  set round(value: number) {
    this.parts.rounds.round = value;
  }
  /** What plays now ends the battle. */
  get endsNow(): boolean {
    return this._parts?.rounds.endsNow ?? false;
  }
  get curRound(): number {
    return Math.max(0, this.round);
  }
  /** What the left side has done to the right one so far. */
  get totalDmg(): number {
    return this._parts?.numbers.totalDmg ?? 0;
  }
  /** Of the main characters. */
  get myEnergy(): number {
    return this._parts?.energy.mine ?? 0;
  }
  set myEnergy(value: number) {
    this.parts.energy.mine = value;
  }
  get foeEnergy(): number {
    return this._parts?.energy.foes ?? 0;
  }
  set foeEnergy(value: number) {
    this.parts.energy.foes = value;
  }
  /** The landscape goes with this battle. */
  set canRemoveBg(value: boolean) {
    this._canRemoveBg = value;
  }
  get weishiTpl(): readonly WeiShiTpl[] {
    return this._weishiTpl;
  }
  getAtkerName(): string {
    return this._chlgInfo?.attackername ?? '';
  }
  getTargetName(): string {
    return this._chlgInfo?.targetname || this._insTpl?.name || '';
  }
  getTargetPort(): string {
    return this.parts.bar.getTargetPort();
  }
  getTargetZhenfa(): { type: number; lev: number } | null {
    return this.parts.bar.getTargetZhenfa();
  }
  getCardObj(tmpid: number): Fighter | null {
    return this._cardDic[tmpid] ?? null;
  }
  getCombatStage(tmpid: number): CombatSlot | null {
    return this._stageDic[tmpid] ?? null;
  }
  isRelic(tmpid: number): boolean {
    return CombatConst.isRelic(this._cardDic[tmpid]?.cardpos ?? 0);
  }
  /** The helpers of the built screen. */
  protected get parts(): FieldParts {
    if (!this._parts) throw new Error(`The field of ${this.constructor.name} is not built yet.`);
    return this._parts;
  }
}
