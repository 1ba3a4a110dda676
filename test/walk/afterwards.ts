const undone: (() => void)[] = [];

/** What a tour has made up goes with its panel: the next one finds the player as the server knows them. */
export const afterwards = (undo: () => void): void => {
  undone.push(undo);
};

export function tidyUp(): void {
  for (const undo of undone.splice(0)) undo();
}
