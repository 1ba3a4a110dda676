import { mainLoop } from '#engine';
import { SysRef } from '#game';
import type { stCretChat } from '#netData';
import { enterGame, skipGraphicsCard, until } from '#test/walk/enter';

const CHANNELS = [7, 18, 5, 19, 22, 1, 13];
const FEW = 200;
const MANY = 10_000;
const FRAMES = 60;
const STEP = 16;
const ROUNDS = 10;

interface Page {
  gc(): void;
  readonly performance: { readonly memory: { readonly usedJSHeapSize: number } };
}

/** The chat after 10,000 lines on all channels, against the same after 200: a line comes each frame and is shown. */
export default async function benchChat(): Promise<{ name: string; ratio: number; goal: number }[]> {
  await enterGame();
  SysRef.chatManager.openMe();
  await until(() => SysRef.chatManager.isOpen);
  await new Promise((done) => setTimeout(done, 3000));
  const step = mainLoop.step.bind(mainLoop);
  // From now on frames come from here alone.
  mainLoop.step = () => {};
  skipGraphicsCard();
  let said = 0;
  const say = (count: number): void => {
    for (; count > 0; count--) SysRef.sendCall('2.9' as never, line(said++) as never);
  };
  say(FEW);
  const few = await measure(step, say);
  say(MANY);
  const many = await measure(step, say);
  return [
    { name: 'Frames of the chat after 10,000 lines against 200', ratio: many.time / few.time, goal: 1.25 },
    { name: 'Memory of the page after 10,000 lines against 200', ratio: many.memory / few.memory, goal: 1.05 },
  ];
}

async function measure(step: (ms: number) => void, say: (count: number) => void) {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const start = performance.now();
    for (let i = 0; i < FRAMES; i++) {
      say(1);
      step(STEP);
    }
    times.push(performance.now() - start);
    await new Promise((done) => setTimeout(done, 0));
  }
  const page = globalThis as unknown as Page;
  page.gc();
  return { time: Math.min(...times), memory: page.performance.memory.usedJSHeapSize };
}

const line = (index: number): Partial<stCretChat> => ({
  btChatType: CHANNELS[index % CHANNELS.length],
  dwSrcOnlyId: 1_800_001 + (index % 50),
  szName: `守钟人${index % 50}`,

  szChatMsg: `第${index}句：今晚谁敲钟？上回那位把隔壁宗门也叫醒了`,
  dwSendTime: 1_800_000_000 + index,
  headId: 1 + (index % 2),
});
