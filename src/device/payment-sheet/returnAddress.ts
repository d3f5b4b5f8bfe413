import { createURL } from 'expo-linking'

/** Where a bank's page leads an iPhone back to. No screen lies there: the open sheet takes it. */
export const getReturnAddress = () => createURL('card-sheet')

export const isReturnAddress = (address: string) => /^[^:/]+:\/\/card-sheet\b/.test(address)
