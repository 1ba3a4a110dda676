import { ModePlace, RoundButton } from '#kit';
import { YearBeast } from '#scenes/_yearBeast';

/** The lucky beast among the stalls. */
export default (
  <ModePlace title="福瑞年兽" picture="ui/beast/sugarFair.webp">
    <picture skin="shade-foot" left={-20} right={-20} bottom={-20} height={520} />
    <YearBeast x={36} top={118} bottom={24} room={1192} foot={700} size={2.3} words="追着它跑">
      <RoundButton var="btnRecord" picture="mark-record" label="惊兽录" x={582} y={104} />
      <RoundButton var="btnGift" picture="nav-bag" label="行囊" x={582} y={224} />
    </YearBeast>
  </ModePlace>
);
