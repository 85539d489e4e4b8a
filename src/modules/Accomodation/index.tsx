import { useState } from 'react'
import type { FilteringState } from '@/components/templates/ListPage/types'
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const StaysSuccess = lazyScreen(() => import('./components/StaysSuccess/StaysSuccess'))
const StayDetails = lazyScreen(() => import('./components/StayDetails/StayDetails'))
const StaysList = lazyScreen(() => import('./components/StaysList/StaysList'))

const routes = [
  { path: pagePaths.Success, element: <StaysSuccess /> },
  { path: pagePaths.StayDetails, element: <StayDetails /> },
]

/** The module's screens; the list's search and period live here, so that they are there on the way back. */
export default function AccomodationRoutes() {
  const [searchString, handleSearchChange] = useState('')
  const [initialFiltering, handleFilteringChange] = useState<FilteringState>({})
  const list = (
    <StaysList
      searchState={{ searchString, handleSearchChange }}
      filterState={{ initialFiltering, handleFilteringChange }}
    />
  )
  return <RouteSwitch routes={[...routes, { path: pagePaths.Module, element: list }]} />
}
