import type { WishedHero } from '#game';
import { OptionBagPanel, SysRef } from '#game';

/** Chooses who is asked to come. */
export class HuangZuJiangLinBagPanel extends OptionBagPanel {
  protected override choose(hero: WishedHero): void {
    SysRef.huangZuJiangLinManager.hjjlMuBiao.card = hero;
  }
}
