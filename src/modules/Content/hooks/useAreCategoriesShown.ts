import { useSetupOptions } from '@/helpers/hooks/useSetupOptions'
import { SERVICE } from '@/modules/config/services'
import { contentConfig } from '../api/contentConfig'

/** Whether news can be filtered by category: always for some brands, for others if the site turns it on. */
export function useAreCategoriesShown() {
  const options = useSetupOptions('displayContentCategories', SERVICE.CONTENT)
  return contentConfig().isCategoryEnabled || options.some(({ isActive }) => isActive)
}
