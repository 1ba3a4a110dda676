import { report } from '#engine';

/** With the letters of the first screens only: the whole faces come with the resources. */
const faces = [
  ['Ma Shan Zheng', 'normal', new URL('../../../../.cache/startFonts/Ma Shan Zheng.woff2', import.meta.url)],
  ['Noto Sans SC', 'normal', new URL('../../../../.cache/startFonts/Noto Sans SC.woff2', import.meta.url)],
  ['Noto Sans SC', 'bold', new URL('../../../../.cache/startFonts/Noto Sans SC Bold.woff2', import.meta.url)],
] as const;

/** No text shows before this has ended. */
export async function loadStartFonts(): Promise<void> {
  const load = async ([name, weight, url]: (typeof faces)[number]): Promise<void> => {
    document.fonts.add(await new FontFace(name, `url("${url}")`, { weight }).load());
  };
  await Promise.all(faces.map(load)).catch((error) => report('The first letters are missing', error));
}
