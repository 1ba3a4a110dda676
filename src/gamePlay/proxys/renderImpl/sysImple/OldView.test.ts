import { afterEach, expect, test, vi } from 'vitest';
import { Sprite, stage } from '#engine';
import { resetEngine } from '#src/engine/core/reset';
import { useRenderer } from '#src/engine/display/Renderer';
import { Page } from '#src/engine/load/Page';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { OldView } from './OldView';

afterEach(() => {
  useRenderer(null);
  resetEngine();
});

test('the picture of an old view that goes before a frame has shown it leaves graphics memory', () => {
  const page = new Page(null, 750, 1334);
  page.free = vi.fn();
  useRenderer({ capture: () => null, photograph: () => page });
  OrvRender.myTips = stage.addChild(new Sprite());
  const old = new OldView();
  old.keep();
  expect(old.shows).toBe(true);
  expect(page.free).not.toHaveBeenCalled();
  old.drop();
  expect(page.free).toHaveBeenCalledOnce();
});
