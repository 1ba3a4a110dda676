import { Help, LotteryStage, place, RoundButton, SHEET } from '#kit';
import { InStreet, YearBeast } from '#scenes/_yearBeast';

/** Its name and the time left stand above the beast's own lines. */
const HEAD = 78;

/** The last night of the year, and who comes along the street. */
export default (
  <LotteryStage grows art="ui/beast/yearStreet.webp" artAt={place(0, -40, 678, 1206)} foot="#1C1428">
    <Help var="btnIntro" {...place(602, 4, 72, 72)} />
    <YearBeast x={0} top={HEAD} bottom={0} room={SHEET - HEAD} words="点响爆竹">
      <InStreet room={SHEET - HEAD}>
        <button var="btnChlg" {...place(160, 240, 358, 340)} />
      </InStreet>
      <RoundButton var="btnRankDetail" picture="mark-rank" label="惊兽榜" x={582} y={104} />
      <RoundButton var="btnRecord" picture="mark-record" label="惊兽录" x={582} y={224} />
      <RoundButton var="btnGift" picture="nav-bag" label="行囊" x={582} y={344} />
      <RoundButton var="btnTask" picture="entry-tasks" label="课业" dot="imgTaskTip" x={12} y={224} />
      <RoundButton var="btnPointShop" picture="nav-shop" label="年货铺" x={12} y={344} />
    </YearBeast>
  </LotteryStage>
);
