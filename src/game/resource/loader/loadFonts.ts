import { loadResList } from './loadResList';
import { ResUrls } from './ResUrls';

/** The faces of the game, as the file list names them. */
export const fontFiles = (): string[] => [...new Set(ResUrls.getMe().listed(/^\/font\/([^/]+\.(?:ttf|woff2))$/))];

/** Loads those that are missing while the player goes on; texts change as they come. */
export function loadFonts(): void {
  // The brush of titles has the largest file, and the fewest letters to show.
  const files = fontFiles().sort((a, b) => Number(isBrush(a)) - Number(isBrush(b)));
  // One at a time: what the player looks at shares the line with them.
  const next = (): void => {
    const name = files.shift();
    if (name) loadResList([{ resType: 'font', id: `font/${name}`, again: true }], ResUrls.getMe(), next);
  };
  next();
}

const isBrush = (file: string): boolean => file.startsWith('Ma Shan Zheng');
