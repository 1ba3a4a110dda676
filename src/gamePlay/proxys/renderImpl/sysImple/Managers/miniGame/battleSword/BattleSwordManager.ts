import type { Reply } from '#game';
import { afterTables, ManagerBase, StrTools, SysRef } from '#game';
import { zhangjian1UI } from '#views';
import { BattleSwordGamePanel } from './BattleSwordGamePanel';
import { BattleSwordTpl } from './BattleSwordTpl';
import type { Climb } from './mayEnter';
import { TowerResult } from './TowerResult';

/** The stages of the sword towers, chapter by chapter. */
export class BattleSwordManager extends ManagerBase<zhangjian1UI> {
  private _info: Climb | null = null;
  private _chapter = 1;
  /** A climb has begun, and the server has yet to tell how it stands. */
  private _enters = false;

  constructor() {
    super(zhangjian1UI);
  }

  protected override initManager(): void {
    this.follow({
      '28.171': this._synced,
      '28.172': () => {
        this._enters = true;
        this._enter();
      },
      '28.174': afterTables(this._ended),
      '28.176': () => {
        // What was left there tells nothing of the next climb.
        if (this._info) this._info = { ...this._info, monsters: [] };
      },
    });
    SysRef.mgCenterView.register(this, () => ({
      name: '借力塔',
      words: '先挑打得过的，他的力气归你',
      picture: 'ui/mini/doorSword.webp',
      gifts: (this._info && BattleSwordTpl.find(this._info.level_limite, this._info.stage_limite)?.rwd) ?? [],
      today:
        this._info &&
        (this._info.level_limite > BattleSwordTpl.lastChapter ? '已登顶' : `第${this._info.level_limite}章`),
    }));
  }

  protected override initPanel(): void {
    this._ui.btnPrev.on('click', this, () => this._turn(-1));
    this._ui.btnNext.on('click', this, () => this._turn(1));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._chapter = chapterOf(this._info);
    this._render();
  }

  private _synced(info: Climb): void {
    // Whoever has gone on into the next chapter comes back to that one.
    if (this.isOpen && info.level_limite !== this._info?.level_limite) this._chapter = chapterOf(info);
    this._info = info;
    BattleSwordGamePanel.getMe().openPanel(info, true);
    this._enter();
    if (this.isOpen) this._render();
  }

  private _enter(): void {
    if (!this._enters || !this._info?.monsters.length) return;
    this._enters = false;
    BattleSwordGamePanel.getMe().openPanel(this._info);
  }

  /** Who has left before the end hears what their first victory has brought, also on the next page. */
  private _ended({ result }: Reply<'28.174'>): void {
    if (result !== TowerResult.FIRST || !this._info || BattleSwordGamePanel.getMe().isOpen) return;
    const { level_challenge, stage_challenge } = this._info;
    SysRef.combatChlgManager.tellBrought(BattleSwordTpl.find(level_challenge, stage_challenge)?.rwd ?? []);
    this.sendRpcNotice('28.176', {});
  }

  private _turn(step: number): void {
    this._chapter += step;
    this._render();
  }

  private _render(): void {
    const { _chapter: chapter, _ui } = this;
    const { level_limite: canchapter = 1, stage_limite: canstage = 1 } = this._info ?? {};
    const stages = BattleSwordTpl.ofChapter(chapter);
    _ui.labChapter.text = `第${StrTools.toChineseNumber(chapter)}章`;
    _ui.btnPrev.visible = chapter > 1;
    _ui.btnNext.visible = chapter < BattleSwordTpl.lastChapter;
    // The way leads up, and the lowest isle reaches below its row.
    const way = stages
      .map((tpl) => {
        const bFight = chapter === canchapter && tpl.stage === canstage;
        return { tpl, canchapter, canstage, bFight, maxStage: stages.length };
      })
      .reverse();
    _ui.listStage.array = [...way, { tpl: null, canchapter, canstage, bFight: false, maxStage: stages.length }];
    // The next one stands in the middle.
    _ui.listStage.scrollTo(Math.max(0, stages.length - (chapter === canchapter ? canstage : 1) - 3));
  }
}

/** Where the next stage lies; the last one when all are won. */
const chapterOf = (info: Climb | null): number => Math.min(info?.level_limite ?? 1, BattleSwordTpl.lastChapter);
