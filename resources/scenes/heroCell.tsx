import { CardGrid } from '#classes';
import { ItemBox, RedDot } from '#kit';

/** A hero in a list, with its name below. */
export default (
  <CardGrid width={126} height={158}>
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
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
    <RedDot var="tip" right={-10} top={66} />
  </CardGrid>
);
