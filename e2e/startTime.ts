/**
 * When every test begins, for the app and the platform alike, in Unix seconds: on the morning of a
 * working day in town, far from midnight and from any change of the clocks.
 */
export const startTs = Date.parse('2027-05-12T10:00:00-04:00') / 1000
