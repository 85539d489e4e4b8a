import type { PersistDescriptor } from '@/modules/Core/types/coreState'
import type { SliceAction } from './types'

type ActionType = SliceAction['type']
type ActionOf<Type> = Extract<SliceAction, { type: Type }>
type Fields<Type> = Omit<ActionOf<Type>, 'type' | 'persistLocally'>

/** Creates an action creator that takes the action's fields by position. */
export const makeActionCreator =
  <Type extends ActionType>(type: Type, ...names: (keyof Fields<Type> & string)[]) =>
  (...values: Fields<Type>[keyof Fields<Type>][]) =>
    ({ type, ...Object.fromEntries(names.map((name, index) => [name, values[index]])) }) as ActionOf<Type>

type FieldDefaults<Values> = {
  [Name in keyof Values]: { defaultValue?: (args: Partial<Values>) => Values[Name] }
}

/** Creates an action creator for a module. `persistLocally` persists a slice after each of its actions. */
export const makeModuleActionCreator =
  <Type extends ActionType>(
    type: Type,
    { persistLocally, ...fields }: FieldDefaults<Fields<Type>> & { persistLocally?: PersistDescriptor },
    moduleId: string,
  ) =>
  (args: Partial<Fields<Type>> = {}) => {
    const values = (Object.keys(fields) as (keyof Fields<Type>)[]).map(name => {
      const { defaultValue } = (fields as unknown as FieldDefaults<Fields<Type>>)[name]
      return [name, args[name] === undefined ? defaultValue?.(args) : args[name]]
    })
    return { ...Object.fromEntries(values), type, moduleId, persistLocally } as ActionOf<Type>
  }
