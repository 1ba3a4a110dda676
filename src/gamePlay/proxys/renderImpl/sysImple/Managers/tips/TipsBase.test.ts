import { MessageBox, TipsBase } from '#game';
import { expect, test } from '#test';
import { messageBoxUI } from '#views';

test('what players choose in a tip stays when money or items arrive, and begins anew with each opening', (game) => {
  const heard: string[] = [];
  class Tip extends TipsBase<messageBoxUI, string> {
    constructor() {
      super(messageBoxUI);
    }
    protected override begin(): void {
      heard.push(`begins with ${this._info}`);
    }
    protected override renderInfo(): void {
      heard.push('drawn');
    }
  }
  const tip = new Tip();
  tip.open('one');
  game.shown(tip);
  game.player.gain('701001_5|209005_1');
  game.wait(100);
  tip.open('two');
  expect(MessageBox.getMe().isOpen).toBe(false);
  expect(heard.filter((what) => what !== 'drawn')).toEqual(['begins with one', 'begins with two']);
  expect(heard.length).toBeGreaterThan(4);
});
