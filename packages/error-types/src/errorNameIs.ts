/** Callers branch on an error's name, never on its class or text: most failures come from servers. */
export function errorNameIs(error: unknown, name: string): boolean {
  return (error as { name?: unknown } | null | undefined)?.name === name
}
