/*
 * Plays a made-up one-bone figure through the real loader, template and player, and reads the
 * results from the parts of a `SkeletonRig`. A test sets the position of the player's run by hand
 * and then calls `show`, since the rig changes only inside that call. Where a part lies, how wide
 * its texture is and whether it is visible stand in for the drawn picture, so no renderer is
 * needed.
 */
import { expect, test, vi } from 'vitest';
import { SkeletonPlayer } from '../animation/SkeletonPlayer';
import { SkeletonTemplate } from '../animation/SkeletonTemplate';
import { loader } from '../load/Loader';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { mainLoop } from '../time/MainLoop';

// The drawing library looks at it when it is read.
vi.stubGlobal('navigator', { userAgent: '' });
/**
 * Static imports are carried out before the module's own code, so a plain import of the rig would
 * come ahead of the stub above.
 */
const { SkeletonRig } = await import('./SkeletonRig');

/**
 * Thirty frames at 30 a second make the wave last 1000 ms, in which the arm goes evenly from x 0
 * to x 100. The two skins differ in width, 10 and 6, which is how the test tells them apart.
 */
const file = {
  version: '5.5',
  frameRate: 30,
  armature: [
    {
      name: 'hero',
      bone: [{ name: 'arm' }],
      slot: [{ name: 'arm', parent: 'arm' }],
      skin: [
        { slot: [{ name: 'arm', display: [{ name: 'arm' }] }] },
        { name: 'gold', slot: [{ name: 'arm', display: [{ name: 'goldArm' }] }] },
      ],
      animation: [
        {
          name: 'wave',
          duration: 30,
          bone: [
            {
              name: 'arm',
              translateFrame: [
                { duration: 30, tweenEasing: 0 },
                { duration: 0, x: 100 },
              ],
            },
          ],
        },
      ],
    },
  ],
  textureAtlas: [
    {
      imagePath: 'hero.png',
      SubTexture: [
        { name: 'arm', x: 0, y: 0, width: 10, height: 10 },
        { name: 'goldArm', x: 0, y: 0, width: 6, height: 10 },
      ],
    },
  ],
};

test('a figure stands where its player is, and outlives its template', () => {
  loader.set('hero.sk', 'json', file);
  loader.set('hero.png', 'image', new Texture(new Page(null, 10, 10)));
  const template = new SkeletonTemplate();
  template.load('hero.sk');
  mainLoop.step(0);
  loader.release('hero.png');
  const player = new SkeletonPlayer();
  player.init(template);
  const rig = new SkeletonRig();
  // A part is placed by its top left corner, and the arm's pivot is the middle of its 10 pixels.
  // At 500 ms the bone is at 50 and `tx` at 45, so adding 5 gives the bone's place again.
  const armAt = (position: number): number => {
    player.run!.position = position;
    rig.show(player);
    return Math.round(rig.children[0].place.tx + 5);
  };
  player.play('wave', false);
  expect([armAt(0), armAt(500), armAt(1000)]).toEqual([0, 50, 100]);
  // A change of skin reaches the parts only with the next `show`, so the figure is shown anew
  // before its texture is measured.
  const width = (): number => {
    armAt(400);
    armAt(500);
    return rig.children[0].texture.width;
  };
  const widths = [width()];
  for (const dress of [
    () => player.showSkin('gold'),
    () => player.showSkin(''),
    () => player.showSlotSkin('arm', 'gold'),
  ]) {
    dress();
    widths.push(width());
  }
  expect(widths).toEqual([10, 6, 10, 6]);
  player.showSkin('');
  player.play('wave', true);
  // The time may also run backwards from one `show` to the next: the pose depends on the position
  // alone.
  expect([armAt(900), armAt(200)]).toEqual([90, 20]);

  template.destroy();
  // The 400 bytes are 10 by 10 pixels of 4 bytes. They outlast both the release and the template
  // because the rig still keeps its data.
  expect([armAt(300), loader.graphicsMemory]).toEqual([30, 400]);
  rig.destroy();
  expect(loader.graphicsMemory).toBe(0);
  // A player that was off the stage comes back.
  const again = new SkeletonRig();
  // A new rig has no template yet, so this `show` takes hold of the data again and the picture
  // returns to memory.
  again.show(player);
  expect([again.children.length, loader.graphicsMemory]).toEqual([1, 400]);
});

test('a part without a picture never counts as shown: each change of that puts the whole screen into order anew', () => {
  const blinking = structuredClone(file);
  const [hero] = blinking.armature;
  // An index of -1 leaves the slot without a display from the start, and the wave has no frames
  // that would change it.
  hero.slot = [{ name: 'arm', parent: 'arm', displayIndex: -1 } as (typeof hero.slot)[0]];
  const template = new SkeletonTemplate();
  loader.set('blinking.sk', 'json', blinking);
  loader.set('hero.png', 'image', new Texture(new Page(null, 10, 10)));
  template.load('blinking.sk');
  mainLoop.step(0);
  const player = new SkeletonPlayer();
  player.init(template);
  player.play('wave', true);
  const rig = new SkeletonRig();
  const shows = [0, 500, 100].map((position) => {
    player.run!.position = position;
    rig.show(player);
    return rig.children[0].visible;
  });
  expect(shows).toEqual([false, false, false]);
});
