/*
 * Renders one content page: title, text, address and, if the module's configuration asks for it,
 * the list of child pages. The page comes in as a prop, while the path supplies the navigation
 * item and the root page's id, from which the way up is worked out. The address block is created
 * once and placed either beside the content or below the text, depending on the window's width.
 */
import { Card } from '@/components/molecules/Card/Card'
import { CONTENT_HEADING, ContentTitle } from '@/components/molecules/ContentTitle/ContentTitle'
import { MarkdownContent } from '@/components/molecules/MarkdownContent/MarkdownContent'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import { useImage } from '@/helpers/hooks/useImage'
import { useIsWideWindow } from '@/helpers/hooks/useIsWideWindow'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { contentPageConfig } from '../../api/contentPageConfig'
import { getParentPageUrl } from '../../helpers/pageAddress'
import { useContentPageTranslation } from '../../hooks/useContentPageTranslation'
import { useGetContentPageParams } from '../../hooks/useGetContentPageParams'
import type { ContentPageDetail } from '../../types/contentPage'
import { ChildrenPagesList } from './ChildrenPagesList'
import { MapAddress } from './MapAddress'

export function DetailPage({ contentPage }: { contentPage: ContentPageDetail }) {
  const label = useContentPageTranslation('ContentDetails')
  const { currentLanguageCode } = useLanguage()
  const { navItemName, rootPageId } = useGetContentPageParams()
  const { name, parent, markdown } = contentPage
  // Undefined for a page without a parent, which also hides the back button.
  const parentUrl = getParentPageUrl(navItemName, contentPage, rootPageId)
  const headerImage = useImage(contentPage.contentImageId)
  const isWide = useIsWideWindow()
  const address = <MapAddress {...{ contentPage, label }} />

  // The heading and its id depend on the same name, so a nameless page gets neither. The title
  // above falls back from the parent's name to the navigation item's label.
  return (
    <ContentDetailsPage
      title={parent?.name || label(navItemName)}
      headingId={name ? CONTENT_HEADING : undefined}
      hideBackButton={!parentUrl}
      backButtonCustomPath={parentUrl}
      header={{ imageSrc: headerImage, imageAlt: name ?? '' }}
      heading={name && <ContentTitle title={name} />}
      sideChildren={isWide && address}
    >
      {markdown && (
        <Card>
          <MarkdownContent language={currentLanguageCode}>{markdown}</MarkdownContent>
        </Card>
      )}
      {!isWide && address}
      {contentPageConfig().showChildrenPagesList && <ChildrenPagesList contentPageId={contentPage.id} />}
    </ContentDetailsPage>
  )
}
