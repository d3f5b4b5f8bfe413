export { openPoint } from './selection/pointSelection'
export { useSelectPoint } from './selection/useSelectPoint'
