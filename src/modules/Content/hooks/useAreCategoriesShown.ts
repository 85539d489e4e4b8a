import { useSetupOptions } from '@/helpers/hooks/useSetupOptions'
import { SERVICE } from '@/modules/config/services'
import { contentConfig } from '../api/contentConfig'

/** Whether users see, and choose by, what kind of news it is: always for some brands, else where the site wants it. */
export function useAreCategoriesShown() {
  const options = useSetupOptions('displayContentCategories', SERVICE.CONTENT)
  return contentConfig().isCategoryEnabled || options.some(({ isActive }) => isActive)
}
