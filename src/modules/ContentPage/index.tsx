import { TooltipWrapper } from '@/components/atoms/Tooltip/TooltipWrapper'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { Detail } from './components/Detail/Detail'
import { pagePaths } from './config'

const page = (
  <>
    <Detail />
    <TooltipWrapper />
  </>
)
export const routes = pagePaths.Details.map(path => ({ path, isExact: true, element: page }))

export default function ContentPageRoutes() {
  return <RouteSwitch routes={routes} />
}
