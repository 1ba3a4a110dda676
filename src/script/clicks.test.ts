import { beforeEach, expect, it, vi } from 'vitest';
import { Button, create, Label, resetEngine, Sprite, stage } from '#engine';
import { ButtonGradient } from './ButtonGradient';
import { ClickPosReceiver } from './ClickPosReceiver';
import { ClickPosSender } from './ClickPosSender';
import { Gradient } from './Gradient';

beforeEach(resetEngine);

it.each([
  ['纵向', [0.5, 0], [0.5, 1]],
  ['横向', [0, 0.5], [1, 0.5]],
  ['', [0, 0.5], [1, 0.5]],
])('paints letters in the direction "%s"', (_direction, start, end) => {
  const label = new Label();
  const setGradient = vi.spyOn(label, 'setGradient');
  Object.assign(label.addComponent(Gradient), { _direction, _colors: '#e9d0ad,#f7f0d6' });
  stage.addChild(label);
  expect(setGradient).toHaveBeenCalledWith({ start, end, colors: ['#e9d0ad', '#f7f0d6'] });
});

it('a button has other colours while it is pressed, and keeps them under the pointer', () => {
  const button = new Button();
  const colors: string[] = [];
  vi.spyOn(button, 'setGradient').mockImplementation((gradient) => colors.push(gradient.colors.join()));
  const gradient = Object.assign(button.addComponent(ButtonGradient), { _colors: '#111111', _downColors: '#222222' });
  stage.addChild(button);
  for (const state of [2, 1, 0] as const) button.state = state;
  expect(colors).toEqual(['#111111', '#222222', '#111111']);
  gradient.destroy();
  button.state = 2;
  expect(colors.at(-1)).toBe('#111111');
});

it('receivers hear where a node was clicked and what it shows, until they are gone', () => {
  const heard: unknown[] = [];
  class Receiver extends ClickPosReceiver {
    override onRecvClick(click: object): void {
      heard.push(click);
    }
  }
  const panel = new Sprite();
  panel.addComponent(Receiver)._eventName = 'cell';
  const cell = create(Sprite, { x: 100, y: 50, pivotX: 20, dataSource: 7 });
  cell.addComponent(ClickPosSender)._eventName = 'cell';
  stage.addChild(panel);
  stage.addChild(cell);
  ClickPosReceiver.unshift('cell', () => heard.push('first'));
  cell.click();
  expect(heard).toEqual(['first', { x: 100, y: 50, data: 7 }]);
  panel.destroy();
  cell.click();
  expect(heard).toHaveLength(3);
});
