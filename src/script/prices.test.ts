/*
 * Follows a price from the text of a label or button down to the parts that show it in the money
 * of the channel. Scenes are built from nodes that name their classes, so the classes are
 * registered before each test. `PfApi` decides the style, the picture and whether players can pay;
 * tests override these on its single instance, before the text is shown, and `resetSingles` keeps
 * one test's overrides from the next.
 */
import { beforeEach, expect, it } from 'vitest';
import type { SceneNode, Sprite } from '#engine';
import { Label, loader, mainLoop, resetEngine, scenes, stage } from '#engine';
import { EditorImg } from '../game/orv/render/sysTools/comp/EditorImg';
import { PriceButton } from '../game/orv/render/sysTools/comp/PriceButton';
import { PriceLabel } from '../game/orv/render/sysTools/comp/PriceLabel';
import { DisplayHBox } from '../game/orv/render/sysTools/comp/script/DisplayHBox';
import { EventBridge } from '../game/orv/render/sysTools/utils/EventBridge';
import { localTextCache } from '../game/orv/render/sysTools/utils/localText';
import { loadTexts } from '../game/orv/render/sysTools/utils/tables.fixture';
import { getFirstChildByName } from '../game/orv/render/sysTools/utils/ui/findNodes';
import { resetSingles } from '../kelto/framework/single';
import { PfApi } from '../pf/PfApi';
import { PriceComp } from './PriceComp';
import { ViewSwitcher } from './ViewSwitcher';

const classes = { PriceButton, PriceLabel, PriceComp, ViewSwitcher, DisplayHBox, EditorImg };

const box = (name: string, child: SceneNode[], ...comps: string[]): SceneNode => ({
  type: 'Box',
  props: { name },
  child,
  comps: comps.map((component) => ({ class: component, props: {} })),
});
/**
 * The x values put the picture between the text before it and the text after it; the row closes
 * the gaps but keeps this order.
 */
const parts: SceneNode[] = [
  { type: 'Label', props: { name: 'price', x: 0 } },
  { type: 'EditorImg', props: { name: 'icon', x: 20, width: 10, height: 10 } },
  { type: 'Label', props: { name: 'price2', x: 40 } },
];
/**
 * `class` wins over the `Box` type, so the node is built as a row that also carries a `PriceComp`.
 */
const price = (name: string): SceneNode => ({ ...box(name, parts, 'PriceComp'), class: 'DisplayHBox' });
const styles = (of: (name: string) => SceneNode): SceneNode => box('switchBox', ['tt', 'tong'].map(of), 'ViewSwitcher');

/** The style, then what stands in a row, with the picture as "*". */
function shown(widget: Sprite): string {
  // The row is laid out within a frame; before it, sorting by x could give the wrong order.
  mainLoop.step(16);
  // The switcher takes the other styles out of the box, so the first child is the one on show.
  const style = getFirstChildByName(widget, 'switchBox')!.children[0];
  const row = getFirstChildByName(widget, 'price')!.parent!;
  const seen = row.children.filter(({ visible }) => visible).sort((a, b) => a.x - b.x);
  return `${style.name}: ${seen.map((node) => (node instanceof Label ? node.text : '*')).join('')}`;
}

beforeEach(() => {
  resetEngine();
  resetSingles();
  localTextCache.clear();
  loader.fetcher = () => () => {};
  loadTexts({ mydb_localization_tbl: { 421: '&0&元' } });
  for (const [name, type] of Object.entries(classes)) scenes.registerClass(name, type);
});

// With a picture, the first 元 is replaced and the text is split around it; a second one stays as
// text. Without a picture, or without a 元, the text is shown whole.
it.each([
  ['6元', '', 'tong: 6元'],
  ['6元', 'coin.png', 'tong: 6*'],
  ['现价6元起，原价12元', 'coin.png', 'tong: 现价6*起，原价12元'],
  ['元宝', 'coin.png', 'tong: *宝'],
  ['免费', 'coin.png', 'tong: 免费'],
])('"%s" in a channel with the picture "%s"', (text, icon, expected) => {
  PfApi.getMe().priceIcon = () => icon;
  const label = stage.addChild(scenes.build({ type: 'PriceLabel', props: {}, child: [styles(price)] })) as PriceLabel;
  label.text = text;
  expect(shown(label)).toBe(expected);
  // The label's own text is emptied, or it would be drawn a second time beside the parts; its
  // width becomes that of the style on show.
  expect([label.text, label.width]).toEqual(['', getFirstChildByName(label, 'tong')!.width]);
});

// Just the pair of "tt" and #4b2E1D gets a colour of its own. Another style, or another label
// colour in "tt", passes the given colour on.
it.each([
  ['tt', '#4b2E1D', '#0F543D'],
  ['tong', '#4b2E1D', '#4b2e1d'],
  ['tt', '#FFFFFF', '#ffffff'],
])('a button in the style "%s" with labels in %s has its price in %s', (style, labelColors, color) => {
  PfApi.getMe().priceStyle = () => style;
  const child = [styles((name) => box(name, [price('boxPrice')]))];
  const button = scenes.build({ type: 'PriceButton', props: { labelColors, labelSize: 30 }, child }) as PriceButton;
  // Before it was ever shown.
  button.label = '6元';
  stage.addChild(button);
  expect(shown(button)).toBe(`${style}: 6元`);
  const text = getFirstChildByName(button, 'price', Label)!;
  expect([button.labelNode.text, text.color, text.fontSize]).toEqual(['', color, 30]);
});

it('a price that only the scene gives is in the money of the channel too', () => {
  PfApi.getMe().priceIcon = () => 'coin.png';
  // No label is ever set on this button, so the component has to show its own `priceLabel`
  // unprompted.
  const written: SceneNode = { ...price('boxPrice'), comps: [{ class: 'PriceComp', props: { priceLabel: '30元' } }] };
  const child = [styles((name) => box(name, [written]))];
  expect(shown(stage.addChild(scenes.build({ type: 'PriceButton', props: {}, child })))).toBe('tong: 30*');
});

it('a button with a price in money hides while players cannot pay', () => {
  const pf = PfApi.getMe();
  let canPay = false;
  // Reads the variable on each call, so the test can change the answer later.
  pf.canPay = () => canPay;
  const child = [styles((name) => box(name, [price('boxPrice')]))];
  const button = stage.addChild(scenes.build({ type: 'PriceButton', props: {}, child })) as PriceButton;
  const look = (label: string): boolean => {
    button.label = label;
    return button.visible;
  };
  // What counts is an amount of money anywhere in the text: "购买30元" hides the button, while "免费"
  // doesn't.
  expect([look('6元'), look('免费'), look('购买30元')]).toEqual([false, true, false]);
  button.visible = true;
  // The wish to be visible is remembered but not granted. Once paying is possible, the event makes
  // the button apply it.
  expect(button.visible).toBe(false);
  canPay = true;
  EventBridge.getMe().emit('canPayChange');
  expect(button.visible).toBe(true);
  button.visible = false;
  EventBridge.getMe().emit('canPayChange');
  // The event must not show a button that its owner has hidden.
  expect(button.visible).toBe(false);
});
