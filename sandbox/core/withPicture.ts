/** Worlds name their pictures by path, as they don't know where the sandbox can be reached. */
export const withPicture = <Row extends { imageUrl?: string | null }>(
  row: Row,
  origin: string,
): Row => ({ ...row, imageUrl: row.imageUrl && new URL(row.imageUrl, origin).href })
