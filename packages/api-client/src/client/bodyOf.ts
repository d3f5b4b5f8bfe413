/** The body of an answer that is on its way. */
export async function bodyOf<Body>(answer: Promise<{ data: Body }>): Promise<Body> {
  return (await answer).data
}
