import type { SurvivingData } from '@/modules/config/modulesConfig'

/** The members of a slice that the structure names; what is absent or empty is left out. */
export function pickSurvivingData(slice: object = {}, structure: SurvivingData): Record<string, unknown> {
  const members = Object.entries(slice).flatMap(([name, value]: [string, unknown]) => {
    const wanted = Object.hasOwn(structure, name) && structure[name]
    if (!wanted || !value) return []
    return [[name, wanted === true ? value : pickSurvivingData(value, wanted)]]
  })
  return Object.fromEntries(members) as Record<string, unknown>
}
