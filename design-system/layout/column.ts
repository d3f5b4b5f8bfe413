/** What a screen holds, in the middle of a wide window and no wider than reads well: part of a style. */
export const column = {
  width: '100%',
  maxWidth: 500 + 2 * 16,
  alignSelf: 'center',
  paddingHorizontal: 16,
} as const
