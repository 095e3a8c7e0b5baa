/** What a screen needs to know of a cached read. Every result of `useQuery` and `useInfiniteQuery` is one. */
export interface Read<Data> {
  /** Undefined until an answer has come; it stays through renewals, failed ones included. */
  data: Data | undefined;
  /** In epoch milliseconds; several reads as one have none. */
  dataUpdatedAt?: number;
  error: Error | null;
  errorUpdateCount: number;
  isFetching: boolean;
  /** It waits for the network, and goes on by itself. */
  isPaused: boolean;
  /** Its answer has grown old, or a change has been made since. */
  isStale: boolean;
  /** The data answers the previous question, and stays until the new one has its answer. */
  isPlaceholderData?: boolean;
  /** Of a paged read: what it has is in order, and only the next page is lacking. */
  isFetchNextPageError?: boolean;
  refetch(options?: { cancelRefetch?: boolean }): Promise<unknown>;
}

/** Several reads as one, which has its data once all have theirs. Asking again asks for those that lack it first. */
export function allOf<Data extends object>(reads: { [Name in keyof Data]: Read<Data[Name]> }): Read<Data> {
  const entries = Object.entries<Read<unknown>>(reads);
  const all = entries.map(([, read]) => read);
  const lacking = all.filter(({ data }) => data === undefined);
  const open = lacking.length > 0 ? lacking : all;
  return {
    data:
      lacking.length > 0
        ? undefined
        : (Object.fromEntries(entries.map(([name, { data }]) => [name, data])) as Data),
    error: open.find(({ error }) => error)?.error ?? null,
    errorUpdateCount: open.reduce((count, read) => count + read.errorUpdateCount, 0),
    isFetching: open.some(({ isFetching }) => isFetching),
    isPaused: open.some(({ isPaused }) => isPaused),
    isStale: open.some(({ isStale }) => isStale),
    refetch: options => Promise.all(open.map(read => read.refetch(options))),
  };
}
