/*
 * Calls for stored files, virus scans, retention schedules and data migrations. Routes with a
 * fixed shape are declared in tables; the two scan calls written by hand differ in that one refers
 * to a stored file by id and the other uploads the content.
 */
import { pathTo } from '@quillon/http-client-utils/pathTo'

import { bodyOf } from '../bodyOf'
import { defineOperations, defineResource } from '../defineResource'

export class FileResource extends defineOperations({
  tempUrl: 'POST files/{id}/tempUrl',
  scan: 'POST files/{id}/scan',
}) {
  async scanFields(id: string): Promise<unknown> {
    return bodyOf(this.agent.post(pathTo('files', id, 'scanFields'), {}))
  }
}

export class AntivirusResource extends defineResource([], { getVersion: 'GET antivirus/version' }) {
  /**
   * The file goes as multipart form data under the field `upload`, with `name` as its file name.
   * The infinite limits keep the HTTP client from refusing a large file by size.
   */
  async postFileScan(file: Blob, name: string): Promise<unknown> {
    const form = new FormData()
    form.append('upload', file, name)
    return bodyOf(
      this.agent.post(this.path('scan'), form, {
        maxBodyLength: Infinity,
        maxContentLength: Infinity,
      }),
    )
  }
}

export class DataRetentionScheduleResource extends defineResource([
  'get',
  'list',
  'post',
  'patch',
]) {}

/**
 * Routes come in pairs on one path: POST copies, GET reads.
 */
export class DataMigrationResource extends defineResource([], {
  copyMorvaneModels: 'POST dataMigration',
  getMorvaneModels: 'GET dataMigration',
  copyMorvaneModelsCrossRegion: 'POST crossRegionDataMigration',
  getMorvaneModelCrossRegion: 'GET crossRegionDataMigration',
  copyOrviaModels: 'POST orvia/dataMigration',
  getOrviaModels: 'GET orvia/dataMigration',
  copyWorkflowModels: 'POST flow/workflows/dataMigration',
  getWorkflowModels: 'GET flow/workflows/dataMigration',
  copyCustomFieldModels: 'POST customSchemas/dataMigration',
  getCustomFieldModels: 'GET customSchemas/dataMigration',
  copyAnalyticsModels: 'POST analytics/dataMigration',
  getAnalyticsModels: 'GET analytics/dataMigration',
}) {}
