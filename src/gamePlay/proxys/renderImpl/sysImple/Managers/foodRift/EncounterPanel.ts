import type { Picture, RichText, Sprite, View } from '#engine';
import { Tween, timer } from '#engine';
import { ItemTool, isBarred, ManagerBase, MyLogicData, StrTools, UIStage } from '#game';
import { FRiftCmd } from './FRiftCmd';
import { FRiftExpelPanel } from './FRiftExpelPanel';
import { FRiftHealPanel } from './FRiftHealPanel';
import type { FRiftTaskTpl } from './FRiftTaskTpl';
import { getEvent } from './getEvent';
import { speakUp } from './speakUp';

/** What the scenes of encounters share. */
type EncounterUI = View & {
  readonly btnClose: Sprite;
  readonly htmlQuest: RichText;
  readonly imgContent: Sprite;
  readonly imgPort: Picture;
};

/** Ms after which it goes by itself once it is settled. */
const FAREWELL = 2000;
/** What the server answers. */
const TOO_DEAR = 6;

/** Somebody on the way speaks, letter by letter, and wants an answer. */
export abstract class EncounterPanel<V extends EncounterUI> extends ManagerBase<V> {
  protected _options: readonly FRiftTaskTpl[] = [];
  private _subID = 0;
  private _eventIndex = 0;
  private _answered = false;

  constructor(scene: new () => V) {
    super(scene);
  }

  /** One answer is enough. */
  get showRst(): boolean {
    return this._answered;
  }

  protected meet(subID: number, eventIndex: number, options: readonly FRiftTaskTpl[]): void {
    this._subID = subID;
    this._eventIndex = eventIndex;
    this._options = options;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._answered = false;
    const { htmlQuest, imgContent, imgPort } = this._ui;
    const [first] = this._options;
    imgPort.skin = `icon/${first?.port}.png`;
    speakUp(imgContent, htmlQuest, StrTools.formatHTML(first?.quest ?? '', '#242424', 24));
  }

  protected override afterClose(): void {
    super.afterClose();
    timer.clear(this, this.closeMe);
    Tween.clearAll(this._ui.imgContent);
  }

  /** Gives the one answer, if the player has what it costs. */
  protected answer(parm1 = 0, parm2 = 0, cost = ''): boolean {
    if (this._answered || isBarred(!canPay(cost) && [FRiftCmd.RET_CODE, TOO_DEAR])) return false;
    this._answered = true;
    getEvent(this._subID, this._eventIndex, parm1, parm2);
    timer.once(FAREWELL, this, this.closeMe);
    return true;
  }
}

/** Potions of the realm pay, too. */
function canPay(cost: string): boolean {
  const potions = [FRiftHealPanel.getMe(), FRiftExpelPanel.getMe()];
  return ItemTool.splitAsItems(cost).every((price) => {
    const potion = potions.find(({ item }) => item === price.dwBaseId);
    return potion ? potion.getRestPotNum() >= price.dwCount : !MyLogicData.isNotEnough([price]);
  });
}
