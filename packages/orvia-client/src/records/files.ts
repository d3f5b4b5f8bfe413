import type { FileResponse } from '@quillon/http-client-utils/files'

/** A stored file. */
export type File = FileResponse

/** An image that the service reads to fill in a form. */
export type SmartScanFile = FileResponse
