import { EventPage, FullList, PackRow } from '#kit';
import { gaps } from '#kit/style';

/** Packs for somebody who has come back. */
export default (
  <EventPage>
    <FullList var="listRwds" cell={<PackRow />} gapY={gaps.rows} />
    <picture free var="imgArrow" skin="arrow-down" centerX={0} bottom={-20} visible={false} />
  </EventPage>
);
