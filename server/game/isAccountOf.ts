/** Launch arguments can name another system than the usual: its number then ends the account. */
export const isAccountOf = (account: string, id: string): boolean =>
  account === id || (account.startsWith(`${id}_`) && /^\d+$/.test(account.slice(id.length + 1)));
