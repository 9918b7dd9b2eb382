/** What a link's query can say about how a new user is greeted. */
export const linkKeys = { flow: 'flow', ad: 'adj_creative' } as const;

/** A link may name another greeting, or bring somebody's progress along. */
export function leadsElsewhere({ search, hash }: Location): boolean {
  const query = new URLSearchParams(search);
  return hash !== '' || query.has(linkKeys.flow) || query.has(linkKeys.ad) || query.has('ct');
}
