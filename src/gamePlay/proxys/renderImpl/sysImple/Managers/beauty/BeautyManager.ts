/*
 * Frames the pages about beauties and answers what other parts ask about them. Notice 66.1 is
 * stored in Beauties first, then beautyChanged has the open pages draw themselves, and the red
 * dots are checked later. The selected beauty lives here too, so the pages share one selection.
 * Levels and skills are derived from records and tables at each call.
 */
import { timer } from '#engine';
import { IntroPanel, MyLogicData, PageFrame, RDBinder, RDType, raisedNumber, SkillTpl, StrTools, SysRef } from '#game';
import type { pbBeautyInfo } from '#netData';
import { meirenUI } from '#views';
import { Beauties } from './Beauties';
import { Growth } from './beautyRules';
import { BeautyTpl } from './tpl/BeautyTpl';
import { BeautyYcTpl } from './tpl/BeautyYcTpl';

const RULES = 66130001; // 1. 完成三件小事即可结交佳人，之后送礼增加好感。 2. 好感10级起，佳人可以…

declare module '#game' {
  interface LocalNotices {
    /** Something about the beauties or their plans is different. */
    beautyChanged: null;
  }
}

/** The flower pavilion: who lives there, and how well they know the player. */
export class BeautyManager extends PageFrame<meirenUI> {
  static override readonly FUN_ID = 110;
  protected override readonly bar = 'tabBeauty';
  private readonly _beauties = new Beauties();
  private _beautyId = 1;
  /** The tab of the next opening. */
  private _wanted = 0;

  constructor() {
    super(meirenUI);
  }

  protected override get entryDot(): number {
    return RDType.BEAUTY;
  }

  protected override initManager(): void {
    super.initManager();
    // Put off instead of run within the notice, so the check sees what the current handlers leave
    // behind.
    const check = (): void => timer.callLater(this, this.checkTip);
    this.follow({
      '66.1': ({ infos }) => {
        // The records must be stored before beautyChanged goes out, because its listeners read
        // them back through this manager.
        this._beauties.sync(infos);
        this.sendNotice('beautyChanged', null);
        check();
      },
      '2.47': check,
      funcConditionChange: check,
    });
  }

  // --- What others ask
  getTpl(id: number): BeautyTpl | null {
    return BeautyTpl.all().find((tpl) => tpl.id === id) ?? null;
  }
  /** Those whom the player has befriended. */
  get beautys(): readonly BeautyTpl[] {
    return this._beauties.friends;
  }
  isFriend(id: number): boolean {
    return this._beauties.isFriend(id);
  }
  dataOf(id: number): Readonly<pbBeautyInfo> | undefined {
    return this._beauties.of(id);
  }
  stepOf(id: number, type: number): BeautyYcTpl {
    return this._beauties.stepOf(id, type);
  }
  getBeautyHgLev(id: number): number {
    return this._beauties.favourOf(id);
  }
  getBeautySkillLev(id: number): number {
    return this.stepOf(id, Growth.SKILL).skillLev;
  }
  getBeautySkillAdd(id: number): number {
    return this.stepOf(id, Growth.BONUS).skillAdd;
  }
  skillOf(id: number): SkillTpl | null {
    // The level comes from the skillLev of her step, which is a separate column from the step's
    // own lev. An unknown beauty is looked up as skill 0.
    return SkillTpl.queryByIDNLevel(this.getTpl(id)?.skill ?? 0, this.getBeautySkillLev(id));
  }
  /** What she does in battles, in short. */
  skillTextOf(id: number, color?: string, size?: number): string {
    const text = StrTools.formatHTML(this.skillOf(id)?.effSum ?? '', color, size);
    return raisedNumber(text, this.getBeautySkillAdd(id));
  }

  // --- The one that the window shows
  get beautyId(): number {
    return this._beautyId;
  }
  set beautyId(id: number) {
    // An unchanged id sends no notice, which spares a redraw; an unknown one is refused, so the
    // selection keeps a template.
    if (id === this._beautyId || !this.getTpl(id)) return;
    this._beautyId = id;
    this.sendNotice('beautyChanged', null);
  }
  get curSerData(): Readonly<pbBeautyInfo> | undefined {
    return this.dataOf(this._beautyId);
  }
  /** Favour beyond which gifts win nothing. */
  get maxExp(): number {
    // Takes the greatest value and not that of the last step, since a step may carry 0 where
    // nothing more is asked.
    return Math.max(...BeautyYcTpl.ofType(Growth.FAVOUR).map(({ reqExp }) => reqExp));
  }
  isMax(type: number): boolean {
    // Here isMax is a level and not a flag: with 30, a beauty at level 30 has reached the end of
    // the track.
    const { isMax, lev } = this.stepOf(this._beautyId, type);
    return lev >= isMax;
  }

  openTab(tab: number): void {
    // Stored before opening, because afterOpen selects the tab from it; afterClose sets it back to
    // 0, so a plain opening starts at the first tab.
    this._wanted = tab;
    this.openMe();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this._ui.tabBeauty.selectByTag(this._wanted);
  }
  protected override afterClose(): void {
    this._wanted = 0;
  }

  /** A task is done, or somebody is back from her outing. */
  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    const ways = this.beautys.flatMap(({ id }) => {
      const { end = 0, spot = 0 } = this.dataOf(id) ?? {};
      // Gives the seconds left: an end of 1000 at server second 940 leaves 60. Without a spot she
      // is at home, and flatMap drops the empty array.
      return spot ? end - MyLogicData.data.srvSysSec : [];
    });
    const isBack = ways.some((rest) => rest <= 0);
    // While all are still out, the next check waits for the earliest return: 60 and 200 seconds
    // left give 60000 milliseconds. Without the length test, Math.min of nothing would be
    // Infinity.
    if (ways.length && !isBack) timer.once(Math.min(...ways) * 1000, this, this.checkTip);
    const isDone = BeautyTpl.all().some(({ id }) => SysRef.beautyHome.tasksOf(id).some((task) => task.canGet));
    // The entry's dot joins both reasons, while the two below it keep them apart; a feature that
    // is not available turns off all three.
    RDBinder.sendTip(this, RDType.BEAUTY, isOpen && (isBack || isDone));
    RDBinder.sendTip(this, RDType.BEAUTY_TASKS, isOpen && isDone);
    RDBinder.sendTip(this, RDType.BEAUTY_OUTINGS, isOpen && isBack);
  }
}
