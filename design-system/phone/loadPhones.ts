/**
 * The numbering plans and flags of all countries are too much for the start of the app. They come
 * when a number is about to be entered or checked, all by this one import: the browser's build
 * loads at the start what several of them share.
 */
export const loadPhones = () => import('./phones')
