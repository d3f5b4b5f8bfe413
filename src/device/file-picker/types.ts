/** A file of the rider's choice; `type` is its MIME type, empty when unknown. */
export type PickedFile = { name: string; uri: string; type: string }

/** Offers files of the given MIME types; nothing when the rider takes none. */
export type PickFile = (types: readonly string[]) => Promise<PickedFile | undefined>
