import { loadResList } from './loadResList';
import { ResUrls } from './ResUrls';

/** The faces of the game, as the file list names them. */
export const fontFiles = (): string[] => [...new Set(ResUrls.getMe().listed(/^\/font\/([^/]+\.(?:ttf|woff2))$/))];

/** Loads those that are missing while the player goes on; texts change as they come. */
export function loadFonts(): void {
  const files = fontFiles().map((name) => ({ resType: 'font' as const, id: `font/${name}`, again: true }));
  loadResList(files, ResUrls.getMe(), () => {});
}
