import type { PersistDescriptor } from '@/modules/Core/types/coreState'

/** Creates an action creator that takes the action's fields by position. */
export const makeActionCreator =
  <Fields extends object = object>(type: string, ...names: (keyof Fields & string)[]) =>
  (...values: Fields[keyof Fields][]) => ({
    type,
    ...(Object.fromEntries(names.map((name, index) => [name, values[index]])) as Fields),
  })

type FieldDefaults<Fields> = {
  [Name in keyof Fields]: { defaultValue?: (args: Partial<Fields>) => Fields[Name] }
}

/** Creates an action creator for a module. `persistLocally` persists a slice after each of its actions. */
export const makeModuleActionCreator =
  <Fields extends object>(
    type: string,
    { persistLocally, ...fields }: FieldDefaults<Fields> & { persistLocally?: PersistDescriptor },
    moduleId: string,
  ) =>
  (args: Partial<Fields> = {}) => {
    const values = (Object.keys(fields) as (keyof Fields)[]).map(name => {
      const { defaultValue } = (fields as unknown as FieldDefaults<Fields>)[name]
      return [name, args[name] === undefined ? defaultValue?.(args) : args[name]]
    })
    return { ...(Object.fromEntries(values) as Fields), type, moduleId, persistLocally }
  }
