/** In UTF-8 bytes, as the server keeps it. */
const LONGEST = 30;

/** The text that says what is wrong with a name; 0 when it can be sent. `width` and `room` are in pixels. */
export function nameFault(name: string, width: number, room: number): number {
  if (!name) return 2212;
  if (name.includes('*')) return 1533;
  return new TextEncoder().encode(name).length > LONGEST || width > room ? 461 : 0;
}
