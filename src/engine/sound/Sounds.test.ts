/*
 * Drives the sound player with a host sound that loads at once and whose channels end by the
 * engine's timer, so stepping the main loop decides when a sound is over. HostSound keeps the
 * channels it hands out in a static list, in order of play, and the tests read loudness and end
 * from there. Where loading must take time, a subclass just remembers the sound in load, and the
 * test emits 'complete' by hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { reportTo } from '../core/report';
import { resetEngine } from '../core/reset';
import { mainLoop } from '../time/MainLoop';
import { SilentChannel } from './SilentChannel';
import { Sound } from './Sound';
import { sounds } from './Sounds';

/** A host's own player: 300 ms long, ready at once. */
class HostSound extends Sound {
  static loads = 0;
  static readonly channels: SilentChannel[] = [];
  /**
   * The event goes out before load returns, so a test needs no step of the loop between asking and
   * hearing. '404' goes along with either event.
   */
  override load(url: string): void {
    HostSound.loads++;
    this.emit(url === 'missing' ? 'error' : 'complete', '404');
  }
  override play(_startTime = 0, loops = 1): SilentChannel {
    // Two loops take 600 ms. 0 loops give Infinity, for which SilentChannel sets no timer, so it
    // plays until it is stopped.
    const channel = new SilentChannel(loops ? 300 * loops : Number.POSITIVE_INFINITY);
    HostSound.channels.push(channel);
    return channel;
  }
}

beforeEach(() => {
  resetEngine();
  sounds.soundClass = HostSound;
  HostSound.loads = 0;
  // The statics outlive a test. The list is emptied in place because the field is readonly.
  HostSound.channels.length = 0;
});

test('sounds end by the timer, one file is loaded once, volumes reach what plays', () => {
  const ended: string[] = [];
  sounds.playSound('hit')?.on('complete', ended, () => ended.push('hit'));
  sounds.playSound('hit', 2)?.on('complete', ended, () => ended.push('twice'));
  const stopped = sounds.playSound('hit');
  stopped?.on('complete', ended, () => ended.push('stopped'));
  const music = sounds.playMusic('city');
  sounds.soundVolume = 0.5;
  sounds.musicVolume = 0;
  stopped?.stop();
  // In order of play: three hits, then the music. The third is stopped already but keeps the 0.5
  // that it got before.
  expect(HostSound.channels.map(({ volume }) => volume)).toEqual([0.5, 0.5, 0.5, 0]);
  mainLoop.step(300);
  expect(ended).toEqual(['hit']);
  mainLoop.step(300);
  // Two loads for four plays: 'hit' was shared by three of them, 'city' came once.
  expect([ended, HostSound.loads, music?.isStopped]).toEqual([['hit', 'twice'], 2, false]);
  sounds.musicVolume = 1;
  sounds.playMusic('battle');
  // One crosses into the other.
  mainLoop.step(300);
  // Asking for the music that is already coming up gives its half-risen volume, not a new start
  // from 0.
  const volumes = [music, sounds.playMusic('battle')].map((each) => each?.volume ?? 0);
  expect([music?.isStopped, ...volumes.map((volume) => volume > 0 && volume < 1)]).toEqual([false, true, true]);
  mainLoop.step(400);
  expect(music?.isStopped).toBe(true);
});

/** What plays after so many ms, and how loud. */
const volumesAfter = (ms: number): number[] => {
  // Small steps let fades and their ends run in between, as frames would. A time that is no
  // multiple of 50 is rounded up.
  for (let passed = 0; passed < ms; passed += 50) mainLoop.step(50);
  return HostSound.channels.map(({ isStopped, volume }) => (isStopped ? -1 : volume));
};

