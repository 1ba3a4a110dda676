/** The file beside a picture that tells how its parts move. */
export const skeletonOf = (picture: string): string => picture.replace(/\.png$/, '.sk');
