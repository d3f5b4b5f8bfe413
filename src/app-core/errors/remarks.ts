const remarks = new WeakMap<object, string>()

/** Adds to a failure what its rider must know beside the reason, such as what became of their money. */
export function addRemark(failure: unknown, remark: string | undefined) {
  if (remark && typeof failure === 'object' && failure) remarks.set(failure, remark)
}

/** The words for a failure, with what was added to it. */
export function withRemark(failure: unknown, message: string): string {
  const remark = typeof failure === 'object' && failure ? remarks.get(failure) : undefined
  return remark ? `${message}\n\n${remark}` : message
}
