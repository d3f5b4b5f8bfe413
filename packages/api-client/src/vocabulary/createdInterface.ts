import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * The interface through which a record was created, and through which services, payment methods
 * and passes can be had.
 */
export const CreatedInterface = defineEnum(
  [
    'adminInterface',
    'riderInterface',
    'riderWebInterface',
    'driverInterface',
    'ivrInterface',
    'aiVoiceInterface',
    'aiChatInterface',
    'openBookingInterface',
  ],
  {
    Admin: 'adminInterface',
    Rider: 'riderInterface',
    RiderWeb: 'riderWebInterface',
    Driver: 'driverInterface',
    Ivr: 'ivrInterface',
    AiVoice: 'aiVoiceInterface',
    AiChat: 'aiChatInterface',
    OpenBooking: 'openBookingInterface',
  },
)
export type CreatedInterface = EnumValue<typeof CreatedInterface>
