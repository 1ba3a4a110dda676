import type { Common } from '#kit';
import { Row } from '#kit';

/** Jobs that are asked for, by their numbers. */
export const Jobs = ({ side, ...props }: Common & { side: number }) => (
  <Row live align="none" height={side} gap={4} {...props}>
    <picture name="0" skin="job-tank" width={side} height={side} />
    <picture name="1" skin="job-war" width={side} height={side} />
    <picture name="2" skin="job-mage" width={side} height={side} />
    <picture name="3" skin="job-priest" width={side} height={side} />
  </Row>
);
