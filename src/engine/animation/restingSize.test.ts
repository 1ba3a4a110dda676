/*
 * Checks the reach that restingSize works out for a small figure with a turned arm and a hidden
 * part.
 */
import { expect, test } from 'vitest';
import { restingSize } from './restingSize';

test('a figure reaches as far as its parts, turned and mirrored as their bones are', () => {
  const part = (name: string, parent: string, transform = {}) => ({ name, parent, transform });
  const figure = {
    bone: [{ name: 'root' }, part('body', 'root', { y: -50 }), part('arm', 'body', { x: 20, skX: 90, skY: 90 })],
    slot: [part('belly', 'body'), part('sword', 'arm'), { ...part('lids', 'body'), displayIndex: -1 }],
    skin: [
      {
        slot: [
          { name: 'belly', display: [{ name: 'belly' }] },
          { name: 'sword', display: [{ name: 'sword', transform: { x: -30 } }] },
          { name: 'lids', display: [{ name: 'vast' }] },
        ],
      },
    ],
  };
  const SubTexture = [
    { name: 'belly', width: 80, height: 120 },
    { name: 'sword', width: 100, height: 8 },
    { name: 'vast', width: 9000, height: 9000 },
  ];
  // Scale 2 halves the pictures. The belly spans 20 to both sides. The sword, turned by 90 degrees
  // with its arm, stands at 20, -80 and reaches 2 sideways and 25 up, so 22 and 105. Index -1
  // keeps out the vast lids.
  const size = restingSize({ armature: [figure], textureAtlas: [{ imagePath: 'a.png', scale: 2, SubTexture }] });
  expect(Object.values(size).map(Math.round)).toEqual([-20, 22, 105]);
});
