/** Where the build looks for files of an ending. */
const HOMES: Readonly<Record<string, readonly string[]>> = { tsx: ['scenes'], tsv: ['tables', 'protobuf'] };

/** Files of features that nobody reads, since they lie beside the folder for their kind. */
export const findStrays = (files: readonly string[]): string[] =>
  files.flatMap((file) => {
    const homes = HOMES[file.slice(file.lastIndexOf('.') + 1)];
    if (!homes || !file.startsWith('src/') || homes.includes(file.split('/').at(-2) ?? '')) return [];
    return [`${file}:1:1 is read only in a folder "${homes.join('" or "')}"`];
  });
