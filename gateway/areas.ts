import type { Area } from './gateway.ts'

const files = import.meta.glob<Record<string, Area>>('./areas/*.ts', { eager: true })

/** All routes of the gateway: the exports of the files in `areas/`. */
export const AREAS = Object.values(files).flatMap(file => Object.values(file))
