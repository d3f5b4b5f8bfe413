export { Logger, type LogEntry, type LogLevel, type PackageLogger } from './Logger'
