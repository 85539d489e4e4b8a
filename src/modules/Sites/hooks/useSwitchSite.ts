import { useLabel } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { useSelectSiteMutation } from '../api/sitesApi'

/** Switches to a site of which only the id is known. */
export function useSwitchSite() {
  const label = useLabel()
  const [selectSite] = useSelectSiteMutation()

  async function switchSite(id: string) {
    const { error } = await selectSite({ site: { id, name: '', locationtype: 'Site' } })
    if (error) toast.error(label('Something went wrong'))
  }
  return { switchSite: (id: string) => void switchSite(id) }
}
