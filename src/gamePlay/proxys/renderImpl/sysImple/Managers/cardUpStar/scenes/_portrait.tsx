import { CardStarList, EditorImg, HeroPortrait } from '#classes';
import type { Common } from '#kit';

const realms = ['凡蜕境', '化神境', '渡劫境', '飞升境'];
const whole = { left: 0, right: 0, top: 0, bottom: 0 };

/** Stars, or the realm of an ascended hero. */
export const Stars = (props: Common) => (
  <CardStarList height={34} width={230} {...props}>
    <picture
      name="imgNameBox"
      skin="plate"
      centerX={0}
      centerY={0}
      width={160}
      height={48}
      ground="ink"
      visible={false}
    >
      {realms.map((realm, i) => (
        <label name={`${i}`} {...whole} bold textAlign="center" text={realm} />
      ))}
    </picture>
  </CardStarList>
);

interface PortraitProps extends Common {
  name: string;
  height: number;
}

/** A hero's whole picture on its card. */
export const Portrait = ({ children, height, name, ...place }: PortraitProps) => {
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
