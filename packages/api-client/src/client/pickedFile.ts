/** A file as pickers give it. */
export type PickedFile = { uri: string; name: string; type: string }
