/*
 * Opens with a count and lists the tiers below it. The count is handed on to every row, so that
 * each can judge by itself whether it is reached.
 */
import { IntroPanel, TipsBase, UITools } from '#game';
import { fashion1UI } from '#views';
import { FeatureCollectTpl } from './FeatureCollectTpl';

const RULES = 1156; // 1. 有了皮肤，对应的英雄就得到它的属性，不穿也算。 2. 佩戴皮肤会改变英雄的…

/** What a larger collection of skins gives to all heroes. */
export class FeatureCollectTip extends TipsBase<fashion1UI, { readonly count: number }> {
  constructor() {
    super(fashion1UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnIntro, imgDown, listRank } = this._ui;
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    UITools.bindListScrollTip(listRank, imgDown, null, true);
  }

  protected override renderInfo(): void {
    const { count } = this._info;
    this._ui.labLev.text = `${count}`;
    // A tier without attributes gets no row.
    const tiers = FeatureCollectTpl.all().filter(({ attr }) => attr.length);
    this._ui.listRank.array = tiers.map((tpl) => ({ tpl, count }));
  }
}
