/** What the device knows about its connection; null where it doesn't know. */
export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null }

/** Tells of every change of the connection; gives the function that ends it. */
export type WatchNetworkState = (onChange: (state: NetworkState) => void) => () => void
