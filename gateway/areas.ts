import type { Area } from './gateway.ts'

const files = import.meta.glob<Record<string, Area>>('./areas/*.ts', { eager: true })

/** Everything that the gateway answers: what the files of `areas/` export. */
export const AREAS = Object.values(files).flatMap(file => Object.values(file))
