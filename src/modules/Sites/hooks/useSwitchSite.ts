import { useSelectSiteMutation } from '../api/sitesApi'

/** Makes a site of which only the id is known the active one. */
export function useSwitchSite() {
  const [selectSite] = useSelectSiteMutation()
  return {
    switchSite: (id: string) => void selectSite({ site: { id, name: '', locationtype: 'Site' } }),
  }
}
