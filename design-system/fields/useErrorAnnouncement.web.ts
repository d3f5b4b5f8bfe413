/** Here the line with the error is an alert, which is read out by itself. */
export const useErrorAnnouncement = (_error: string | undefined, _isEnabled: boolean) => undefined
