/** Global parameters: free challenges a day, and from when on battles may be skipped. */
export const FREE = 21;
export const SKIP_FIGHTS = 224; // 论剑台打过多少场后可以跳过战斗
export const SKIP_LEVEL = 492; // 多少级起可以跳过论剑台的战斗

/** How far the bar over the boxes is filled, 0 to 1; null past the last one. */
export function progressOf(boxes: readonly { readonly cnt: number }[], fought: number): number | null {
  const at = boxes.findIndex(({ cnt }) => cnt >= fought);
  if (at < 0) return null;
  const { cnt } = boxes[at];
  const step = cnt - (boxes[at - 1]?.cnt ?? 0);
  return (at + 1 - (cnt - fought) / step) / boxes.length;
}
