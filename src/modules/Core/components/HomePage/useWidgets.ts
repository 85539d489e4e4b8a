/*
 * Loads the widgets of the modules found for the site's services, then filters them on each render
 * by service and guest status and splits them by type.
 */
import { useEffect, useState } from 'react'
import { WidgetType } from '@/config/constants'
import { findWidgetModules } from '@/modules/config/findModule'
import { loadModuleWidgets, type ModuleWidget } from '@/modules/moduleFiles'
import { logError } from '@/telemetry/logError'
import type { AvailableService } from '../../types/coreState'

interface Home {
  services?: AvailableService[]
  isGuest?: boolean
}

const NOTHING_LOADED = { moduleIds: '', tables: [] as ModuleWidget[] }

/** If the widgets of one module fail to load, the others are still shown. */
async function loadWidgets(moduleId: string) {
  try {
    return await loadModuleWidgets(moduleId)
  } catch (error) {
    logError(`Error loading the widgets of ${moduleId}`, error)
    return []
  }
}

/**
 * Without supportedServices a widget fits any site; with an empty list it fits none.
 */
const isShown = (
  { supportedServices, hideForGuest }: ModuleWidget,
  services: AvailableService[],
  isGuest: boolean,
) =>
  !(hideForGuest && isGuest) &&
  (!supportedServices || supportedServices.some(supported => services.some(({ name }) => name === supported)))

export function useWidgets({ services = [], isGuest = false }: Home) {
  // A string stays equal for equal modules, so a new services array alone doesn't start the effect
  // again.
  const moduleIds = findWidgetModules(services).join()
  const [loaded, setLoaded] = useState(NOTHING_LOADED)

  useEffect(() => {
    // Keeps a slow answer for an earlier list of modules from replacing that for the current one.
    let isCurrent = true
    void Promise.all(moduleIds.split(',').map(loadWidgets)).then(tables => {
      if (isCurrent) setLoaded({ moduleIds, tables: tables.flat() })
    })
    return () => {
      isCurrent = false
    }
  }, [moduleIds])

  const shown = loaded.tables.filter(widget => isShown(widget, services, isGuest))
  // Comparing the ids makes isLoading true in the very render in which the modules change, before
  // the effect runs.
  return {
    isLoading: loaded.moduleIds !== moduleIds,
    widgets: shown.filter(({ type }) => type === WidgetType.NORMAL),
    miniWidgets: shown.filter(({ type }) => type === WidgetType.MINI),
  }
}
