/** Acts once all that took a turn of this name earlier have ended, in whichever window of the app. */
export type TakeTurn = <Result>(name: string, act: () => Promise<Result>) => Promise<Result>
