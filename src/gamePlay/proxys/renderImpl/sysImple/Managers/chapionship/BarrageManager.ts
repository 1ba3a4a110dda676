import { create, Label, Tween } from '#engine';
import type { stBulletChat, stCretChat } from '#netData';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { fromBytes } from '#src/game/orv/render/sysTools/utils/bytes';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { danmuUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { isAvoided } from './isAvoided';

const LANES = 4;
/** Above battles so many find room between the names of both sides and those of skills. */
const BATTLE_LANES = 2;
/** Height of a lane. */
const HIGH = 44;
/** Room between two lines in it. */
const GAP = 40;
/** Units a second. */
const SPEED = 110;
/** What each unit of its length adds: longer lines are a little faster. */
const MORE_SPEED = 0.16;
const LOOKS = 500;
const COLOURS = ['#EDEEF0', '#FFF5C2', '#BFEBDA', '#FFD1B8'];

interface Line {
  readonly label: Label;
  /** Units a second. */
  readonly speed: number;
}

/** Short lines of spectators, which roll over whatever shows the layer. Those that find no room wait. */
export class BarrageManager extends ManagerBase<danmuUI> {
  private _waiting: string[] = [];
  /** The last line of each lane. */
  private readonly _lanes: (Line | null)[] = Array.from({ length: LANES }, () => null);
  private _rolling: readonly Line[] = [];

  constructor() {
    super(danmuUI);
  }

  get rolling(): number {
    return this._rolling.length;
  }

  /** Nothing is left to say. */
  get isIdle(): boolean {
    return !this._waiting.length;
  }

  start(lines: readonly string[]): void {
    this._waiting.push(...lines);
    this.checkBarrageRoll();
  }

  pushOne(line: string): void {
    this.start([line]);
  }

  /** What spectators have said before. */
  recall(chats: readonly stBulletChat[]): void {
    const heard = chats.filter(({ onlyId }) => !isAvoided(onlyId));
    this.start(heard.map(({ szContent }) => StrTools.typedText(fromBytes(szContent))));
  }

  /** One of them says something. */
  hear({ dwSrcOnlyId, szChatMsg }: stCretChat): void {
    if (!isAvoided(dwSrcOnlyId)) this.pushOne(StrTools.typedText(szChatMsg));
  }

  /** Lets the next line go when there is a lane for it. */
  checkBarrageRoll(): void {
    if (this.isOpen && this._waiting.length) this.createNewBarrage();
  }

  /** Each time it comes to lie above what there is. */
  override showByCmder(cmder: ManagerBase, on: boolean): void {
    const wasOpen = this.isOpen;
    super.showByCmder(cmder, on);
    if (on && wasOpen) this.openMe();
  }

  protected createNewBarrage(): void {
    const isBattle = SysRef.combatChlgManager.curField !== null;
    const lanes = isBattle ? this._lanes.slice(0, BATTLE_LANES) : this._lanes;
    const area = isBattle ? this._ui.boxBattle : this._ui.boxLines;
    const full = area.width;
    const lane = lanes.findIndex((last) => !last || endOf(last) + GAP < full);
    const text = lane < 0 ? null : this._waiting.shift();
    if (!text) return;
    const label = create(Label, {
      text,
      fontSize: 26,
      bold: true,
      color: COLOURS[this.rolling % COLOURS.length],
    });
    Object.assign(label, { stroke: 3, strokeColor: '#101425', x: full, y: lane * HIGH });
    area.addChild(label);
    const last = lanes[lane];
    // It may come close to the one before, but not over it.
    const most = last ? (full * last.speed) / (endOf(last) + GAP) : Number.POSITIVE_INFINITY;
    const line = { label, speed: Math.min(most, SPEED + MORE_SPEED * label.width) };
    this._lanes[lane] = line;
    this._rolling = [...this._rolling, line];
    const complete = () => this._gone(line);
    Tween.to(label, { x: -label.width }, (1000 * (full + label.width)) / line.speed, { complete });
  }

  protected override initPanel(): void {
    // Dialogs that open later lie above it.
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage: OrvRender.myFloat, fixUI: true });
  }

  protected override afterOpen(): void {
    this.every(LOOKS, this.checkBarrageRoll);
  }

  protected override afterClose(): void {
    for (const line of this._rolling) this._gone(line);
  }

  private _gone(line: Line): void {
    this._rolling = this._rolling.filter((other) => other !== line);
    for (const [i, last] of this._lanes.entries()) if (last === line) this._lanes[i] = null;
    Tween.clearAll(line.label);
    line.label.destroy();
  }
}

const endOf = ({ label }: Line): number => label.x + label.width;
