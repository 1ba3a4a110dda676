/** Share of the speed that is left after each ms of gliding. */
const FRICTION = 0.9975;
/** How much of the finger's way the content follows beyond its end, at first. */
const GIVE = 0.55;

interface Glide {
  /** Pixels, and pixels a ms. */
  place: number;
  speed: number;
}

/** A free glide, the same however long the frames are. */
export function glide({ place, speed }: Glide, time: number): Glide {
  const left = FRICTION ** time;
  return { place: place + (speed * (left - 1)) / Math.log(FRICTION), speed: speed * left };
}

/** The way back to 0 from beyond the end, which takes about `duration` ms: a spring without swinging. */
export function springBack({ place, speed }: Glide, time: number, duration: number): Glide {
  if (duration <= 0) return { place: 0, speed: 0 };
  const stiffness = 8 / duration;
  const push = speed + stiffness * place;
  const left = Math.exp(-stiffness * time);
  return { place: (place + push * time) * left, speed: (speed - stiffness * push * time) * left };
}

/** How far content gives way when it is pulled over its end: ever less, never more than `reach`. */
export function giveWay(over: number, reach: number): number {
  if (reach <= 0 || over === 0) return 0;
  const way = Math.abs(over) * GIVE;
  return (Math.sign(over) * reach * way) / (reach + way);
}

/** How far it was pulled when it has given way so far. */
export function pulledBy(way: number, reach: number): number {
  const done = Math.min(Math.abs(way), reach * 0.99);
  return way === 0 ? 0 : (Math.sign(way) * done * reach) / (reach - done) / GIVE;
}
