/** "id=3&name=%E7%8E%A9": the fields of a record as a URL's query. */
export function objToUrlParams(record: object): string {
  return Object.entries(record)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&');
}
