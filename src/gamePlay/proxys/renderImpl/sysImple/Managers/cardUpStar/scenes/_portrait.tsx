/*
 * Lays out a hero card from its height alone, from which the width and the size of the art follow.
 * Children are drawn last, above the stars.
 */
import { EditorImg, HeroPortrait } from '#classes';
import type { Common } from '#kit';
import { whole } from '#kit';
import { Stars } from '#scenes/_stars';

interface PortraitProps extends Common {
  name: string;
  height: number;
}

/** A hero's whole picture on its card. */
export const Portrait = ({ children, height, name, ...place }: PortraitProps) => {
  // Keeps 5 to 7: height 240 gives width 171, and art of 155 by 217.
  const width = Math.round((height * 5) / 7);
  return (
    <HeroPortrait var={name} width={width} height={height} {...place}>
      <picture skin="card-dark" {...whole} />
      <EditorImg name="art" left={8} right={8} top={8} height={Math.round(((width - 16) * 7) / 5)} />
      <picture skin="shade-foot" left={4} right={4} bottom={4} height={90} />
      <Stars name="stars" centerX={0} bottom={10} width={width - 20} />
      {children}
    </HeroPortrait>
  );
};
