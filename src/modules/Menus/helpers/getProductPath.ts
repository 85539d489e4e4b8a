/*
 * Fills in the path of a product's page, which also needs the menu's day.
 */
import { generatePath } from 'react-router'
import type { MenuProduct } from '../api/api.types'
import { pagePaths } from '../config'

export const getProductPath = (facilityId: string, { id }: MenuProduct, date: string) =>
  generatePath(pagePaths.ProductDetails, { facilityId, id, date })
