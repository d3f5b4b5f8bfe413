import { ApiClientBuilder } from '../clients/ApiClientBuilder'

/** Without a position, the announcements that hold everywhere. */
export const getActiveAnnouncements = (latitude: number | null, longitude: number | null) =>
  ApiClientBuilder.build().announcements.listActive({ latitude, longitude })
