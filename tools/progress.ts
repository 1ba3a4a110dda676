/** Tells on one line how far long work is: "Drawing 1500 pictures: 10 % 20 % …". Short work says nothing. */
export function progress(name: string, all: number): (done: number) => void {
  if (all < 1000) return () => {};
  let tenths = 0;
  process.stdout.write(`${name}:`);
  return (done) => {
    const now = Math.floor((10 * done) / all);
    if (now === tenths) return;
    tenths = now;
    process.stdout.write(` ${10 * now} %${done === all ? '\n' : ''}`);
  };
}
