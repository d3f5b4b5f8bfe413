import { useContext } from 'react'

import { RequestPolylineStore } from './RequestPolylineStore'
import { StoresContext } from './StoresProvider'

export const useRequestPolylineStore = () => useContext(StoresContext) ?? RequestPolylineStore
