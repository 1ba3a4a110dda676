import { Doorstep, EventPlace, Foot, PriceButton, place, SubTabs } from '#kit';
import { PreCardDay } from './_preCardDay';

/** Where the sheet begins. */
const SHEET = 808;

/** A new hero who is on the way, and their seven days. */
export default (
  <EventPlace
    sheet={SHEET}
    low
    living={
      <Doorstep hour="Night" sheet={SHEET}>
        <picture skin="ui/doorstep/gown_4008.webp" {...place(130, 116, 540, 684)} />
      </Doorstep>
    }
  >
    <Foot>
      <SubTabs
        var="tabAddLogin"
        {...place(36, 828, 678, 72)}
        items={['七日登录', { label: '路费预售', hint: 'imgTip' }]}
      />
      {[1, 2, 3, 4, 5, 6].map((day) => (
        <PreCardDay var={`box${day}`} x={36 + 90 * (day - 1)} y={964} />
      ))}
      <PreCardDay var="box7" x={576} y={912} large />
      <picture var="imgSelect" skin="cell-selected" {...place(0, 0, 74, 74)} />
      <richText var="htmlTime" {...place(48, 1138, 420, 34)} />
      <PriceButton var="btnGet" {...place(484, 1112, 230, 80)} label="" />
    </Foot>
  </EventPlace>
);