test('three places within a second leave the music of the last one, and whoever turns back hears the first go on', () => {
  sounds.playMusic('city');
  sounds.playMusic('hall');
  volumesAfter(300);
  sounds.playMusic('battle');
  volumesAfter(300);
  expect(volumesAfter(700)).toEqual([-1, -1, 1]);
  sounds.playMusic('city');
  // Coming back to 'city' makes a fourth channel, since its first one has stopped; 'battle' is
  // still the third, on its way down.
  const [, , battle, city] = volumesAfter(300);
  expect([battle > 0 && battle < 1, city > 0 && city < 1]).toEqual([true, true]);
  sounds.playMusic('battle');
  const turning = volumesAfter(100);
  expect(turning[3]).toBeGreaterThan(0);
  // Still four channels: 'battle' rose again in its old one instead of beginning a fifth.
  expect(volumesAfter(700)).toEqual([-1, -1, 1, -1]);
});

test('music goes on when the next piece cannot be had', () => {
  reportTo(() => {});
  sounds.playMusic('city');
  sounds.playMusic('missing');
  // The missing piece got no channel, and 'city' was not even turned down for it.
  expect(volumesAfter(1000)).toEqual([1]);
  sounds.playMusic('battle');
  expect(volumesAfter(1000)).toEqual([-1, 1]);
  reportTo();
});

test('music that comes too late is not kept', () => {
  const late: LateSound[] = [];
  class LateSound extends HostSound {
    disposed = 0;
    override load(): void {
      late.push(this);
    }
    override dispose(): void {
      this.disposed++;
    }
  }
  sounds.soundClass = LateSound;
  sounds.playMusic('city');
  sounds.playMusic('battle');
  for (const sound of late) sound.emit('complete');
  // 'battle' had taken the place of 'city' before either arrived, so the sound of 'city' is
  // disposed of on arrival and that of 'battle' is kept.
  expect(late.map(({ disposed }) => disposed)).toEqual([1, 0]);
});

test('music goes on where it was left', () => {
  const starts: number[] = [];
  sounds.soundClass = class extends HostSound {
    override play(startTime = 0): SilentChannel {
      starts.push(startTime);
      // A fixed position makes each piece look as if it had played for 1000 ms. 'city' thus starts
      // at 0, then 1000, then 2000.
      return Object.defineProperty(new SilentChannel(Number.POSITIVE_INFINITY), 'position', {
        value: startTime + 1000,
      });
    }
  };
  for (const url of ['city', 'battle', 'city', 'battle', 'city']) {
    sounds.playMusic(url);
    mainLoop.step(700);
  }
  expect(starts).toEqual([0, 0, 1000, 1000, 2000]);
});

test('a sound that comes long after its moment stays silent, music does not', () => {
  const late: Sound[] = [];
  sounds.soundClass = class extends HostSound {
    override load(): void {
      late.push(this);
    }
  };
  const hit = sounds.playSound('hit');
  sounds.playMusic('city');
  // Far beyond the 2000 ms that Playback.begin allows a sound with a finite number of loops. The
  // one channel counted below is the music's.
  mainLoop.step(5000);
  for (const sound of late) sound.emit('complete');
  expect([hit?.isStopped, HostSound.channels.length]).toEqual([true, 1]);
});

test('a sound that fails ends, and is asked for again the next time', () => {
  const reports = vi.fn();
  reportTo(reports);
  expect(sounds.playSound('missing')?.isStopped).toBe(true);
  sounds.playSound('missing');
  reportTo();
  // A failure is not remembered: both calls load, and both report.
  expect([HostSound.loads, reports.mock.calls.length]).toEqual([2, 2]);
});

test('without a page sounds are silent', () => {
  sounds.soundClass = Sound;
  const channel = sounds.playSound('hit');
  mainLoop.step(16);
  mainLoop.step(16);
  expect(channel?.isStopped).toBe(true);
});

test('who waits for a sound hears of it, also when another one can do nothing with it', () => {
  const late: Sound[] = [];
  sounds.soundClass = class extends HostSound {
    override load(): void {
      late.push(this);
    }
  };
  const reports = vi.fn();
  reportTo(reports);
  sounds.load('hit', () => {
    throw new Error('no output');
  });
  const heard = vi.fn();
  sounds.load('hit', heard);
  // Both requests share one sound, so a single event serves them. The listener that throws comes
  // first: its error is reported and the second is still called.
  late[0].emit('complete');
  reportTo();
  expect([heard.mock.calls.length, reports.mock.calls.length]).toEqual([1, 1]);
});
