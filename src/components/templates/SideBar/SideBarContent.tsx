/*
 * Lays out the side bar from top to bottom: the site, then the home entry, then the services. The
 * site shows at once, while both sections give way to skeletons as long as `isLoading` is true.
 * The collapsed state goes to every part.
 */
import { SideBarSection } from './SideBarSection'
import { SideBarSectionSkeleton } from './SideBarSectionSkeleton'
import { SideBarSite } from './SideBarSite'
import type { SideBarModel } from './sideBarModel'

type SideBarContentProps = SideBarModel & { isCollapsed: boolean }

export function SideBarContent({
  site,
  homeSection,
  servicesSection: { sectionTitle, items },
  isLoading,
  isCollapsed,
}: SideBarContentProps) {
  return (
    <>
      <SideBarSite {...site} isCollapsed={isCollapsed} />
      {isLoading ? (
        <>
          <SideBarSectionSkeleton itemCount={1} isCollapsed={isCollapsed} />
          <SideBarSectionSkeleton itemCount={5} isCollapsed={isCollapsed} hasTitle />
        </>
      ) : (
        <>
          <SideBarSection items={[homeSection]} isCollapsed={isCollapsed} />
          <SideBarSection title={sectionTitle} items={items} isCollapsed={isCollapsed} isScrollable />
        </>
      )}
    </>
  )
}
