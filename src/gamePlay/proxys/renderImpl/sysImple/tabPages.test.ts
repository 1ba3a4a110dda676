/*
 * Checks that the pages inside a tabbed window follow its tabs, first with pages linked by hand
 * through `TabNav.addCoInfo`, then with pages that features bring. Before each test the engine and
 * the singles are reset, and three small scenes and new layers are set up. A test then opens a
 * page or a window, lets some frames pass, and compares the chosen tab with the views that lie in
 * `boxContent`. Without those frames it would look before loading and switching are through.
 */
import { beforeEach, expect, it } from 'vitest';
import type { SceneNode } from '#engine';
import { loader, mainLoop, resetEngine, scenes, stage, View } from '#engine';
import { GameStage } from '#src/game/display/master/impl/GameStage';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { TabNav } from '#src/game/orv/render/sysTools/comp/TabNav';
import { resetSingles } from '#src/kelto/framework/single';
import { TotemNotice } from '#src/kelto/framework/TotemNotice';
import { feature, startFeatures } from './feature';
import { ManagerBase } from './ManagerBase';
import { PageFrame } from './PageFrame';
import { UIStage } from './UIStage';

class frameUI extends View {
  static override readonly scene: string = 'frame';
  /**
   * `declare` makes no field in this class, so nothing here can reset what the scene's `var` of
   * the same name puts on the view.
   */
  declare tabFunc: TabNav;
  declare boxContent: View;
}
class oneUI extends View {
  static override readonly scene: string = 'one';
}
class twoUI extends View {
  static override readonly scene: string = 'two';
}

class Frame extends ManagerBase<frameUI> {
  constructor() {
    super(frameUI);
  }
  get view(): frameUI {
    return this._ui;
  }
}
/**
 * Pages go into the box of the frame instead of a layer of the stage, so the frame's view has to
 * exist by the time a page's `initPanel` runs.
 */
abstract class Page extends ManagerBase {
  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage: Frame.getMe().view.boxContent, fixUI: true });
  }
}
class One extends Page {
  constructor() {
    super(oneUI);
  }
}
class Two extends Page {
  constructor() {
    super(twoUI);
  }
}

/**
 * The name serves as `var` too: that is how `tabFunc` and `boxContent` can be read as fields of
 * the frame's view.
 */
const box = (name: string): SceneNode => ({ type: 'Box', props: { name, var: name, width: 600, height: 400 } });

// The resets come first, as all that follows registers with the engine or makes singles that must
// not outlive a test.
beforeEach(() => {
  resetEngine();
  resetSingles();
  // Nothing is really fetched: the stub calls nobody back.
  loader.fetcher = () => () => {};
  scenes.registerClass('TabNav', TabNav);
  const items = [0, 1].map((i) => ({ type: 'Button', props: { name: `item${i}`, x: i * 100, width: 90, height: 50 } }));
  const bar = { ...box('tabFunc'), type: 'TabBar', class: 'TabNav', child: items };
  scenes.add({ frame: { ...box('frame'), child: [box('boxContent'), bar] }, one: box('one'), two: box('two') });
  const layers = new GameStage(stage);
  Object.assign(OrvRender, {
    myStage: stage,
    myMain: layers.getMain(),
    myFloat: layers.getFloat(),
    myTips: layers.getTips(),
  });
  layers.setState('normal');
  // `One` gets tab 0 and `Two` tab 1, which are the indexes that `shown` gives in the tests.
  for (const [i, page] of [One.getMe(), Two.getMe()].entries())
    TabNav.addCoInfo('tabFunc', i, page, 'boxContent', page.beforeOpen, Frame.getMe());
});

function frames(): void {
  for (let i = 0; i < 4; i++) mainLoop.step(16);
}
/**
 * The box is compared with all its children, so a page left behind under the new one would fail a
 * test as well.
 */
const shown = (): [number, string[]] => {
  const { tabFunc, boxContent } = Frame.getMe().view;
  return [tabFunc.selectedIndex, boxContent.children.map((view) => view.constructor.name)];
};

// Opening only the page must bring the window along. Closing only the window must close the page,
// and opening the window again must bring a page back without anyone asking for it.
it('a page opens its window on its tab, and tabs change the page', () => {
  Two.getMe().openMe();
  frames();
  expect(shown()).toEqual([1, ['twoUI']]);
  const { tabFunc } = Frame.getMe().view;
  tabFunc.items[0].click();
  frames();
  expect(shown()).toEqual([0, ['oneUI']]);
  Frame.getMe().closeMe();
  expect([One.getMe().isOpen, Frame.getMe().isOpen]).toEqual([false, false]);
  Frame.getMe().openMe();
  frames();
  expect(shown()).toEqual([0, ['oneUI']]);
});

// No frame passes between the two choices, so the first page is overtaken before it can show. Only
// `twoUI` may end up in the box.
it('a page that is still loading gives way to the next one', () => {
  Frame.getMe().openMe();
  frames();
  const { tabFunc } = Frame.getMe().view;
  tabFunc.selectedIndex = 0;
  tabFunc.selectedIndex = 1;
  frames();
  expect(shown()).toEqual([1, ['twoUI']]);
});

// The features come with tabs 5, 2 and 1, yet the labels are expected as 'one', 'two': the order
// follows `tab`, not the list. The page with tab 5 never shows, so its label must be missing.
it('a window has a tab for each page that features bring, as long as the page shows', () => {
  class Window extends PageFrame<frameUI> {
    protected override readonly bar = 'tabFunc';
    constructor() {
      super(frameUI);
    }
  }
  class First extends ManagerBase {
    constructor() {
      super(oneUI);
    }
  }
  class Second extends ManagerBase {
    constructor() {
      super(twoUI);
    }
  }
  class Later extends ManagerBase {}
  // `shows` reads this variable whenever it is called, so changing it later changes the answer for
  // the second page.
  let hasTwo = true;
  const pages = (list: readonly object[]) => feature({ pages: { rechargeFrame: list as never } });
  startFeatures(
    {
      a: pages([{ manager: Later, tab: 5, label: 'later', shows: () => false }]),
      b: pages([{ manager: Second, tab: 2, label: 'two', shows: () => hasTwo }]),
      c: pages([{ manager: First, tab: 1, label: 'one' }]),
      window: feature({ managers: { rechargeFrame: Window } }),
    },
    [],
  );
  const window = Window.getMe();
  const tabs = () => window.ui.tabFunc.items.flatMap(({ label, visible }) => (visible ? label : []));
  const page = () => window.ui.boxContent.children.map((view) => view.constructor.name);
  Second.getMe().openMe();
  frames();
  expect([tabs(), page()]).toEqual([['one', 'two'], ['twoUI']]);
  hasTwo = false;
  // The page that is open loses its tab here. The window must then hide that tab and go over to
  // the one that is left.
  window.exeNotice(new TotemNotice('funcConditionChange', null));
  frames();
  expect([tabs(), page()]).toEqual([['one'], ['oneUI']]);
});
