export type DataMigrationModelsResponse = {
  caseTypes: DataMigrationModelItem[]
}

export type DataMigrationModelItem = {
  id: string
  name: string
}

export type DataMigrationResponse = {
  modelName: 'caseTypes'
  successCount: number
  existingCount: number
  failedCount: number
  errors?: { message: string; name: string }[]
}[]
