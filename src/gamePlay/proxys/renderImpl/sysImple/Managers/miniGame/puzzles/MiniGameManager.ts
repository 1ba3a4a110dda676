import { Ease, Tween } from '#engine';
import type { Reply } from '#game';
import { ManagerBase, RDBinder, RDType, SendMsgTools, StrTools, SysRef, Texts, turnBurst, UIStage } from '#game';
import { mini0UI } from '#views';
import { MiniGame1 } from './MiniGame1';
import { MiniGame3 } from './MiniGame3';
import { MiniGame4 } from './MiniGame4';
import type { MiniGamePar, RiddleView } from './MiniGamePar';
import { MiniGameTpl, Puzzle } from './MiniGameTpl';
import { Minigame2 } from './Minigame2';
import { MinigameRwdPanel } from './MinigameRwdPanel';
import { OP_NORMAL } from './riddleClaims';
import { lampOf } from './riddleLamps';

/** Ms in which a solved lantern flies to its hook, and the next one comes down from its own. */
const FLIGHT = 400;
/** Ms in which the flame rises into it before, and how far. */
const LIGHT = 200;
const UP = 130;
/** Where the lantern hangs whose turn it is. */
const REST = { x: 375, y: 390, scaleX: 1, scaleY: 1 };

/** Riddles, one after the other. */
export class MiniGameManager extends ManagerBase<mini0UI> {
  private _index = 1;
  private _infos: readonly number[] = [];
  /** The lantern that hangs in the middle. */
  private _shown = 0;

  constructor() {
    super(mini0UI);
  }

  protected override initManager(): void {
    this.follow({
      '28.161': ({ errcode }) => SendMsgTools.msgByOper('28.161', errcode),
      '28.162': this._synced,
      '2.47': this.checkTip,
    });
    SysRef.mgCenterView.register(
      this,
      () => ({
        name: '灯下猜',
        words: '一盏灯，一个谜，猜不着也不收钱',
        picture: 'ui/mini/doorRiddles.webp',
        gifts: MiniGameTpl.find(this._index)?.rwd ?? [],
        today: `${this._index - 1}/${MiniGameTpl.getAll().length}`,
      }),
      RDType.RIDDLES,
    );
  }

  /** The stage whose turn it is; behind the last one there is none. */
  get stageId(): number {
    return this._index;
  }

  hasGet(id: number): boolean {
    return this._infos.includes(id);
  }
  canGet(id: number): boolean {
    return id < this._index && !this.hasGet(id);
  }
  canPlay(id: number): boolean {
    const tpl = MiniGameTpl.find(id);
    return !!tpl && id <= this._index && tpl.open < SysRef.autoHuntingManager.stageID;
  }

  /** Without an id, the one whose turn it is. */
  play(id = this._index): void {
    const tpl = MiniGameTpl.find(id);
    if (!tpl) return;
    if (id > this._index) SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
    else if (!this.canPlay(id)) SendMsgTools.messageLocalText(Texts.NEEDS_STORY, [tpl.open]);
    else puzzleOf(tpl.type).showMe(id === this._index ? 0 : id);
  }

  /** The server may hear of it later: the next one counts all the same. */
  solved(id: number): void {
    this._index = id + 1;
    if (this.isOpen) this._render();
    this.claim(id);
  }

  claim(nindex: number, optype = OP_NORMAL): void {
    SysRef.earned.send('28.161', { nindex, optype });
  }

  checkTip(): void {
    const waits = MiniGameTpl.getAll().some(({ id, rwd1 }) => rwd1.length > 0 && this.canGet(id));
    RDBinder.sendTip(this, RDType.RIDDLES, waits);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.mgCenterView);
    RDBinder.bindRD(_ui.imgTipRwd, RDType.RIDDLES);
    _ui.btnRwd.on('click', this, () => MinigameRwdPanel.getMe().openMe());
    _ui.imgNow.on('click', this, () => this.play());
    _ui.btnPlay.on('click', this, () => this.play());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._shown = 0;
    turnBurst(this._ui.imgRays);
    this._render();
  }

  protected override afterClose(): void {
    super.afterClose();
    const { imgFlame, imgNow, imgRays } = this._ui;
    for (const moving of [imgFlame, imgRays, imgNow]) Tween.clearAll(moving);
    // It may have been on its way.
    Object.assign(imgNow, REST);
    imgFlame.alpha = 0;
  }

  private _synced({ index, infos }: Reply<'28.162'>): void {
    this._index = index;
    this._infos = infos;
    if (this.isOpen) this._render();
    if (MinigameRwdPanel.getMe().isOpen) MinigameRwdPanel.getMe().refresh();
    this.checkTip();
  }

  private _render(): void {
    const { boxTree, btnPlay, imgNow, imgRays, labKind, labLit, labNext, listRwd } = this._ui;
    const all = MiniGameTpl.getAll();
    for (const [i, lantern] of boxTree.children.entries())
      if (all[i]) lantern.dataSource = { tpl: all[i], current: this._index };
    const next = MiniGameTpl.find(this._index);
    btnPlay.visible = imgNow.visible = imgRays.visible = labKind.visible = !!next;
    labNext.text = next?.desc ?? '灯谜都猜完了，点一盏再看看';
    listRwd.array = next?.rwd ?? [];
    labLit.text = `已亮 ${this._index - 1}/${all.length}`;
    if (!next) return;
    labKind.text = `第${StrTools.toChineseNumber(next.passId)}盏 · ${lampOf(next.type).words}`;
    if (this._shown && this._shown !== this._index) this._change(next);
    else imgNow.skin = lampOf(next.type).lit;
    this._shown = this._index;
  }

  /** The flame rises into the solved lantern, which flies up to its hook, then the next one comes down. */
  private _change(next: MiniGameTpl): void {
    const { boxTree, imgFlame, imgNow } = this._ui;
    const hook = (id: number) => {
      const { width, x, y } = boxTree.children[id - 1] ?? { width: 0, ...REST };
      return { x: x + width / 2, y, scaleX: width / imgNow.width, scaleY: width / imgNow.width };
    };
    Tween.clearAll(imgNow);
    Object.assign(imgNow, REST);
    Tween.clearAll(imgFlame);
    Object.assign(imgFlame, { alpha: 1, y: Number(imgFlame.ui.y) });
    Tween.to(imgFlame, { y: imgFlame.y - UP }, LIGHT, {
      complete: () => {
        imgFlame.alpha = 0;
      },
    });
    Tween.to(imgNow, hook(this._shown), FLIGHT, {
      delay: LIGHT,
      ease: Ease.cubicOut,
      complete: () => {
        imgNow.skin = lampOf(next.type).lit;
        Object.assign(imgNow, hook(next.id));
        Tween.to(imgNow, REST, FLIGHT, { ease: Ease.cubicOut });
      },
    });
  }
}

/** What plays a kind of riddle. */
function puzzleOf(type: number): MiniGamePar<RiddleView> {
  const { CHOOSE, FIND, RUB } = Puzzle;
  if (type === FIND) return MiniGame1.getMe();
  if (type === RUB) return Minigame2.getMe();
  return type === CHOOSE ? MiniGame3.getMe() : MiniGame4.getMe();
}
