import { StarMaterial } from '#classes';
import { ItemBox, RedDot } from '#kit';

/** A hero or a thing that a star uses up, and how many of it. */
export default (
  <StarMaterial width={127} height={152} mouseEnabled>
    <ItemBox name="ctn" side={108} x={9} y={0} />
    <label name="labCnt" x={0} y={114} width={127} height={32} size="second" bold textAlign="center" />
    <RedDot quiet var="imgTip" right={4} top={-4} />
  </StarMaterial>
);
