/** The part of a query's result that screens use. Every result of `useQuery` and `useInfiniteQuery` fits. */
export interface Read<Data> {
  /** Undefined until the first answer. It stays while the read is renewed, even if that fails. */
  data: Data | undefined;
  /** In epoch milliseconds; missing if `allOf` has joined several reads. */
  dataUpdatedAt?: number;
  error: Error | null;
  errorUpdateCount: number;
  isFetching: boolean;
  /** The read waits for the network, and then continues by itself. */
  isPaused: boolean;
  /** The data is too old, or something has been changed since it was read. */
  isStale: boolean;
  /** The data still belongs to the previous key, such as the previous filter, until the new answer arrives. */
  isPlaceholderData?: boolean;
  /** For a read with pages: only the next page has failed, the loaded ones are fine. */
  isFetchNextPageError?: boolean;
  refetch(options?: { cancelRefetch?: boolean }): Promise<unknown>;
}

/** Joins several reads into one, which has data when all of them do. Until then, `refetch` skips those with data. */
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
