import { beforeEach, expect, it } from 'vitest';
import { create, reportTo, resetEngine, Sprite } from '#engine';
import { RpcEncoderFac } from '#src/game/orv/netconnection/business/RpcEncoderFac';
import { Messages } from '#src/game/orv/netconnection/codec/Messages';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { RenderProxy } from '#src/game/orv/render/RenderProxy';
import { resetSingles } from '#src/kelto/framework/single';
import { feature, startFeatures } from './feature';
import { ManagerBase } from './ManagerBase';
import { RDBinder } from './RDBinder';
import { RDType } from './RDType';
import { SysRef } from './SysRef';

let told: string[];
beforeEach(() => {
  resetEngine();
  resetSingles();
  told = [];
  reportTo((message) => told.push(message));
  OrvRender.proxy = new RenderProxy();
});

class First extends ManagerBase {
  protected override initManager(): void {
    told.push('first');
  }
}
class Broken extends ManagerBase {
  readonly rest = this.fail();
  private fail(): never {
    throw new Error('no');
  }
}
class Last extends ManagerBase {
  protected override initManager(): void {
    told.push('last');
  }
}

it('starts all features, whichever fails', () => {
  const features = {
    a: feature({ managers: { first: First, broken: Broken } }),
    b: feature({ managers: { last: Last }, redDots: ['TRIED'] }),
  };
  startFeatures(features, []);
  expect(told).toEqual(['first', 'broken failed to start', 'last']);
  const { first, last } = SysRef as unknown as Record<string, ManagerBase>;
  expect([first, last]).toEqual([First.getMe(), Last.getMe()]);
  expect((RDType as unknown as Record<string, number>).TRIED).toBeGreaterThan(RDType.genType(999, 99, 99));
});

it('reshapes requests as their wiring says', () => {
  class Doubled {
    customizeBody({ mainid }: { mainid: number }) {
      return { mainid: 2 * mainid };
    }
  }
  Messages.getMe().add(['syntax = "proto3"; package netData; message stQueryNewOAUI { int32 mainid = 1; }']);
  startFeatures({ a: feature({ encoders: { '28.11': Doubled } }) }, []);
  expect([...RpcEncoderFac.getMe().getEncodeData('28.11', { mainid: 21 })!.bytes]).toEqual([8, 42]);
});

it('a red dot is on while any owner says so', () => {
  const a = {};
  const b = {};
  const early = create(Sprite, {});
  RDBinder.bindRD(early, 5);
  const seen = [early.visible];
  for (const [owner, on] of [
    [a, true],
    [b, true],
    [a, false],
    [b, false],
  ] as const) {
    RDBinder.sendTip(owner, 5, on);
    seen.push(early.visible);
  }
  expect(seen).toEqual([false, true, true, true, false]);
  RDBinder.releaseRD(early, 5);
  RDBinder.sendTip(a, 5, true);
  const late = create(Sprite, {});
  RDBinder.bindRD(late, 5);
  expect([early.visible, late.visible, RDBinder.hasSender(a, 5), RDBinder.hasSender(b, 5)]).toEqual([
    false,
    true,
    true,
    false,
  ]);
});
