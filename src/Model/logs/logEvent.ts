/** One thing that somebody did, as the log receivers are told. */
export interface LogEvent {
  name: string
  params?: Record<string, string>
}

type Params = LogEvent['params']

/** A leaf whose event carries what the caller adds. */
export const withParams =
  (name: string) =>
  (params?: Params): LogEvent => ({ name, params })
