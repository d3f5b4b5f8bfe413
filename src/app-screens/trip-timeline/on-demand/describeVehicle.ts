import type { Vehicle } from '@quillon/api-client/records/vehicle'

import { st } from '@/locales'

type Look = Partial<Pick<Vehicle, 'color' | 'make' | 'model' | 'licensePlate'>>

/** "Blue Ford Transit • ABC 123", or as much of it as is known. */
export const describeVehicle = ({ color, make, model, licensePlate }: Look): string =>
  st.components.journey
    .onDemandVehicle({
      color: color ?? '',
      make: make ?? '',
      model: model ?? '',
      licensePlate: licensePlate ?? '',
    })
    .replace(/\s+/g, ' ')
    .replace(/^[\s•]+|[\s•]+$/g, '')
