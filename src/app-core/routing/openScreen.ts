/**
 * Which screen the rider sees. The navigator stands above those who ask and puts its answer here: a key
 * that each opened screen has for itself, also when the same one is opened again.
 */
export const openScreen = { getKey: (): string | undefined => undefined }
