import { HttpRequest } from '../net/HttpRequest';

/** Ms without an answer until a file counts as failed: large ones on slow lines take long. */
const TIMEOUT = 120_000;

/** Gets a file's bytes, or null and why not. Answers a function that stops it: then nothing is told any more. */
export type Fetcher = (
  address: string,
  done: (bytes: ArrayBuffer | null, fault?: string) => void,
  progress: (done: number) => void,
) => () => void;

export const fetchBytes: Fetcher = (address, done, progress) => {
  const http = HttpRequest.create();
  http.open('get', address, true);
  http.responseType = 'arraybuffer';
  http.timeout = TIMEOUT;
  http.onprogress = ({ loaded, total }) => {
    if (total > 0) progress(Math.min(loaded / total, 1));
  };
  http.onload = () => {
    // Some hosts give no status.
    if (http.status && http.status !== 200) done(null, `status ${http.status}`);
    else if (http.response instanceof ArrayBuffer) done(http.response);
    else done(null, 'no content');
  };
  http.onerror = () => done(null, 'no connection');
  http.ontimeout = () => done(null, 'no answer in time');
  http.send();
  return () => {
    http.onprogress = null;
    http.onload = null;
    http.onerror = null;
    http.ontimeout = null;
    http.abort();
  };
};
