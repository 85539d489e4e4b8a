/*
 * Routes between the module's three screens, whose code is loaded lazily. The filter choices live
 * here, above the routes, so they outlast the product list when a user opens a product and comes
 * back.
 */
import { useState } from 'react'
import { Navigate } from 'react-router'
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import type { KeptChoices } from './components/ProductsList/useMenuChoice'
import { pagePaths } from './config'

const FoodFacilitiesList = lazyScreen(() => import('./components/FoodFacilitiesList/FoodFacilitiesList'))
const ProductsList = lazyScreen(() => import('./components/ProductsList/ProductsList'))
const ProductDetails = lazyScreen(() => import('./components/ProductDetails/ProductDetails'))

export default function MenusRoutes() {
  const [choices, setChoices] = useState<KeptChoices['choices']>({})
  // The module path appears twice: exact for the list, and last without isExact, to redirect
  // addresses that the others don't match.
  const routes = [
    { path: pagePaths.Module, isExact: true, element: <FoodFacilitiesList /> },
    { path: pagePaths.ProductsList, element: <ProductsList choices={choices} setChoices={setChoices} /> },
    { path: pagePaths.ProductDetails, element: <ProductDetails /> },
    { path: pagePaths.Module, element: <Navigate to={pagePaths.Module} replace /> },
  ]
  return <RouteSwitch routes={routes} />
}
