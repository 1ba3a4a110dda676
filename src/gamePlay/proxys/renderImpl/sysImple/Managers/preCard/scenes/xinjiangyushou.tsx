import { EditorImg } from '#classes';
import { EventPage, PriceButton, place, SubTabs } from '#kit';
import { PreCardDay } from './_preCardDay';

/** A new hero who is on the way, and their seven days. */
export default (
  <EventPage>
    <SubTabs var="tabAddLogin" items={['七日登录', { label: '路费预售', dot: 'imgTip' }]} />
    <box grow mouseThrough>
      <picture skin="card-dark" {...place(0, 0, 678, 546)} />
      <picture skin="burst" {...place(-20, 20, 380, 380)} alpha={0.5} />
      <EditorImg var="img5" {...place(24, 24, 285, 399)} />
      {[1, 2, 3, 4, 5, 6].map((day) => (
        <PreCardDay var={`box${day}`} x={322 + 118 * ((day - 1) % 3)} y={day < 4 ? 22 : 174} />
      ))}
      <PreCardDay var="box7" x={420} y={330} large />
      <picture var="imgSelect" skin="cell-selected" {...place(0, 0, 101, 101)} />
      <picture var="imgK" skin="card" {...place(0, 556, 678, 80)} />
      <richText var="htmlStr" {...place(24, 566, 630, 60)} size="second" textAlign="center" />
      <richText var="htmlTime" {...place(24, 670, 400, 34)} />
      <PriceButton var="btnGet" {...place(444, 646, 220, 80)} label="" />
    </box>
  </EventPage>
);
