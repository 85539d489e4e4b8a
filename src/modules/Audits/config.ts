import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Audits'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  AuditCreationForm: `${modulePath}/create`,
  AuditResponseForm: `${modulePath}/:id`,
  AuditEditLocationForm: `${modulePath}/update/:id`,
}

/** The limits for the files of one answer. The size is in bytes. */
export const maxFileSize = 3_145_728
export const maxFileNum = 3
export const maxFileNameLength = 100
