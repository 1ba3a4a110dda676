/** What keeps the game from starting. `index.html` has words for each. */
type Fault = 'browser' | 'drawing' | 'network';

/** The first one counts: others follow from it. */
export function tellFault(fault: Fault): void {
  const { dataset } = document.documentElement;
  dataset.fault = dataset.fault || fault;
}
