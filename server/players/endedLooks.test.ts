import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import { wardrobeOf } from './skins';

const DAY = 86_400;

const SKIN = 2_010_002;
const LOOK = 66_416_102;

test('a frame and a skin that end while their owner is away go from the eyes of others, too', () => {
  const realm = new TestRealm(Object.values(samples), { start: { like: 60 } });
  const { clock } = realm;
  const [owner] = realm.join('甲守');
  owner.did('frame7');
  wardrobeOf(owner).set(SKIN, clock.now + 3600);
  owner.answer('2.27', { headId: LOOK, bodyId: LOOK, headframeid: 7, chatframeid: 1 } as never);
  const seen = () => [owner.look, owner.body, owner.frame, owner.display.fashions?.length];
  expect(seen()).toEqual([LOOK, LOOK, 7, 1]);
  for (let day = 0; day < 8; day++) {
    clock.now += DAY;
    realm.tick();
  }
  expect(seen()).toEqual([1, 1, 1, 0]);
});
