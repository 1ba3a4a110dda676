/** Fewer things are done before anybody asks. */
const MANY = 250;

/** Tells how far long work is, a line for each fifth: "Drawing 5000 pictures: 20 %". */
export function progress(name: string, all: number): (done: number) => void {
  if (all < MANY) return () => {};
  console.log(`${name} …`);
  let fifths = 0;
  return (done) => {
    const now = Math.floor((5 * done) / all);
    if (now > fifths && done < all) console.log(`${name}: ${20 * now} %`);
    fifths = now;
  };
}
