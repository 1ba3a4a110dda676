/*
 * Keeps the client's copy of the crystal and hosts its window. The state arrives whole with 58.2
 * and is written into one Crystal object, which the getters, the hero attributes and the red dots
 * read. After each update the attributes are renewed if they can have changed, then the dots, and
 * then crystalChanged tells the rest of the client.
 */
import { timer } from '#engine';
import type { Card, ShownHero } from '#game';
import { CardTool, IntroPanel, PageFrame, RDBinder, RDType, SysRef } from '#game';
import { yuanlishuijingzhuUI } from '#views';
import { Crystal, crystalAttrs } from './Crystal';
import { CrystalAsk } from './CrystalAsk';

const RULES = 1301; // 1. 等级最高的五位英雄托起水晶：水晶最高可升到其中最低的等级，放入水晶的英雄与…

const MINUTE = 60_000;

/** The window of the level crystal. */
export class LevelShareMaster extends PageFrame<yuanlishuijingzhuUI> {
  static override readonly FUN_ID = 47;
  protected override readonly bar = 'tabLevCrystalSys';
  readonly crystal = new Crystal();

  constructor() {
    super(yuanlishuijingzhuUI);
  }

  protected override initManager(): void {
    super.initManager();
    // Handed over as a function, so each call reads the crystal as it is then and not as it was at
    // the start.
    CardTool.bindBounsAttrByID(() => this.crystal.attrs);
    // What is told of other players names the blessing a share.
    CardTool.bindBounsAttr((hero: ShownHero & { readonly cryslev?: number; readonly crysPer?: number }) =>
      hero.cryslev ? crystalAttrs(hero.cryslev, hero.crysPer ?? 0) : [],
    );
    this.follow({
      '58.2': (state) => {
        // Read before the update, because the same object is overwritten. If a hero merely changes
        // places, both values stay equal and the attributes of all heroes needn't be worked out
        // again.
        const { blessing, level } = this.crystal;
        this.crystal.update(state);
        if (blessing !== this.crystal.blessing || level !== this.crystal.level) CardTool.allAttrsChanged();
        this._sendTips();
        SysRef.sendCall('crystalChanged', null);
      },
      itemCmdUpdateBagItem: this._tellLater,
      updateBagWealth: this._tellLater,
    });
    // The dots stay off while the function is closed, so its opening has to check them anew.
    SysRef.funcopenManager.registerFunOpenListener(this.FUN_ID, () => this._tellLater());
    // Dew gathers by the clock.
    timer.loop(MINUTE, this, this._sendTips);
  }

  get crystalLev(): number {
    return this.crystal.level;
  }
  get openedSlotNum(): number {
    return this.crystal.opened;
  }
  /** Heroes that keep their own level. */
  getTopCrad(): readonly Card[] {
    return this.crystal.outside;
  }
  isTopCard(onlyId: number): boolean {
    // A hero held by the crystal or by the resonance has a borrowed level and doesn't count.
    return !this.crystal.holds(onlyId) && !SysRef.levState.holds(onlyId);
  }
  release(onlyId: number): void {
    const place = this.crystal.placeOf(onlyId);
    // Place 0 is a real one, so the test is for 0 and above. A hero without a place sends nothing.
    if (place >= 0) this.sendRpcNotice('58.1', { type: CrystalAsk.TAKE, place });
  }
  checkTipUnlockSlot(): boolean {
    return this.crystal.canOpen;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnHelp.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  /** Belongings change many at a time. */
  private _tellLater(): void {
    timer.callLater(this, this._sendTips);
  }
  private _sendTips(): void {
    const { canBless, canRise, dew } = this.crystal;
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    RDBinder.invite(this, RDType.LC_CAN_LEVUP_SHARELEV, isOpen && canRise);
    // The first test keeps a crystal that holds no dew from counting as full, since 0 >= 0 would
    // be true. With most = 10 the dot lights at 10 drops and not at 9.
    RDBinder.sendTip(this, RDType.LC_STUFF_TIP, isOpen && dew.most > 0 && dew.drops >= dew.most);
    RDBinder.invite(this, RDType.LC_STUFF_TIP, isOpen && canBless);
  }
}
