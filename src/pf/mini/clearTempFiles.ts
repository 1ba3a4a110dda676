import { MiniFiles } from './MiniFiles';

type Remove = (path: string, next: () => void) => void;

/** Forgets all that was downloaded, then deletes it, one file after the other. */
export function clearTempFiles(remove: Remove, done: (success: boolean, error: string) => void): void {
  const paths = MiniFiles.getMe().forgetAll();
  const next = (): void => {
    const path = paths.pop();
    if (path) remove(path, next);
    else done(true, '');
  };
  next();
}
