/*
 * Maps the module's paths to its screens, which are loaded by dynamic import, and renders them in
 * one route switch. The selector, the product list and the details each serve two paths, one per
 * side; the details and the redirection learn their side from isMenuEntry.
 */
import { Navigate } from 'react-router'
import { RetiredModulePage } from '@/components/templates/RetiredModulePage/RetiredModulePage'
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'
import { useAlterRedirect } from './hooks/useAlterRedirect'

const MenuSelector = lazyScreen(() => import('./components/MenuSelector/MenuSelector'))
const MenuRedirection = lazyScreen(() => import('./components/MenuSelector/MenuRedirection'))
const ProductsList = lazyScreen(() => import('./components/ProductsList/ProductsList'))
const ProductDetails = lazyScreen(() => import('./components/ProductDetails/ProductDetails'))

/**
 * Both module roots appear twice: with isExact they show the selector, and without it, at the end,
 * they send remaining paths below a root back to it. In a switch that takes the first match, they
 * would hide the screens if they stood earlier.
 */
export const routes = [
  { path: pagePaths.Module, isExact: true, element: <MenuSelector /> },
  { path: pagePaths.MenuModule, isExact: true, element: <MenuSelector /> },
  { path: pagePaths.MenuRedirection, element: <MenuRedirection isMenuEntry={false} /> },
  { path: pagePaths.ViewableMenuRedirection, element: <MenuRedirection isMenuEntry /> },
  { path: pagePaths.ProductsList, element: <ProductsList /> },
  { path: pagePaths.MenuProductsList, element: <ProductsList /> },
  { path: pagePaths.ProductDetails, element: <ProductDetails isMenuEntry={false} /> },
  { path: pagePaths.MenuProductDetails, element: <ProductDetails isMenuEntry /> },
  { path: pagePaths.OrderHistory, isExact: true, element: <RetiredModulePage /> },
  { path: pagePaths.Module, element: <Navigate to={pagePaths.Module} replace /> },
  { path: pagePaths.MenuModule, element: <Navigate to={pagePaths.MenuModule} replace /> },
]

export default function OrderRoutes() {
  // Called here so that the history listener lives exactly as long as the module's routes are
  // mounted.
  useAlterRedirect()
  return <RouteSwitch routes={routes} />
}
