/*
 * Lets a fixed set of packets fall through a box and reports each one tapped. Pictures are made
 * once and used again: caught, missed or cleared, a packet gets a new place, speed and worth in
 * `_begin`. The owner drives the movement by calling `fall` with the milliseconds passed.
 */
import type { Sprite } from '#engine';
import { create, Picture } from '#engine';

interface Packet {
  readonly picture: Picture;
  /** Pixels in a second. */
  speed: number;
  swing: number;
  worth: number;
}

const MOST = 14;
const WIDTH = 750;
const HEIGHT = 1334;
const SIDE = 104;
const SLOW = 330;
const FAST = 620;
/** One in so many is of gold. */
const GOLDEN = 9;
const WORTH = 3;

/** Packets on their way down. Those that were caught or missed begin again above. */
export class FallingPackets {
  private readonly _packets: readonly Packet[];

  constructor(
    box: Sprite,
    skin: string,
    private readonly _caught: (x: number, y: number, worth: number) => void,
  ) {
    this._packets = Array.from({ length: MOST }, () => {
      const picture = create(Picture, {
        skin,
        width: SIDE,
        height: SIDE,
        anchorX: 0.5,
        anchorY: 0.5,
        mouseEnabled: true,
      });
      const packet = { picture, speed: 0, swing: 0, worth: 1 };
      // At once: who waits for the finger to leave it has missed it.
      picture.on('mousedown', this, () => this._catch(packet));
      box.addChild(picture);
      return packet;
    });
    // Gives the packets their first real place and speed; until here they have none.
    this.clear();
  }

  clear(): void {
    for (const packet of this._packets) this._begin(packet);
  }

  fall(ms: number): void {
    for (const packet of this._packets) {
      const { picture, speed, swing } = packet;
      picture.y += (speed * ms) / 1000;
      // The tilt follows the height, not the time, so faster packets also rock faster.
      picture.rotation = swing * Math.sin(picture.y / 90);
      if (picture.y > HEIGHT + 3 * SIDE) this._begin(packet);
    }
  }

  private _catch(packet: Packet): void {
    const { picture, worth } = packet;
    // Reported before `_begin`, which moves the picture away: the owner needs the spot where it
    // was caught.
    this._caught(picture.x, picture.y, worth);
    this._begin(packet);
  }

  private _begin(packet: Packet): void {
    const isGolden = Math.random() * GOLDEN < 1;
    const between = (from: number, to: number): number => from + Math.random() * (to - from);
    packet.speed = between(SLOW, FAST) * (isGolden ? 1.35 : 1);
    packet.swing = between(-24, 24);
    packet.worth = isGolden ? WORTH : 1;
    const scale = isGolden ? 1.25 : 1;
    const x = between(SIDE, WIDTH - SIDE);
    // Spread over a whole height above the box, so they don't arrive in one row. Even a golden
    // one, 130 wide, starts out of the box and keeps clear of its sides.
    const y = between(-HEIGHT, -SIDE);
    Object.assign(packet.picture, { x, y, scaleX: scale, scaleY: scale });
  }
}
