export { Random, RandomClass } from './RandomClass'
export { uuid } from './uuid'
export { DEFAULT_WEIGHT, WeightedDistributionSampler } from './WeightedDistributionSampler'
