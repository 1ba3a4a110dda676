import { CardGrid } from '#classes';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { ItemBox } from './lists';

interface HeroProps extends Common {
  /** Runtime class of the cell. */
  as?: (props: Common) => SceneElement;
  side?: number;
}

/** A hero in a list with its name below: `CardGrid` says whether it stands in the line-up or is locked. */
export const HeroCell = ({ as: Cell = CardGrid, side = 126, children, ...props }: HeroProps): SceneElement => (
  <Cell width={side} height={side + 32} {...props}>
    <ItemBox name="ctn" side={side} />
    <label
      name="team"
      right={5}
      top={34}
      width={30}
      height={26}
      bgColor="#0D6E61"
      size="note"
      bold
      ground="ink"
      textAlign="center"
      text="阵"
      visible={false}
    />
    <picture name="lock" skin="lock" left={4} top={40} width={30} height={30} visible={false} />
    {children}
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </Cell>
);
