/*
 * Derives the Shop's paths from its module path. Some patterns overlap: `/order/success` also fits
 * `OrderDetails` and `ProductDetails`, so matching has to prefer fixed segments to parameters.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Shop'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  ProductsList: `${modulePath}/products`,
  ProductDetails: `${modulePath}/:class/:id`,
  Cart: `${modulePath}/cart`,
  Checkout: `${modulePath}/checkout/:id/:callbackType`,
  OrdersList: `${modulePath}/orders`,
  OrderDetails: `${modulePath}/order/:id`,
  OrderSuccess: `${modulePath}/order/success`,
  OrderFailed: `${modulePath}/order/failed`,
}
