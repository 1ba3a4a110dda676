import { PalaceCell } from '#classes';
import type { Common, SceneElement } from '#kit';
import { ItemBox } from '#kit';

interface CellProps {
  readonly as: (props: Common) => SceneElement;
  readonly children?: Common['children'];
}

/** A hero to choose; busy ones are grey. */
export const PalaceHero = ({ as: Cell, children }: CellProps) => (
  <Cell width={126} height={158} mouseEnabled>
    <ItemBox name="ctn" side={126} />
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

export const palaceHero = (
  <PalaceHero as={PalaceCell}>
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={138} height={138} visible={false} />
  </PalaceHero>
);
