import { useSelectSiteMutation } from '../api/sitesApi'

/** Switches to a site of which only the id is known. */
export function useSwitchSite() {
  const [selectSite] = useSelectSiteMutation()
  return {
    switchSite: (id: string) => void selectSite({ site: { id, name: '', locationtype: 'Site' } }),
  }
}
