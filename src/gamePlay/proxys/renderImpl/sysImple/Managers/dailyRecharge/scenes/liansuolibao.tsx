import { ChainedPackCell } from '#classes';
import { EventPage, FullList, PackRow } from '#kit';

/** Packs on a chain: a link joins each to the next. */
export default (
  <EventPage>
    <label var="labDesc" height={26} size="second" tone="soft" textAlign="center" />
    <FullList
      var="listGift"
      gapY={18}
      cell={
        <PackRow as={ChainedPackCell}>
          <picture skin="arrow-down" centerX={0} bottom={-18} width={28} height={18} mouseEnabled={false} />
        </PackRow>
      }
    />
  </EventPage>
);
