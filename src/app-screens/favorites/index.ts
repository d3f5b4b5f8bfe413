export { FavoritesRow, type FavoritesRowProps } from './row/FavoritesRow'
