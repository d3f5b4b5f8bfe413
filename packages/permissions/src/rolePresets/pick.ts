/** The named sets of one area, in the order in which they are named. */
export function pick<Sets, Member extends keyof Sets>(
  sets: Sets,
  ...members: Member[]
): Sets[Member][] {
  return members.map((member) => sets[member])
}
