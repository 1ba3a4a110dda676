import { EventPage } from '#kit';
import { Treasures } from './_treasures';

/** The level of one treasure for another. */
export default (
  <EventPage>
    <Treasures from="旧异宝" to="新异宝" action="传功" words="旧异宝的等级全部传给新的一件，自己从头来过。">
      <label var="labCopies" x={180} y={-52} width={318} height={30} textAlign="center" />
    </Treasures>
  </EventPage>
);
