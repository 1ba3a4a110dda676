import { HttpRequest } from '#engine';
import type { HttpTestValue } from './HttpTestValue';

/** Sends one statistics event. What becomes of it is nobody's concern. */
export class HttpTest {
  constructor(record: HttpTestValue) {
    new HttpRequest().send(record.getResult());
  }
}
