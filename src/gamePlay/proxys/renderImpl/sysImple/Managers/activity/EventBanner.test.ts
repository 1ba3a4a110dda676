/*
 * Puts the longest event sentence without a placeholder on the banners found in five windows, and
 * gathers the panels where it spills over.
 */
import { SysRef, TplTable, UITools } from '#game';
import { expect, test } from '#test';
import { ActivityMainTpl } from './ActivityMainTpl';
import { EventBanner } from './EventBanner';

test('every face has room for the longest sentence of all events', (game) => {
  const rows = TplTable.getTbl(ActivityMainTpl).getFlattenList();
  const plain = rows.filter(({ desc }) => !desc.includes('{'));
  const longest = plain.reduce((most, row) => (row.desc.length > most.desc.length ? row : most));
  const narrow: string[] = [];
  let faces = 0;
  for (const window of [
    SysRef.limitManager,
    SysRef.newSerManager,
    SysRef.hefuManager,
    SysRef.festActManager,
    SysRef.rankHall,
  ])
    for (const panel of Object.values(window.id2Open).flatMap((panels) => Object.values(panels))) {
      // The panel has to be opened first, as the banner is looked up in its loaded view.
      window.jumpToBottomView(panel.MAIN_TYPE, panel.SUB_TYPE);
      game.wait(600);
      const banner = panel.uiLoader?.view && UITools.getFirstChildByName(panel.uiLoader.view, 'banner', EventBanner);
      const words = banner?.nodes.labWords;
      if (!banner || !words?.visible) continue;
      faces++;
      // `show` already shrinks a sentence that doesn't fit, so a panel counts as narrow only if
      // the small font spills over too.
      banner.show(longest, 1000);
      if (words.textHeight > words.height || words.textWidth > words.width) narrow.push(panel.constructor.name);
    }
  // Without the count, a run that found no banners would pass with an empty list.
  expect([faces > 30, narrow]).toEqual([true, []]);
});
